import { useFormFact } from '@zelto/components/forms/useFormFact'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { ErrorText } from '@zelto/components/text/textFamily'
import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/enrollment'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { useFormContext, useFormState } from 'react-hook-form'
import { findMessage } from './formRules'

/** Whether any answers have to be corrected. Before the first submit, only fields count that the person has already left. */
const useHasErrors = () => {
  const { submitCount } = useFormState()
  return useFormFact(useFormContext(), ({ getErrors, getValues }) => {
    const fieldsWithErrors = Object.keys(getErrors())
    // After a submit, errors count even if no field shows them. Otherwise the button would seem to do nothing.
    if (submitCount > 0) return fieldsWithErrors.length > 0
    const touchedValues = getValues(undefined, { touchedFields: true }) as object
    return fieldsWithErrors.some(field => field in touchedValues)
  })
}

const SubmitError = ({ error }: { error: string }) => (
  <ErrorNotice
    description={findMessage(error) ?? error}
    primaryActionProps={{
      labelMessage: messages.contactSupport,
      onPress: () => followLink(`mailto:${SUPPORT_EMAIL}`),
    }}
    style={{ marginBottom: 24 }}
  />
)

interface Props {
  /** Why the last submit has failed: the key of a message, or a text. */
  submitError: string | undefined
}

/**
 * The notice above the buttons of a page. It shows the error of the last submit, or else asks the person to correct their
 * answers.
 */
export const PageNotices = ({ submitError }: Props) => {
  const hasErrors = useHasErrors()
  if (submitError) return <SubmitError error={submitError} />
  return hasErrors ? <ErrorText message={messages.checkResponses} style={{ marginBottom: 24 }} /> : null
}
