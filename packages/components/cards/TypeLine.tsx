import { type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { cardText } from './cardText'
import { type ContentCardItem } from './ContentCardItem'
import { chooseIcon } from './typeIcons'

const SEPARATOR = ' · '

interface Props {
  item: ContentCardItem
  /** A text or a button that stands after the kind of content. */
  cardFeedback?: string | ReactElement
}

/** The last line of a `ListCard`, with the kind of content: "Food", or "Food · Submitted" with a `cardFeedback`. */
export const TypeLine = ({ item, cardFeedback }: Props) => {
  const theme = useTheme()
  const isText = typeof cardFeedback === 'string'
  return (
    <View
      style={[
        styles.line,
        {
          paddingTop: theme.listCardTypeContainerPaddingTop,
          justifyContent: item.subType === 'fromUser' ? 'flex-end' : 'flex-start',
        },
      ]}
    >
      <View style={styles.iconAndText}>
        {chooseIcon(item)}
        <Label
          style={[
            styles.text,
            cardText(theme, 'listCardTypeInfo'),
            { color: theme.listCardTypeInfoFontColor },
          ]}
        >
          {item.typeInfo}
          {cardFeedback && SEPARATOR}
          {isText && cardFeedback}
        </Label>
      </View>
      {!isText && cardFeedback}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  iconAndText: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
})
