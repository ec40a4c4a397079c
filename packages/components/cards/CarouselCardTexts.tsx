/*
 * Lays out the text part of a carousel card as a column. The title and description take up the
 * spare height, which pushes the line with the icon to the bottom of the card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Heading4, Label } from '../text/textFamily'
import { cardText } from './cardText'
import { type ContentCardItem } from './ContentCardItem'
import { chooseCarouselIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

interface Props {
  item: ContentCardItem
  style?: StyleProp<ViewStyle>
}

/** The title and the description of a `CarouselCard`, and below them the kind of content with its icon. */
export const CarouselCardTexts = ({ item, style }: Props) => {
  const theme = useTheme()
  // Applies to the title and to the description separately, so a long title takes no lines from
  // the description.
  const numberOfLines = useLineLimit(2)
  // The colour stands after the `cardText` entry, so it wins if both set one.
  const typeInfoStyle = [
    styles.typeInfo,
    cardText(theme, 'carouselCardTimeLabel'),
    { color: theme.carouselCardTimeLabelFontColor },
  ]
  return (
    <View style={[styles.content, style]}>
      <View style={styles.titleAndDescription}>
        <Heading4 numberOfLines={numberOfLines} style={cardText(theme, 'carouselCardHeader')}>
          {item.title}
        </Heading4>
        <Label numberOfLines={numberOfLines} style={cardText(theme, 'carouselCardLabel')}>
          {item.description}
        </Label>
      </View>
      <View style={styles.typeLine}>
        {chooseCarouselIcon(item)}
        <Label style={typeInfoStyle}>{item.typeInfo}</Label>
      </View>
    </View>
  )
}

/**
 * The minimum heights add up: 90 for the texts and 30 for the type line give the 120 of the whole.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, minHeight: 120, paddingHorizontal: 8 },
  titleAndDescription: { flexGrow: 1, minHeight: 90, paddingVertical: 6, gap: 2 },
  typeLine: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30, paddingBottom: 6 },
  typeInfo: { flexShrink: 1 },
})
