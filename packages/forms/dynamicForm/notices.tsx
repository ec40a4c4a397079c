import { followLink } from '@zelto/platform/links/followLink'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { ErrorText } from '@zelto/ui-kit/components/text/Text'
import { useFormState } from 'react-hook-form'
import { useDynamicFormContext } from './DynamicFormContext'
import { findMessage } from './formRules'

/** An error notice with a link to the support, shown while the last submit was refused by the host. */
export const ApiErrors = () =>
  useDynamicFormContext().hasApiError ? (
    <Notification
      variant="error"
      title="Error"
      description={[findMessage('common.navigation.pageError')!, { supportEmailLink: SUPPORT_EMAIL }]}
      action={{
        text: findMessage('common.navigation.contactSupport'),
        onPress: () => followLink(`mailto:${SUPPORT_EMAIL}`),
      }}
    />
  ) : null

/** Asks the person to check their answers, once they have tried to submit a page with errors. */
export const FormErrors = () => {
  const { isSubmitted, errors } = useFormState()
  return isSubmitted && Object.keys(errors).length > 0 ? (
    <ErrorText text={findMessage('common.forms.checkResponses')} />
  ) : null
}
