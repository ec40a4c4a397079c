import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'

/** Calls `onChange` with all values each time that one changes in the enclosing form. Shows nothing. */
export const FormChanges = ({ onChange }: { onChange: (values: object) => void }) => {
  const { subscribe } = useFormContext()
  const onValues = useEffectEvent(onChange)
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => onValues(values) }),
    [subscribe],
  )
  return null
}
