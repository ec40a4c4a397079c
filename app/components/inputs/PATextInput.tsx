import { Base } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { useContentHeight } from '@zelto/platform/contentHeight'
import { enterBehavior } from '@zelto/platform/keyboard'
import { isAndroid, isIOS, platformName } from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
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
  View,
} from 'react-native'
import InputLabel from './InputLabel'

const styles = StyleSheet.create({
  block: { flexGrow: 0, flexShrink: 0, width: '100%' },
  description: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-start',
    alignItems: 'flex-end',
  },
  // A long hint goes to a line of its own instead of squeezing the label.
  label: { ...FontWeight.semibold, marginBottom: Space[2], minWidth: '50%' },
  hint: { fontSize: FontSize[5], color: Theme.inputLabelColor, marginBottom: Space[2] },
  details: { marginTop: Space[3], fontSize: FontSize[5] },
  error: { marginTop: Space[3], color: Theme.inputErrorColor },
  input: {
    ...FontWeight.medium,
    minHeight: Sizes.TEXT_INPUT_HEIGHT,
    fontSize: Sizes.TEXT_INPUT_FONTSIZE,
    color: Theme.inputTextColor,
    borderWidth: 2,
    overflow: 'hidden',
    paddingVertical: Sizes.TEXT_INPUT_PADDING_Y,
    paddingHorizontal: Sizes.TEXT_INPUT_PADDING_X,
    verticalAlign: 'middle',
    // The border shows the focus. Browsers only hide their own outline if its style is set too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  normal: { borderColor: Theme.inputBorderColor, borderRadius: Sizes.TEXT_INPUT_RADIUS },
  light: { borderColor: Theme.borderLight, borderRadius: Sizes.FORM_ELEMENT_RADIUS },
  wrong: { borderColor: Theme.inputErrorColor },
  focused: { borderColor: Colors.oxygenBlue500 },
  // Phones scroll a long text anyway. The types don't know the value, which shows a scrollbar only where it is needed.
  scrolling: platformName === 'web' ? { overflow: 'auto' as 'scroll' } : {},
})

/** The space to add to the height of the text in a field that grows. */
const growingPadding = (style: StyleProp<TextStyle>) => {
  if (isAndroid()) return 0
  const own = style && typeof style === 'object' && 'paddingVertical' in style && style.paddingVertical
  return typeof own === 'number' ? own : Sizes.TEXT_INPUT_PADDING_Y
}

export interface PATextInputProps extends Omit<TextInputProps, 'style'> {
  label?: string
  /** Wins over `label`. */
  labelMessage?: MessageDescriptor
  /** Stands beside the label. */
  hint?: string
  /** Stand under the field, the message first. */
  additionalDetails?: string
  additionalDetailsMessage?: MessageDescriptor
  /** Also turns the frame to the colour of errors. */
  error?: string | null
  /** Stands before `error` and leaves the frame as it is. */
  errorMessage?: MessageDescriptor
  appearance?: 'normal' | 'light'
  /** The field grows with its text up to a limit, then the text scrolls. */
  autoGrow?: boolean
  withRef?: Ref<TextInput>
  /** Lies over the field. */
  overlay?: ReactNode
  style?: StyleProp<TextStyle>
}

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
  ...field
}: PATextInputProps) => {
  const input = useRef<TextInput>(null)
  useImperativeHandle(withRef, () => input.current!, [])
  const [isFocused, setFocused] = useState(false)
  const [height, setHeight] = useState<number>(Sizes.TEXT_INPUT_HEIGHT)
  // An iPhone fits a field to its text by itself, and tells no content size of one that has a height.
  const growsByItself = autoGrow && isIOS()
  const growing = useContentHeight(
    input,
    autoGrow &&
      !growsByItself &&
      (content => {
        setHeight(Math.min(Math.ceil(content) + growingPadding(style), Sizes.TEXT_INPUT_MAX_HEIGHT))
      }),
  )
  // Phones make an empty field as high as its placeholder, if it has no height. Android's content size leaves that out.
  const fitsPlaceholder = autoGrow && field.value === '' && platformName !== 'web'
  const labelId = useId()
  const errorId = useId()
  const name = useMessageText(labelMessage) || label
  const isWrong = !!(error || errorMessage)
  const announced = useAnnounced(useMessageText(errorMessage) + (error ?? ''))
  return (
    <View style={styles.block}>
      {!!(label || labelMessage || hint) && (
        <View style={styles.description}>
          {!!(label || labelMessage) && (
            <InputLabel nativeID={labelId} message={labelMessage} style={styles.label}>
              {label}
            </InputLabel>
          )}
          {!!hint && <AppText style={styles.hint}>{hint}</AppText>}
        </View>
      )}
      <View>
        <TextInput
          {...fieldAccessibility({
            name,
            labelId: name ? labelId : undefined,
            errorId: isWrong ? errorId : undefined,
          })}
          {...enterBehavior()}
          placeholderTextColor={Theme.inputPlaceholderColor}
          selectionColor={Theme.primaryColor}
          maxFontSizeMultiplier={Sizes.TEXT_INPUT_FONT_SCALE_MULTIPLIER_MAX}
          {...growing}
          {...field}
          onFocus={event => {
            setFocused(true)
            field.onFocus?.(event)
          }}
          onBlur={event => {
            setFocused(false)
            field.onBlur?.(event)
          }}
          {...{ autoCapitalize, autoCorrect, keyboardType, multiline, secureTextEntry }}
          ref={input}
          style={[
            styles.input,
            appearance === 'light' ? styles.light : styles.normal,
            !!error && styles.wrong,
            growsByItself ? { maxHeight: Sizes.TEXT_INPUT_MAX_HEIGHT } : !fitsPlaceholder && { height },
            isFocused && styles.focused,
            height === Sizes.TEXT_INPUT_MAX_HEIGHT && styles.scrolling,
            style,
          ]}
        />
        {overlay}
      </View>
      {!!(additionalDetails || additionalDetailsMessage) && (
        <AppText message={additionalDetailsMessage} style={styles.details}>
          {additionalDetails}
        </AppText>
      )}
      {isWrong && (
        <Base {...announced} nativeID={errorId} message={errorMessage} style={styles.error}>
          {error}
        </Base>
      )}
    </View>
  )
}

export default PATextInput
