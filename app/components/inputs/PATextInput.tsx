import { Base } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { enterBehavior } from '@zelto/platform/keyboard'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { fieldOutline } from '@zelto/theme/fieldOutline'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native'
import { type LabelProps, LabelRow } from './LabelRow'
import { useGrowingHeight } from './useGrowingHeight'

/**
 * How much the text in a field of several lines may grow with the phone's font size. A field of one line has a lower limit
 * (`TEXT_INPUT_FONT_SCALE_MULTIPLIER_MAX`), because only the beginning of an e-mail address would fit into it.
 */
const MULTILINE_MAX_SCALE = 2

const styles = StyleSheet.create({
  container: { flexGrow: 0, flexShrink: 0, width: '100%' },
  details: { marginTop: Space[3], fontSize: FontSize[5] },
  error: { marginTop: Space[3], color: Theme.inputErrorColor },
  input: {
    ...FontWeight.medium,
    minHeight: Sizes.TEXT_INPUT_HEIGHT,
    fontSize: Sizes.TEXT_INPUT_FONTSIZE,
    color: Theme.inputTextColor,
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Theme.inputBorderColor,
    overflow: 'hidden',
    paddingVertical: Sizes.TEXT_INPUT_PADDING_Y,
    paddingHorizontal: Sizes.TEXT_INPUT_PADDING_X,
    verticalAlign: 'middle',
    // The border shows the focus, so browsers needn't draw an outline. They only hide it if its style is set, too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Some callers make a field of several lines 100 high. That would cut off the second line of the largest letters.
  withLargeLetters: { minHeight: 115 },
  normal: { borderRadius: Sizes.TEXT_INPUT_RADIUS },
  light: { borderRadius: Sizes.FORM_ELEMENT_RADIUS },
  invalid: { borderColor: Theme.inputErrorColor, ...fieldOutline(Theme.inputErrorColor) },
  focused: { borderColor: Theme.primaryColor, ...fieldOutline(Theme.primaryColor) },
})

export interface PATextInputProps extends LabelProps, Omit<TextInputProps, 'style'> {
  /** A note under the field, as a plain text, as a message, or as both: then the message comes first. */
  additionalDetails?: string
  additionalDetailsMessage?: MessageDescriptor
  /** Says under the field what is wrong with its text. The border gets the colour of errors. */
  error?: string | null
  /** Another error, which stands before `error`. Alone, it doesn't change the colour of the border. */
  errorMessage?: MessageDescriptor
  /** The radius of the border's corners. */
  appearance?: 'normal' | 'light'
  /** The field grows with its text up to a maximum height; a longer text scrolls. Only for `multiline` fields. */
  autoGrow?: boolean
  /** Gives access to the native field, for example to focus it. */
  withRef?: Ref<TextInput>
  /** Drawn on top of the field, such as a button at its right end. */
  overlay?: ReactNode
  /** Overrides the styles of the field itself, not those of the texts around it. */
  style?: StyleProp<TextStyle>
}

/**
 * A text field with a label above it, and a note and an error below it. All props of React Native's `TextInput` can be passed,
 * too.
 */
export const PATextInput = ({
  label,
  labelMessage,
  hint,
  additionalDetails,
  additionalDetailsMessage,
  error,
  errorMessage,
  appearance = 'normal',
  autoGrow = false,
  withRef,
  overlay,
  style,
  autoCapitalize = 'none',
  autoCorrect = true,
  keyboardType = 'default',
  multiline = false,
  secureTextEntry = false,
  ...inputProps
}: PATextInputProps) => {
  // `useGrowingHeight` needs a ref to the native field, even if the caller passes none.
  const input = useRef<TextInput>(null)
  useImperativeHandle(withRef, () => input.current!, [])
  const [isFocused, setFocused] = useState(false)
  const hasLargeLetters = useWindowDimensions().fontScale > Sizes.TEXT_INPUT_FONT_SCALE_MULTIPLIER_MAX
  const { heightStyle, measuringProps } = useGrowingHeight(input, {
    autoGrow,
    isEmpty: inputProps.value === '',
    style,
  })

  const labelId = useId()
  const errorId = useId()
  const labelText = useMessageText(labelMessage) || label
  const hasError = !!(error || errorMessage)
  const errorAnnouncement = useAnnounced(useMessageText(errorMessage) + (error ?? ''))

  return (
    <View style={styles.container}>
      <LabelRow {...{ labelId, label, labelMessage, hint }} />
      <View>
        <TextInput
          {...fieldAccessibility({
            name: labelText,
            labelId: labelText ? labelId : undefined,
            errorId: hasError ? errorId : undefined,
          })}
          {...enterBehavior()}
          placeholderTextColor={Theme.inputPlaceholderColor}
          selectionColor={Theme.primaryColor}
          maxFontSizeMultiplier={multiline ? MULTILINE_MAX_SCALE : Sizes.TEXT_INPUT_FONT_SCALE_MULTIPLIER_MAX}
          {...measuringProps}
          // These replace the props above. With `autoGrow` a caller can't pass `onChange` and `onContentSizeChange`, by which the
          // height is measured.
          {...inputProps}
          onFocus={event => {
            setFocused(true)
            inputProps.onFocus?.(event)
          }}
          onBlur={event => {
            setFocused(false)
            inputProps.onBlur?.(event)
          }}
          {...{ autoCapitalize, autoCorrect, keyboardType, multiline, secureTextEntry }}
          ref={input}
          style={[
            styles.input,
            appearance === 'light' ? styles.light : styles.normal,
            !!error && styles.invalid,
            heightStyle,
            isFocused && styles.focused,
            style,
            multiline && !autoGrow && hasLargeLetters && styles.withLargeLetters,
          ]}
        />
        {overlay}
      </View>
      {!!(additionalDetails || additionalDetailsMessage) && (
        <AppText message={additionalDetailsMessage} style={styles.details}>
          {additionalDetails}
        </AppText>
      )}
      {hasError && (
        <Base {...errorAnnouncement} nativeID={errorId} message={errorMessage} style={styles.error}>
          {error}
        </Base>
      )}
    </View>
  )
}

export default PATextInput
