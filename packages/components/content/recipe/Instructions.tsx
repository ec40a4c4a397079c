import { messages } from '@zelto/translations/messages'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { useTheme } from '../../styled'
import { Body } from '../../text/textFamily'
import { List } from '../List'
import { SectionHeading } from '../SectionHeading'

const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 16 },
  text: { flex: 1, minWidth: 0 },
})

const Step = ({ number, text }: { number: number; text: string }) => {
  const theme = useTheme()
  const size = theme.recipeInstructionCircleSize
  const look = {
    fontSize: theme.recipeStandardBodyTextFontSize,
    fontWeight: theme.recipeStandardBodyTextFontWeight,
    lineHeight: theme.recipeInstructionTextLineHeight,
  } as TextStyle
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: theme.recipeInstructionCircleBackgroundColor,
    marginRight: theme.recipeInstructionCircleMarginRight,
  }
  return (
    <View role="listitem" style={[styles.step, { marginVertical: theme.recipeInstructionRowSpace }]}>
      <View style={[styles.circle, circle]}>
        {/* The circle doesn't grow with the font. */}
        <Body
          allowFontScaling={false}
          style={[styles.number, { color: theme.recipeInstructionCircleTextColor }]}
        >
          {number}
        </Body>
      </View>
      <Body style={[look, styles.text]}>{text}</Body>
    </View>
  )
}

/** The steps of a recipe. */
export const Instructions = ({ steps }: { steps: string[] }) => (
  <View style={{ padding: useTheme().recipeInfoSectionSpace }}>
    <SectionHeading message={messages.recipeInstructions} />
    <List role="list">
      {steps.map((text, index) => (
        <Step key={index} number={index + 1} text={text} />
      ))}
    </List>
  </View>
)
