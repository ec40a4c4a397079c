/*
 * A small text button with the privacy policy label; `onPress` decides what it does.
 */
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'

export const PrivacyPolicyLink = ({ onPress }: { onPress?: () => void }) => (
  <Button variant="text" size="small" text={messages.privacyPolicyLink} onPress={onPress} />
)
