import { useMessageText } from '@zelto/components/text/useMessageText'
import { isIOS } from '@zelto/platform/name'
import { Colors } from '@zelto/theme/colors'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import PATextInput, { type PATextInputProps } from './PATextInput'

const EyeIcon = ICON_SVGS['icon-eye']
const EYE_SIZE = 24

const styles = StyleSheet.create({
  available: { flex: 1 },
  // Keeps the text clear of the eye icon.
  field: { paddingRight: 2 * Sizes.GUTTER_SIZE + EYE_SIZE },
  eye: { position: 'absolute', bottom: 11, right: Sizes.GUTTER_SIZE },
})

/** A field for a password. Once something was typed, a button shows and hides it. */
const RevealablePasswordInput = ({
  onChangeText,
  // Keyboards learn the words that they correct, also a revealed password.
  autoCorrect = false,
  spellCheck = false,
  // The usual keyboard of an iPhone types ’ for ' once the password is revealed.
  keyboardType = isIOS() ? 'ascii-capable' : undefined,
  style,
  ...input
}: Omit<PATextInputProps, 'overlay'>) => {
  const [isRevealed, setRevealed] = useState(false)
  const [hasTyped, setTyped] = useState(false)
  const eyeLabel = useMessageText(isRevealed ? messages.hidePassword : messages.showPassword)
  return (
    <View style={styles.available}>
      <PATextInput
        {...input}
        {...{ autoCorrect, spellCheck, keyboardType }}
        style={[styles.field, style]}
        secureTextEntry={!isRevealed}
        onChangeText={text => {
          if (text) setTyped(true)
          onChangeText?.(text)
        }}
        overlay={
          hasTyped && (
            <PressTarget
              accessibilityLabel={eyeLabel}
              hitSlop={11}
              pressedOpacity={0.7}
              onPress={() => setRevealed(is => !is)}
              style={styles.eye}
            >
              <EyeIcon color={Colors.oxygenBlue700} />
            </PressTarget>
          )
        }
      />
    </View>
  )
}

export default RevealablePasswordInput
