import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { InChatFeedback, type InChatFeedbackProps } from './InChatFeedback'
import { InChatResult, type InChatResultProps } from './InChatResult'
import { InChatRow } from './InChatRow'

interface Props extends InChatResultProps, Partial<InChatFeedbackProps> {
  /** Opens the `item`, or all results. Without it neither of them is shown. */
  onPress?: () => void
  /** Shows a text that introduces the results below. Ignored with an `onPress`, like `onFeedback`. */
  header?: boolean
}

/**
 * One row of the assistant's answer in the chat. The answer consists of a `header`, a row for each `item`, one that opens all
 * results (`viewAll`), and one that asks whether they helped (`onFeedback`).
 */
export const InChatListCard = ({ onPress, item, viewAll, header, onFeedback, isMobile, testID }: Props) => {
  if (onPress)
    return (
      <PressTarget pressedOpacity={0.2} onPress={onPress}>
        <InChatResult item={item} viewAll={viewAll} isMobile={isMobile} testID={testID} />
      </PressTarget>
    )
  return (
    <InChatRow
      isMobile={isMobile}
      testID={testID}
      hasTopBorder={!header}
      paddingTop={0.5}
      paddingBottom={onFeedback ? 0.5 : 1}
    >
      {header && <BodyText text={messages.inChatAssistantHeader} />}
      {onFeedback && <InChatFeedback onFeedback={onFeedback} />}
    </InChatRow>
  )
}

/** Only the row that asks whether the answer helped. */
export const InChatFeedbackCard = ({ isMobile, onFeedback }: Pick<Props, 'isMobile' | 'onFeedback'>) => (
  <InChatListCard isMobile={isMobile} onFeedback={onFeedback} />
)
