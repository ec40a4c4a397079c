import { useFormFact } from '@zelto/components/forms/useFormFact'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { ErrorText } from '@zelto/components/text/textFamily'
import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/enrollment'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { useFormContext, useFormState } from 'react-hook-form'
import { findMessage } from './formRules'

/** Whether a field that the person has been at is wrong, or anything once the page was to be submitted. */
const useHasSeenErrors = () => {
  const { submitCount } = useFormState()
  return useFormFact(useFormContext(), ({ getErrors, getValues }) => {
    const touched = getValues(undefined, { touchedFields: true }) as object
    // Not every error has a field on show: a phone has none for files.
    return Object.keys(getErrors()).some(field => submitCount > 0 || field in touched)
  })
}

const Refusal = ({ error }: { error: string }) => (
  <ErrorNotice
    description={findMessage(error) ?? error}
    primaryActionProps={{
      labelMessage: messages.contactSupport,
      onPress: () => followLink(`mailto:${SUPPORT_EMAIL}`),
    }}
    style={{ marginBottom: 24 }}
  />
)

/** What is wrong with the page as a whole: its last submit, or some of its answers. */
export const PageNotices = ({ error }: { error: string | undefined }) => {
  const hasErrors = useHasSeenErrors()
  if (error) return <Refusal error={error} />
  return hasErrors ? <ErrorText message={messages.checkResponses} style={{ marginBottom: 24 }} /> : null
}
