/*
 * Renders a static, scrolling page that names and explains three types of glucose readings. The
 * message pairs are fixed at module level, and the component maps each to a heading with a small
 * text below it, while spacing and most text sizes come from the theme. It takes no props and
 * offers no button, so whatever shows it has to provide the way back.
 */
import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading2, Heading4 } from '@zelto/components/text/textFamily'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { ScrollView, View } from 'react-native'

/**
 * The page shows the entries in this order. The `id` of each title is also the React key, so no
 * two entries may share a title message.
 */
const TYPES = [
  { title: messages.glucoseReadingTypeFasting, text: messages.glucoseReadingTypeFastingText },
  { title: messages.glucoseReadingTypeBeforeMeal, text: messages.glucoseReadingTypeBeforeMealText },
  { title: messages.glucoseReadingTypeAfterMeal, text: messages.glucoseReadingTypeAfterMealText },
]

/** Explains the types of glucose readings: fasting, before a meal, after a meal. */
export const GlucoseReadingTypes = () => {
  const theme = useTheme()
  // `paddingTop` takes precedence over `padding` at the top edge. The title's line height follows
  // its font size: a size of 30 would give 36.
  return (
    // With `tabIndex`, the keyboard can scroll the page, too.
    <ScrollView
      tabIndex={0}
      contentContainerStyle={{
        gap: theme.glucoseReadingSpaceContainerHeight,
        width: '100%',
        maxWidth: 600,
        alignSelf: 'center',
        padding: theme.glucoseReadingContainerPadding,
        paddingTop: theme.glucoseReadingContainerTopPadding,
      }}
    >
      <Heading2
        message={messages.glucoseReadingTypesTitle}
        style={{
          ...getFontFamilyAndWeight('Standard', primitives.fontWeight5),
          fontSize: theme.glucoseReadingTitleText,
          lineHeight: 1.2 * theme.glucoseReadingTitleText,
        }}
      />
      {TYPES.map(({ title, text }) => (
        <View key={title.id} style={{ gap: 2 * theme.glucoseReadingMarginVertical }}>
          <Heading4 message={title} />
          <BodySmall
            message={text}
            style={{ fontSize: theme.glucoseReadingContentTextSize, lineHeight: theme.meterTextLineHeight }}
          />
        </View>
      ))}
    </ScrollView>
  )
}
