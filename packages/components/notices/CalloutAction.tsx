import { Shadows } from '@zelto/theme/shadows'
import { StyleSheet } from 'react-native'
import { Button, type ButtonProps } from '../buttons/Button'
import { useTheme } from '../styled'
import { type CalloutIntent, getCalloutColors } from './calloutLook'

interface Props extends Omit<ButtonProps, 'intent'> {
  intent: CalloutIntent
}

// What a notice asks for matters, so its buttons are larger than other small ones.
const styles = StyleSheet.create({
  button: { minHeight: 40, paddingHorizontal: 16 },
  label: { fontSize: 16, lineHeight: 20 },
})

/** A button in the colours of a `Callout`. */
export const CalloutAction = ({ intent, ...button }: Props) => {
  const colors = getCalloutColors(useTheme(), intent)
  const isSolid = (button.appearance ?? 'solid') === 'solid'
  return (
    <Button
      {...button}
      // Buttons don't know all intents of callouts. For the others, the styles below set each colour.
      intent={intent as ButtonProps['intent']}
      size="small"
      width="none"
      style={[
        styles.button,
        button.style,
        { borderColor: colors.button },
        isSolid && { backgroundColor: colors.button, boxShadow: Shadows.button(colors.button) },
      ]}
      labelStyle={[styles.label, button.labelStyle, !isSolid && { color: colors.text }]}
    />
  )
}
