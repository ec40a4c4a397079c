import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { isValidElement, type ReactElement } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { CardPicture } from './CardPicture'
import { type ContentCardItem, isChatMessage } from './ContentCardItem'
import { ListCardTexts } from './ListCardTexts'
import { TypeLine } from './TypeLine'

interface Props {
  item: ContentCardItem
  /** Makes the card as high as its content, as lists that scroll need it. Otherwise it fills the height of its parent. */
  isMobile?: boolean
  /** A text or a button that stands after the kind of content. */
  cardFeedback?: string | ReactElement
  /** For lists that are as wide as a phone: the texts keep the margin of all pages. */
  isCompact?: boolean
}

/**
 * A row in a list of articles, foods, chat messages and so on. The texts are at the left, and the picture is at the right. A
 * press anywhere calls the item's `onPress`.
 */
export const ListCard = ({ item, isMobile, cardFeedback, isCompact = false }: Props) => {
  const theme = useTheme()
  const { width: windowWidth, fontScale } = useWindowDimensions()
  const { imageUrl, typeInfo, onPress } = item

  const padding = {
    paddingVertical: theme.listCardInnerPaddingY,
    paddingHorizontal: isCompact ? theme.standardSpacingMedium : theme.listCardInnerPaddingX,
  }
  const border = {
    borderBottomColor: theme.listCardBorderColor,
    borderBottomWidth: theme.listCardBorderWidth,
  }
  const isWideWindow = windowWidth >= theme.listCardBreakpoint
  const pictureWidth = isWideWindow ? theme.listCardWebImageWidth : theme.listCardImageWidth

  const typeLine = !!typeInfo && <TypeLine item={item} cardFeedback={cardFeedback} />
  // Screen readers don't find a button inside another one. So a type line with a button stands below the card's own button.
  const isTypeLineBelow = !!typeInfo && isValidElement(cardFeedback)

  return (
    <View style={[styles.card, border, !isMobile && styles.filling]}>
      <PressTarget
        onPress={onPress}
        style={[
          styles.columns,
          padding,
          { columnGap: theme.listCardImageMarginLeft },
          isTypeLineBelow && { paddingBottom: 4 },
        ]}
      >
        <View style={[styles.texts, { flexBasis: MIN_TEXT_WIDTH * fontScale }]}>
          <ListCardTexts item={item} />
          {!isTypeLineBelow && typeLine}
        </View>
        {/* The picture of a chat message is that of its author. `ListCardTexts` shows it beside the message. */}
        {imageUrl && !isChatMessage(item) && (
          <View style={[styles.pictureColumn, { width: pictureWidth }]}>
            <CardPicture source={imageUrl} style={styles.picture} />
          </View>
        )}
      </PressTarget>
      {isTypeLineBelow && (
        // Only for fingers and pointers: screen readers and keyboards already have the card's button above.
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[padding, { paddingTop: 0 }]}>
          {typeLine}
        </Pressable>
      )}
    </View>
  )
}

/** Enough for long words. Where the picture doesn't fit beside texts of this width, it wraps below them. */
const MIN_TEXT_WIDTH = 110

const styles = StyleSheet.create({
  card: { borderStyle: 'solid' },
  filling: { flexGrow: 1, flexShrink: 1 },
  columns: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch', flexGrow: 1, rowGap: 8 },
  texts: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  pictureColumn: { justifyContent: 'center' },
  picture: { flexGrow: 1, minHeight: 120, maxHeight: 200, borderRadius: 10 },
})
