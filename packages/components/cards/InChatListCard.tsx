import { ArrowRight } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { StyleSheet } from 'react-native'
import { useTheme } from '../styled'
import { CardPicture } from './CardPicture'
import { type ContentCardItem } from './ContentCardItem'
import { InChatFeedback, type InChatFeedbackProps } from './InChatFeedback'
import { InChatRow, type InChatRowProps } from './InChatRow'
import { chooseIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

type LayoutProps = Pick<InChatRowProps, 'isMobile' | 'testID'>

interface ResultRowProps extends LayoutProps {
  /** A search result. */
  item?: ContentCardItem
  /** Shows "View all results". */
  viewAll?: boolean
}

interface HeaderOrFeedbackRowProps extends LayoutProps, Partial<InChatFeedbackProps> {
  /** Introduces the results in the rows below. */
  header?: boolean
}

interface Props extends ResultRowProps, HeaderOrFeedbackRowProps {
  /** Needed for `item` and `viewAll`, which aren't shown without it. With it, `header` and `onFeedback` are ignored. */
  onPress?: () => void
}

/**
 * One row of the assistant's answer in the chat. The answer consists of a `header`, a row for each `item`, one that opens all
 * results (`viewAll`), and one that asks whether they helped (`onFeedback`).
 */
export const InChatListCard = ({ onPress, item, viewAll, header, onFeedback, ...layout }: Props) =>
  onPress ? (
    <PressTarget pressedOpacity={0.2} onPress={onPress}>
      <ResultRow item={item} viewAll={viewAll} {...layout} />
    </PressTarget>
  ) : (
    <HeaderOrFeedbackRow header={header} onFeedback={onFeedback} {...layout} />
  )

/** The row that asks whether the answer helped. */
export const InChatFeedbackCard = ({
  isMobile,
  onFeedback,
}: Pick<HeaderOrFeedbackRowProps, 'isMobile' | 'onFeedback'>) => (
  <HeaderOrFeedbackRow isMobile={isMobile} onFeedback={onFeedback} />
)

const ResultRow = ({ item = {}, viewAll, ...layout }: ResultRowProps) => {
  const { title, typeInfo, imageUrl } = item
  const pictureWidth = useTheme().listCardImageWidth
  const numberOfLines = useLineLimit(3)
  return (
    <InChatRow
      {...layout}
      sideContent={
        <>
          {imageUrl && <CardPicture source={imageUrl} style={[styles.picture, { width: pictureWidth }]} />}
          {viewAll && <ArrowRight />}
        </>
      }
    >
      {!!title && <BodyText text={title} numberOfLines={numberOfLines} color="blueBase" weight="bold" />}
      {!!typeInfo && (
        <Flex align="center" gap={0.5}>
          {chooseIcon(item)}
          <FlexItem shrink={1}>
            <BodyText text={typeInfo} color="gray700" size="small" />
          </FlexItem>
        </Flex>
      )}
      {viewAll && <BodyText text={messages.inChatAssistantViewAll} color="blueBase" weight="bold" />}
    </InChatRow>
  )
}

const HeaderOrFeedbackRow = ({ header, onFeedback, ...layout }: HeaderOrFeedbackRowProps) => (
  <InChatRow {...layout} hasTopBorder={!header} paddingTop={0.5} paddingBottom={onFeedback ? 0.5 : 1}>
    {header && <BodyText text={messages.inChatAssistantHeader} />}
    {onFeedback && <InChatFeedback onFeedback={onFeedback} />}
  </InChatRow>
)

const styles = StyleSheet.create({
  picture: { maxWidth: 60, minHeight: 50, maxHeight: 60, borderRadius: 6 },
})
