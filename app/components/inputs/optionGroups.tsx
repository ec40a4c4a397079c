import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { tID } from '@zelto/utils/testId'
import { memo, type ReactNode, type Ref, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import FormLabel from '../text/FormLabel'
import CheckboxRow from './CheckboxRow'
import RadioOption from './RadioOption'

const styles = StyleSheet.create({
  boxes: { gap: Space[3] },
  box: {
    borderWidth: 2,
    borderColor: Theme.borderLight,
    borderRadius: Sizes.FORM_ELEMENT_RADIUS,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Theme.primaryColor },
  boxedRow: { paddingHorizontal: Space[4] },
  checkboxRow: { paddingVertical: Space[4] },
  // Like that of a radio.
  checkboxLabel: { ...FontWeight.semibold, marginLeft: 0 },
})

interface Option<Value> {
  value: Value
  label?: string
  /** Wins over `label`. */
  labelMessage?: MessageDescriptor
  description?: string
  /** Wins over `description`. */
  descriptionMessage?: MessageDescriptor
}

interface GroupProps<Value> {
  /** Without a label the caller names the group. */
  label?: string
  /** Wins over `label`. */
  message?: MessageDescriptor
  options: readonly Option<Value>[]
  /** Gets the value that was pressed. */
  onSelect: (value: Value) => void
  /** Each option has a frame of its own. Otherwise there are lines between them. */
  boxedOptions?: boolean
  /** Screen readers announce the label when the group appears, or when the label changes. */
  isAnnounced?: boolean
  ref?: Ref<View>
}

const OptionGroup = <Value extends string | boolean>({
  label,
  message,
  options,
  boxedOptions = false,
  isAnnounced = false,
  isSelected,
  renderOption,
  ref,
}: Omit<GroupProps<Value>, 'onSelect'> & {
  isSelected: (value: Value) => boolean
  renderOption: (option: Option<Value>, style: StyleProp<ViewStyle>) => ReactNode
}) => {
  const labelId = useId()
  const labelText = useMessageText(message) || label
  const announced = useAnnounced(isAnnounced ? labelText : undefined)
  const items = options.map(option => (
    <View
      key={String(option.value)}
      style={boxedOptions && [styles.box, isSelected(option.value) && styles.selected]}
    >
      {renderOption(option, boxedOptions && styles.boxedRow)}
    </View>
  ))
  return (
    <View ref={ref} {...(labelText && { role: 'group', 'aria-labelledby': labelId })}>
      {!!labelText && (
        <FormLabel {...(isAnnounced && announced)} nativeID={labelId}>
          {labelText}
        </FormLabel>
      )}
      {boxedOptions ? (
        <View style={styles.boxes}>{items}</View>
      ) : (
        <SeparatedList showLast={false}>{items}</SeparatedList>
      )}
    </View>
  )
}

const Radios = <Value extends string | boolean>({
  optionSelected,
  onSelect,
  ...group
}: GroupProps<Value> & { optionSelected?: Value }) => (
  <OptionGroup
    {...group}
    isSelected={value => value === optionSelected}
    renderOption={({ value, ...texts }, style) => (
      <NamedRadioOption
        {...texts}
        isChecked={value === optionSelected}
        onSelect={() => onSelect(value)}
        style={style}
      />
    )}
  />
)

/** One choice. Its test ids are in the language of its labels. A key in another field of the form doesn't draw it again. */
export const RadioGroup = memo(Radios) as typeof Radios

const NamedRadioOption = (option: Parameters<typeof RadioOption>[0]) => {
  const name = useMessageText(option.labelMessage) || option.label || ''
  return <RadioOption {...option} testID={tID(`${name.toLowerCase()}-radio`)} />
}

/** Several choices. The form adds the value that was pressed, or removes it. */
export const CheckboxGroup = <Value extends string | boolean>({
  optionsSelected,
  onSelect,
  ...group
}: GroupProps<Value> & { optionsSelected: readonly Value[] }) => (
  <OptionGroup
    {...group}
    isSelected={value => optionsSelected.includes(value)}
    renderOption={({ value, label, labelMessage }, style) => (
      <CheckboxRow
        label={label}
        message={labelMessage}
        isChecked={optionsSelected.includes(value)}
        onSelect={() => onSelect(value)}
        style={[styles.checkboxRow, style]}
        labelProps={{ style: styles.checkboxLabel }}
      />
    )}
  />
)
