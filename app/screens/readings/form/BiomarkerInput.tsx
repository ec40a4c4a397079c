import { useMessageText } from '@zelto/components/text/useMessageText'
import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { biomarkerLooks } from '@zelto/experiences/biomarkers/biomarkerLooks'
import { enterBehavior } from '@zelto/platform/keyboard'
import { isAndroid } from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { plainDigits } from '@zelto/utils/numbers'
import { tID } from '@zelto/utils/testId'
import { type Ref, useId, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'

/** Keeps the points, also where only whole numbers are accepted: without its point 5.6 would become 56. */
const numberIn = (typed: string) =>
  plainDigits(typed)
    .replace(/[^\d.,]/g, '')
    .replaceAll(',', '.')

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Space[4] },
  heading: { alignItems: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: Space[3] },
  name: { ...FontWeight.semibold, fontSize: FontSize[7], color: Colors.calciumBlue900, flexShrink: 1 },
  unit: { fontSize: FontSize[5], color: Colors.carbonGray700 },
  field: {
    ...FontWeight.semibold,
    width: Sizes.BIOMARKER_INPUT_WIDTH,
    maxWidth: '100%',
    height: Sizes.BIOMARKER_INPUT_HEIGHT,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Theme.inputBorderColor,
    backgroundColor: Colors.white,
    color: Theme.inputTextColor,
    fontSize: FontSize[10],
    textAlign: 'center',
    // The border shows the focus. Browsers only hide their own outline if its style is set too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  wrong: { borderColor: Theme.inputErrorColor },
  focused: { borderColor: Colors.oxygenBlue500 },
})

interface Props extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText' | 'onFocus' | 'onBlur'> {
  value: string
  onChangeText: (text: string) => void
  /** What is measured. Its icon stands before the heading. */
  icon?: Biomarker
  message?: MessageDescriptor
  label?: string
  /** Its name for screen readers, if the heading doesn't say enough. */
  spokenMessage?: MessageDescriptor
  unit?: 'mg/dl' | 'lbs' | 'mmol/L' | 'mm Hg'
  /** Whether the phone's keyboard has a point. */
  acceptDecimals?: boolean
  /** Turns the frame to the colour of errors. */
  isWrong?: boolean
  ref?: Ref<TextInput>
  style?: StyleProp<TextStyle>
}

/** The large field for the number of a reading. */
const BiomarkerInput = ({
  value,
  onChangeText,
  icon,
  message,
  label,
  spokenMessage,
  unit,
  acceptDecimals = false,
  isWrong = false,
  placeholder = '---',
  // In phone browsers, the "numeric" keyboard has no point.
  keyboardType = acceptDecimals ? 'decimal-pad' : 'number-pad',
  autoCapitalize = 'none',
  testID,
  style,
  ...field
}: Props) => {
  const [isFocused, setFocused] = useState(false)
  const headingId = useId()
  const unitId = useId()
  const heading = useMessageText(message) || label
  const unitText = useMessageText(unit && messages[unit])
  const spoken = useMessageText(spokenMessage)
  const name = useMessageText(messages.accessibilityInputLabel, { label: spoken || heading })
  // On Android only a text on the screen can name a field. A name that isn't on the screen is a hint there.
  const hint = [isAndroid() && spoken, unitText].filter(Boolean).join(', ')
  const Icon = icon && biomarkerLooks[icon].LargeIcon
  return (
    <View style={styles.block}>
      {!!heading && (
        <View style={styles.heading}>
          <View style={styles.title}>
            {Icon && (
              <View>
                <Icon />
              </View>
            )}
            <AppText
              nativeID={headingId}
              accessibilityRole="header"
              testID={tID('biomarker-label')}
              style={styles.name}
            >
              {heading}
            </AppText>
          </View>
          {!!unitText && (
            <AppText nativeID={unitId} testID={tID('biomarker-unit')} style={styles.unit}>
              {unitText}
            </AppText>
          )}
        </View>
      )}
      <TextInput
        {...fieldAccessibility({ name, labelId: heading ? headingId : undefined, isWrong })}
        {...enterBehavior()}
        aria-describedby={unitText ? unitId : undefined}
        accessibilityHint={hint || undefined}
        placeholderTextColor={Theme.inputPlaceholderColor}
        selectionColor={Theme.primaryColor}
        returnKeyType="done"
        {...field}
        placeholder={placeholder}
        keyboardType={keyboardType}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        allowFontScaling={false}
        testID={tID(testID)}
        value={value}
        onChangeText={typed => onChangeText(numberIn(typed))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.field, isWrong && styles.wrong, isFocused && styles.focused, style]}
      />
    </View>
  )
}

export default BiomarkerInput
