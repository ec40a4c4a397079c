import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'

/** The button for help with an order. */
export const GetHelpButton = ({ onPress }: { onPress: () => void }) => (
  <Button size="small" variant="outline" text={messages.getHelp} testID="get-help-button" onPress={onPress} />
)
