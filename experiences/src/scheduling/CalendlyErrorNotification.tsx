import { hoverEvents } from '@zelto/platform/hover'
import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { type ReactNode, useState } from 'react'

const SupportLink = ({ children }: { children: ReactNode }) => {
  const [isHovered, setHovered] = useState(false)
  return (
    <BodyText
      {...textPress(() => followLink(`mailto:${SUPPORT_EMAIL}`))}
      {...hoverEvents(setHovered)}
      color={isHovered ? 'blue900' : 'blueBase'}
      textDecorationLine="underline"
    >
      {children}
    </BodyText>
  )
}

const linkToSupport = (content: ReactNode[]) => <SupportLink>{content}</SupportLink>

/** Shown in place of the scheduling service's page while the service is down. */
export const CalendlyErrorNotification = () => (
  <Notification
    variant="error"
    title={messages.sorrySomethingWentWrong}
    description={[messages.calendlyErrorDescriptionWithLink, { l: linkToSupport }]}
  />
)
