import { ArrowRight } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useTheme } from '../styled'
import { CardPicture } from './CardPicture'
import { type ContentCardItem } from './ContentCardItem'
import { type FeedbackChoice } from './FeedbackButton'
import { FeedbackButtons } from './FeedbackButtons'
import { chooseIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

const styles = StyleSheet.create({
  picture: { maxWidth: 60, minHeight: 50, maxHeight: 60, borderRadius: 6 },
})

interface FeedbackProps {
  /** Told what was chosen, once. */
  onFeedback: (choice: FeedbackChoice) => void
}

/** The first press counts, and no other. */
const FeedbackPair = ({ onFeedback }: FeedbackProps) => {
  const [choice, setChoice] = useState<FeedbackChoice>()
  const choose = (chosen: FeedbackChoice) => {
    if (choice) return
    setChoice(chosen)
    onFeedback(chosen)
  }
  return <FeedbackButtons choice={choice} size={32} gap={1} onChoose={choose} />
}

interface BodyProps extends Partial<FeedbackProps> {
  item?: ContentCardItem
  /** Says what the rows below are. */
  header?: boolean
  /** Leads to all results. */
  viewAll?: boolean
  /** Keeps the height of its content. */
  isMobile?: boolean
  testID?: string
}

const RowBody = ({ item = {}, header, viewAll, isMobile, onFeedback, testID }: BodyProps) => {
  const { title, typeInfo, imageUrl } = item
  const width = useTheme().listCardImageWidth
  const numberOfLines = useLineLimit(3)
  return (
    <FlexItem {...(!isMobile && { grow: 1, shrink: 1 })}>
      <Flex
        testID={testID}
        gap={1}
        align="center"
        borderTopWidth={header ? undefined : 'thin'}
        borderTopColor="gray300"
        paddingTop={header || onFeedback ? 0.5 : 1}
        paddingBottom={onFeedback ? 0.5 : 1}
      >
        <FlexItem grow={1} shrink={1} basis={0}>
          <Flex direction="column" justify="center">
            {header && <BodyText text={messages.inChatAssistantHeader} />}
            {!!title && (
              <BodyText text={title} numberOfLines={numberOfLines} color="blueBase" weight="bold" />
            )}
            {!!typeInfo && (
              <Flex align="center" gap={0.5}>
                {chooseIcon(item)}
                <FlexItem shrink={1}>
                  <BodyText text={typeInfo} color="gray700" size="small" />
                </FlexItem>
              </Flex>
            )}
            {viewAll && <BodyText text={messages.inChatAssistantViewAll} color="blueBase" weight="bold" />}
            {onFeedback && (
              <Flex align="center" justify="space-between" gap={1}>
                <FlexItem shrink={1}>
                  <BodyText
                    text={messages.inChatAssistantFeedbackPrompt}
                    numberOfLines={numberOfLines}
                    color="gray700"
                    size="small"
                  />
                </FlexItem>
                <FeedbackPair onFeedback={onFeedback} />
              </Flex>
            )}
          </Flex>
        </FlexItem>
        {imageUrl && <CardPicture source={imageUrl} style={[styles.picture, { width }]} />}
        {viewAll && <ArrowRight />}
      </Flex>
    </FlexItem>
  )
}

interface Props extends BodyProps {
  /** Without it the item is not shown: the row is a header, or asks for feedback. */
  onPress?: () => void
}

/** A row of the answer that the assistant gives in the chat. */
export const InChatListCard = ({ onPress, item, viewAll, header, onFeedback, ...row }: Props) =>
  onPress ? (
    <PressTarget pressedOpacity={0.2} onPress={onPress}>
      <RowBody {...{ item, viewAll }} {...row} />
    </PressTarget>
  ) : (
    <RowBody {...{ header, onFeedback }} {...row} />
  )

/** Only asks whether the answer was helpful. */
export const InChatFeedbackCard = ({ isMobile, onFeedback }: Pick<BodyProps, 'isMobile' | 'onFeedback'>) => (
  <RowBody {...{ isMobile, onFeedback }} />
)
