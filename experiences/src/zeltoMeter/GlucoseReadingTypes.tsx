import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading2, Heading4 } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { ScrollView, View } from 'react-native'

const TYPES = [
  { title: messages.glucoseReadingTypeFasting, text: messages.glucoseReadingTypeFastingText },
  { title: messages.glucoseReadingTypeBeforeMeal, text: messages.glucoseReadingTypeBeforeMealText },
  { title: messages.glucoseReadingTypeAfterMeal, text: messages.glucoseReadingTypeAfterMealText },
]

/** Explains when glucose can be measured. */
export const GlucoseReadingTypes = () => {
  const theme = useTheme()
  return (
    <ScrollView>
      <Heading2 message={messages.glucoseReadingTypesTitle} />
      {TYPES.map(({ title, text }) => (
        <View key={title.id}>
          <Heading4 message={title} />
          <BodySmall message={text} style={{ fontSize: theme.glucoseReadingContentTextSize }} />
        </View>
      ))}
    </ScrollView>
  )
}
