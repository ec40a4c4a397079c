import { isEmpty } from '@zelto/utils/values'
import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'
import { type createPageCheck } from './engine/answerErrors'

interface Props {
  /** The function that checks the page. In another language it is another function, which gives other texts. */
  validate: ReturnType<typeof createPageCheck>
}

/**
 * Translates the errors in the enclosing react-hook-form when the person changes the language. The form holds them as texts, so
 * only a new check gives the texts of the new language. A page without errors isn't checked.
 */
export const TranslatedErrors = ({ validate }: Props) => {
  const { getErrors, trigger: checkAllFields } = useFormContext()
  const replaceErrors = useEffectEvent(() => {
    if (!isEmpty(getErrors())) void checkAllFields()
  })
  useEffect(() => replaceErrors(), [validate])
  return null
}
