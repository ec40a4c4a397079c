import { useMessageText } from '@zelto/components/text/useMessageText'
import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { enterBehavior } from '@zelto/platform/keyboard'
import { isAndroid } from '@zelto/platform/name'
import { NumberInput } from '@zelto/platform/textSelection'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { fieldOutline } from '@zelto/theme/fieldOutline'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { describedBy, fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { plainDigits } from '@zelto/utils/numbers'
import { tID } from '@zelto/utils/testId'
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'
import { READING_LIMITS } from '../../../readings/limits'
import { useComeback } from '../../today/useComeback'
import { BiomarkerHeading } from './BiomarkerHeading'
import { isOverAnHourOld } from './openForms'

/**
 * Removes everything from a typed text but its digits and decimal points. The point also stays where only whole numbers are
 * accepted, so that the form can refuse them: without the point, 5.6 would become 56.
 */
const toNumberText = (typed: string) =>
  plainDigits(typed)
    .replace(/[^\d.,]/g, '')
    .replaceAll(',', '.')

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Space[4] },
  field: {
    ...FontWeight.semibold,
    width: Sizes.BIOMARKER_INPUT_WIDTH,
    maxWidth: '100%',
    height: Sizes.BIOMARKER_INPUT_HEIGHT,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Theme.inputBorderColor,
    backgroundColor: Colors.white,
    color: Theme.inputTextColor,
    fontSize: FontSize[10],
    textAlign: 'center',
    // The border shows the focus, so browsers must not draw an outline. They only hide it if its style is set, too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  wrong: { borderColor: Theme.inputErrorColor, ...fieldOutline(Theme.inputErrorColor) },
  focused: { borderColor: Theme.primaryColor, ...fieldOutline(Theme.primaryColor) },
})

interface Props extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText' | 'onBlur'> {
  value: string
  /** Called with digits and decimal points only. */
  onChangeText: (text: string) => void
  /** When the reading was begun, in milliseconds since the epoch. */
  openedAt: number
  /** What is measured. Its icon stands before the heading. */
  icon?: Biomarker
  /** The heading above the field, as a message or (`label`) as a text. */
  message?: MessageDescriptor
  label?: string
  /** What screen readers call the field, if that isn't the heading. */
  screenReaderMessage?: MessageDescriptor
  /** Shown below the heading. A field without a heading has no unit. */
  unit?: 'mg/dl' | 'lbs' | 'mmol/L' | 'mm Hg'
  /**
   * Shown below the field, such as what to type if the meter shows no number. The message can use `READING_LIMITS` as its values.
   */
  note?: MessageDescriptor
  /** Whether the phone's keyboard has a decimal point. */
  acceptDecimals?: boolean
  /** Gives the field a red frame. While the person is typing, the frame shows the focus instead. */
  isWrong?: boolean
  ref?: Ref<TextInput>
  style?: StyleProp<TextStyle>
}

/** The large field for the number of a reading, below a heading with its icon and unit. */
const BiomarkerInput = ({
  value,
  onChangeText,
  openedAt,
  icon,
  message,
  label,
  screenReaderMessage,
  unit,
  note,
  acceptDecimals = false,
  isWrong = false,
  placeholder = '---',
  // In phone browsers, the "numeric" keyboard has no decimal point.
  keyboardType = acceptDecimals ? 'decimal-pad' : 'number-pad',
  autoCapitalize = 'none',
  testID,
  style,
  autoFocus = false,
  ref,
  onFocus,
  ...textInputProps
}: Props) => {
  const [isFocused, setFocused] = useState(false)
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])
  useComeback(() => {
    // A press selects the old number only if it brings the focus.
    if (isOverAnHourOld({ openedAt })) input.current?.blur()
  })
  const headingId = useId()
  const unitId = useId()
  const noteId = useId()
  const heading = useMessageText(message) || label
  const unitText = useMessageText(heading && unit ? messages[unit] : undefined)
  const noteText = useMessageText(note, READING_LIMITS)
  const screenReaderText = useMessageText(screenReaderMessage)
  const name = useMessageText(messages.accessibilityInputLabel, { label: screenReaderText || heading })
  // On Android, a field can only be named by a text on the screen (`fieldAccessibility`). So its screen reader gets the other
  // name as a hint.
  const hint = [isAndroid() && screenReaderText, unitText, noteText].filter(Boolean).join(', ')

  return (
    <>
      <View style={styles.block}>
        {!!heading && (
          <BiomarkerHeading text={heading} icon={icon} unit={unitText} textId={headingId} unitId={unitId} />
        )}
        <NumberInput
          {...fieldAccessibility({ name, labelId: heading ? headingId : undefined, isWrong })}
          {...enterBehavior()}
          aria-describedby={describedBy(!!unitText && unitId, !!noteText && noteId)}
          accessibilityHint={hint || undefined}
          placeholderTextColor={Theme.inputPlaceholderColor}
          selectionColor={Theme.primaryColor}
          returnKeyType="done"
          {...textInputProps}
          ref={input}
          selectTextOnFocus
          // A press selects the number only if it brings the focus. So a field that opens with one doesn't have it yet.
          autoFocus={autoFocus && !value}
          placeholder={placeholder}
          keyboardType={keyboardType}
          autoCapitalize={autoCapitalize}
          autoCorrect={false}
          allowFontScaling={false}
          testID={tID(testID)}
          value={value}
          onChangeText={typed => onChangeText(toNumberText(typed))}
          onFocus={event => {
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={() => setFocused(false)}
          style={[styles.field, isWrong && styles.wrong, isFocused && styles.focused, style]}
        />
      </View>
      {!!noteText && (
        <AppText nativeID={noteId} type="explanatory" alignment="center">
          {noteText}
        </AppText>
      )}
    </>
  )
}

export default BiomarkerInput
