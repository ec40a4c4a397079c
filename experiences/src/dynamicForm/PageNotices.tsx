import { useFormFact } from '@zelto/components/forms/useFormFact'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { ErrorText } from '@zelto/components/text/textFamily'
import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/enrollment'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { useFormContext, useFormState } from 'react-hook-form'
import { findMessage } from './formRules'

/** Whether any answers need to be corrected. Before the first submit, only fields count that the person has already left. */
const useHasErrors = () => {
  const { submitCount } = useFormState()
  return useFormFact(useFormContext(), ({ getErrors, getValues }) => {
    const fieldsWithErrors = Object.keys(getErrors())
    // All errors count now, also those that no field shows. On a phone, for example, a question for a file has no control.
    if (submitCount > 0) return fieldsWithErrors.length > 0
    const touchedValues = getValues(undefined, { touchedFields: true }) as object
    return fieldsWithErrors.some(field => field in touchedValues)
  })
}

const FailureNotice = ({ error }: { error: string }) => (
  <ErrorNotice
    description={findMessage(error) ?? error}
    primaryActionProps={{
      labelMessage: messages.contactSupport,
      onPress: () => followLink(`mailto:${SUPPORT_EMAIL}`),
    }}
    style={{ marginBottom: 24 }}
  />
)

/**
 * The notice above the buttons of a page. It says why the last submit has failed (`error`, the key of a message or a text), or else asks the
 * person to check their answers if some are wrong.
 */
export const PageNotices = ({ error }: { error: string | undefined }) => {
  const hasErrors = useHasErrors()
  if (error) return <FailureNotice error={error} />
  return hasErrors ? <ErrorText message={messages.checkResponses} style={{ marginBottom: 24 }} /> : null
}
