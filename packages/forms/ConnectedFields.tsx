import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'
import { type usePages } from './usePages'

interface Props {
  /** `connectFields` of `usePages`. */
  connect: ReturnType<typeof usePages>['connectFields']
}

/** Connects the fields of the enclosing react-hook-form with the answers of the whole form, for as long as they are mounted. */
export const ConnectedFields = ({ connect }: Props) => {
  const { getValues, reset } = useFormContext()
  const connectFields = useEffectEvent(() => connect({ getValues, reset }))
  // `getValues` is another function once the fields of another page are mounted.
  useEffect(() => connectFields(), [getValues])
  return null
}
