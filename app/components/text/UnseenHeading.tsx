import { visuallyHidden } from '@zelto/platform/announcements/visuallyHidden'
import { AppText } from '@zelto/theme/AppText'
import { type MessageDescriptor } from '@zelto/translations/message'

/** Names a screen for screen readers, if it shows no heading. */
export const UnseenHeading = ({ message }: { message: MessageDescriptor }) => (
  <AppText accessibilityRole="header" message={message} style={visuallyHidden} />
)
