import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { type ReactNode } from 'react'

const linkToSupport = (content: ReactNode[]) => (
  <BodyText
    {...textPress(() => followLink(`mailto:${SUPPORT_EMAIL}`))}
    // A lighter blue can't be read on the red of the notice.
    color="blue900"
    textDecorationLine="underline"
  >
    {content}
  </BodyText>
)

/** Shown in place of the scheduling service's page while the service is down. */
export const CalendlyErrorNotification = () => (
  <Notification
    variant="error"
    title={messages.sorrySomethingWentWrong}
    description={[messages.calendlyErrorDescriptionWithLink, { l: linkToSupport }]}
  />
)
