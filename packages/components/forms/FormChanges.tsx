import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'

/** Tells of each change in the form around it. */
export const FormChanges = ({ onChange }: { onChange: (values: object) => void }) => {
  const { subscribe } = useFormContext()
  const tell = useEffectEvent(onChange)
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => tell(values) }),
    [subscribe],
  )
  return null
}
