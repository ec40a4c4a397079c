import { ArrowRight } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { StyleSheet } from 'react-native'
import { useTheme } from '../styled'
import { CardPicture } from './CardPicture'
import { type ContentCardItem } from './ContentCardItem'
import { InChatRow, type InChatRowProps } from './InChatRow'
import { chooseIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

const ResultTexts = ({ item }: { item: ContentCardItem }) => {
  const { title, typeInfo } = item
  const numberOfLines = useLineLimit(3)
  return (
    <>
      {!!title && <BodyText text={title} numberOfLines={numberOfLines} color="blueBase" weight="bold" />}
      {!!typeInfo && (
        <Flex align="center" gap={0.5}>
          {chooseIcon(item)}
          <FlexItem shrink={1}>
            <BodyText text={typeInfo} color="gray700" size="small" />
          </FlexItem>
        </Flex>
      )}
    </>
  )
}

export interface InChatResultProps extends Pick<InChatRowProps, 'isMobile' | 'testID'> {
  /** One of the assistant's results. Left out in the row with the link to all of them. */
  item?: ContentCardItem
  /** Shows that link: "View all results" with an arrow. */
  viewAll?: boolean
}

/** The content of a pressable row in the assistant's answer: one result, or the link to all of them. */
export const InChatResult = ({ item, viewAll, isMobile, testID }: InChatResultProps) => {
  const pictureWidth = useTheme().listCardImageWidth
  const pictureAndArrow = (
    <>
      {item?.imageUrl && (
        <CardPicture source={item.imageUrl} style={[styles.picture, { width: pictureWidth }]} />
      )}
      {viewAll && <ArrowRight />}
    </>
  )
  return (
    <InChatRow isMobile={isMobile} testID={testID} sideContent={pictureAndArrow}>
      {item && <ResultTexts item={item} />}
      {viewAll && <BodyText text={messages.inChatAssistantViewAll} color="blueBase" weight="bold" />}
    </InChatRow>
  )
}

const styles = StyleSheet.create({
  picture: { maxWidth: 60, minHeight: 50, maxHeight: 60, borderRadius: 6 },
})
