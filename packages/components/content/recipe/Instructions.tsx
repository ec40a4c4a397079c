/*
 * Turns an array of step texts into a list under a heading, each row with a number in a circle and
 * the text beside it. The numbers come from the position in the array, so its order is the order
 * shown, and an empty text would still take a number.
 */
import { messages } from '@zelto/translations/messages'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { useTheme } from '../../styled'
import { Body } from '../../text/textFamily'
import { List } from '../List'
import { SectionHeading } from '../SectionHeading'

/**
 * `text` takes the width that the circle leaves. With `minWidth: 0` a long word can't push the row
 * wider in browsers.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 16 },
  text: { flex: 1, minWidth: 0 },
})

const Step = ({ number, text }: { number: number; text: string }) => {
  const theme = useTheme()
  const size = theme.recipeInstructionCircleSize
  // The line height is a theme value of its own here, not 1.3 times the font size as in `InfoRow`,
  // so a larger font doesn't raise it.
  const textStyle = {
    fontSize: theme.recipeStandardBodyTextFontSize,
    fontWeight: theme.recipeStandardBodyTextFontWeight,
    lineHeight: theme.recipeInstructionTextLineHeight,
  } as TextStyle
  // Half the size as radius makes the square round: 30 wide gives a radius of 15.
  const circleStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: theme.recipeInstructionCircleBackgroundColor,
    marginRight: theme.recipeInstructionCircleMarginRight,
  }
  return (
    <View role="listitem" style={[styles.step, { marginVertical: theme.recipeInstructionRowSpace }]}>
      <View style={[styles.circle, circleStyle]}>
        {/* The circle has a fixed size, so its number doesn't grow with the phone's font size. */}
        <Body
          allowFontScaling={false}
          style={[styles.number, { color: theme.recipeInstructionCircleTextColor }]}
        >
          {number}
        </Body>
      </View>
      <Body style={[textStyle, styles.text]}>{text}</Body>
    </View>
  )
}

/** The numbered steps of a recipe. */
export const Instructions = ({ steps }: { steps: string[] }) => (
  <View>
    <SectionHeading message={messages.recipeInstructions} />
    <List role="list">
      {steps.map((text, index) => (
        <Step key={index} number={index + 1} text={text} />
      ))}
    </List>
  </View>
)
