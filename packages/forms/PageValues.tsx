import { isEmpty } from '@zelto/utils/values'
import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'
import { type usePages } from './usePages'

interface Props {
  /** Gets the fields of a page when they are shown, and gives what has to be called when they go away. */
  connect: ReturnType<typeof usePages>['connect']
  /** Checks the answers. In another language it is another function. */
  validate: unknown
}

/** Stands among the fields of a page: connects them with the answers of the whole form, and translates their errors. */
export const PageValues = ({ connect, validate }: Props) => {
  const { getErrors, getValues, reset, trigger } = useFormContext()

  const connectFields = useEffectEvent(() => connect({ getValues, reset }))
  // Other fields come with another `getValues`.
  useEffect(() => connectFields(), [getValues])

  const translateErrors = useEffectEvent(() => {
    // A new check writes them in the new language.
    if (!isEmpty(getErrors())) void trigger()
  })
  useEffect(() => translateErrors(), [validate])
  return null
}
