/*
 * Stacks the texts of a list card. The item's `subType` decides whether its description appears as
 * a chat bubble or as a plain label, and a serving size adds a row of nutrition facts.
 */
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4, Label } from '../text/textFamily'
import { cardText } from './cardText'
import { ChatMessage } from './ChatMessage'
import { type ContentCardItem, isChatMessage } from './ContentCardItem'
import { useLineLimit } from './useLineLimit'

/** The title of a `ListCard`, the description or the chat message, and the nutrition facts of a food. */
export const ListCardTexts = ({ item }: { item: ContentCardItem }) => {
  const theme = useTheme()
  // Limits only the title. The description and the chat message get no limit here.
  const numberOfLines = useLineLimit(3)
  // Each of these may be missing or empty. The `!!` below turns an empty string into `false`,
  // since React Native doesn't accept bare strings outside a `Text`.
  const { title, description, servingSize } = item
  return (
    <>
      {!!title && (
        <Heading4 numberOfLines={numberOfLines} style={cardText(theme, 'listCardHeader')}>
          {title}
        </Heading4>
      )}
      {isChatMessage(item) ? (
        <ChatMessage item={item} />
      ) : (
        !!description && <Label style={cardText(theme, 'listCardDescription')}>{description}</Label>
      )}
      {!!servingSize && <NutritionFacts item={item} />}
    </>
  )
}

/**
 * Pairs each heading with its field, from left to right. `as const` keeps the field names as
 * literal types, which `item[field]` needs.
 */
const NUTRITION_COLUMNS = [
  [messages.serving, 'servingSize'],
  [messages.carbs, 'carbs'],
  [messages.protein, 'protein'],
] as const

/**
 * A missing `carbs` or `protein` still leaves its heading, with no value below.
 */
const NutritionFacts = ({ item }: { item: ContentCardItem }) => {
  const theme = useTheme()
  const smallText = cardText(theme, 'listCardTypeInfo')
  // Only the weight and the family come from the title's style, so the values stand out without
  // taking over its size.
  const { fontWeight, fontFamily } = cardText(theme, 'listCardHeader')
  const heading = { color: theme.listCardTypeInfoFontColor, marginBottom: theme.listCardNutritionMargin }
  return (
    <View style={styles.nutritionFacts}>
      {NUTRITION_COLUMNS.map(([message, field]) => (
        <View key={field} style={{ marginRight: theme.listCardNutritionMarginRight }}>
          <Label message={message} style={[smallText, heading]} />
          <Label style={[smallText, { fontWeight, fontFamily }]}>{item[field]}</Label>
        </View>
      ))}
    </View>
  )
}

/**
 * Columns that don't fit beside each other wrap onto the next line.
 */
const styles = StyleSheet.create({
  nutritionFacts: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 8 },
})
