import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'

interface Props {
  daysAgo: number
  /** Called when the patient cancels the request, to look at the past orders. */
  onClose: () => void
  onContinue: () => void
}

/** The content of `RecentOrderWarning`: asks a patient with a recent order whether they really need more supplies. */
export const RecentlyOrderedModal = ({ daysAgo, onClose, onContinue }: Props) => (
  <Flex
    direction="column"
    align="flex-end"
    gap={1.5}
    width="100%"
    maxWidth={350}
    padding={3}
    paddingTop={6}
    testID="recent-order-modal"
  >
    <BodyText text={{ message: messages.recentlyShippedInfo, values: { daysAgo } }} />
    <Flex width="100%" justify="center" wrap="wrap" gap={1.5}>
      <Button size="small" variant="outline" text={messages.continueRequest} onPress={onContinue} />
      <Button size="small" text={messages.viewPastOrders} onPress={onClose} />
    </Flex>
  </Flex>
)
