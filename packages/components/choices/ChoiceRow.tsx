import { keepColors } from '@zelto/theme/keepColors'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ReactNode, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { plainText } from '../text/plainText'
import { useMessageText } from '../text/useMessageText'
import { type ChoiceLook } from './ChoiceLook'
import { ChoiceTexts } from './ChoiceTexts'

/** The properties that `Checkbox` and `RadioInput` share. */
export interface ChoiceProps extends Pick<PressTargetProps, 'ref' | 'tabIndex' | 'accessibilityLabel'> {
  labelMessage?: ZeltoIntlMessage
  /** A smaller text below the label. */
  descriptionMessage?: ZeltoIntlMessage
  /** Draws the whole option as a tile with a border. */
  isButton?: boolean
  isChecked?: boolean
  onPress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

interface Props extends Omit<ChoiceProps, 'testID'> {
  role: 'checkbox' | 'radio'
  /** What screen readers call an option that has no label. */
  fallbackLabel: string
  look: ChoiceLook
  /** Shown in the box while the option is checked. */
  mark: ReactNode
  /** Shown between the box and the texts. */
  icon?: ReactNode
  /** The id of the error text, if the option has an error. */
  errorId?: string
  /** The id of the row's element. */
  rowId?: string
  /** The test ids of the element to press, the whole row, and the box. */
  testIDs?: { pressTarget?: string; row?: string; box?: string }
}

/** One option to check: a box, and its label and description beside it. `Checkbox` and `RadioInput` give it their looks. */
export const ChoiceRow = ({
  role,
  fallbackLabel,
  look,
  mark,
  icon,
  errorId,
  rowId,
  testIDs,
  labelMessage,
  descriptionMessage,
  isButton: isTile = false,
  isChecked = false,
  accessibilityLabel,
  onPress,
  ref,
  tabIndex,
  style,
}: Props) => {
  const descriptionId = useId()
  const label = useMessageText(labelMessage)
  const description = useMessageText(descriptionMessage)
  // A message with links is formatted as a list of elements. Without a message, `label` is an empty text.
  const hasLinks = typeof label !== 'string'

  const pressTargetProps = {
    ref,
    tabIndex,
    testID: testIDs?.pressTarget,
    onPress,
    accessibilityRole: role,
    accessibilityLabel: accessibilityLabel ?? (plainText(label) || fallbackLabel),
    accessibilityHint: plainText(description) || undefined,
    'aria-describedby': describedBy(!!description && descriptionId, errorId),
    'aria-checked': isChecked,
  }
  const rowProps = {
    nativeID: rowId,
    testID: testIDs?.row,
    style: [styles.row, (isTile || !description) && styles.centred, look.row, style],
  }
  const box = (
    <View testID={testIDs?.box} style={[styles.box, look.box, isChecked && keepColors]}>
      {isChecked && mark}
    </View>
  )
  const texts = (
    <ChoiceTexts
      label={label}
      description={description}
      descriptionId={descriptionId}
      isTile={isTile}
      labelStyle={look.label}
      onLabelPress={hasLinks ? onPress : undefined}
    />
  )

  // Screen readers don't find links inside a pressable element. So only the box is one, and the label has its own `onPress`.
  if (hasLinks)
    return (
      <View {...rowProps}>
        <PressTarget {...pressTargetProps} hitSlop={12}>
          {box}
        </PressTarget>
        {icon}
        {texts}
      </View>
    )
  return (
    <PressTarget {...pressTargetProps} style={styles.pressTarget}>
      <View {...rowProps}>
        {box}
        {icon}
        {texts}
      </View>
    </PressTarget>
  )
}

const styles = StyleSheet.create({
  pressTarget: { maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center' },
})
