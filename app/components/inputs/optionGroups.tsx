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
  // The labels of checkboxes look like those of radio buttons.
  checkboxLabel: { ...FontWeight.semibold, marginLeft: 0 },
})

interface Option<Value> {
  value: Value
  /** The label of this option. */
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
}

interface OptionWithDescription<Value> extends Option<Value> {
  /** A text below the label. */
  description?: string
  /** Shown instead of `description`. */
  descriptionMessage?: MessageDescriptor
}

interface GroupProps<Value> {
  /** The label of the whole group: shown above the options, and read by screen readers as the name of the group. */
  label?: string
  /** The same as a message, which is shown instead of `label`. */
  message?: MessageDescriptor
  /** Called with the value of the pressed option. The group has no state, so the caller has to pass the new selection back. */
  onSelect: (value: Value) => void
  /** Draws a border around each option. By default, there are only lines between the options. */
  boxedOptions?: boolean
  /** Screen readers announce the label when the group appears, or when the label changes. */
  isAnnounced?: boolean
  ref?: Ref<View>
}

/** What both kinds of groups share: the label, and the options below each other. */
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
  options: readonly OptionWithDescription<Value>[]
  isSelected: (value: Value) => boolean
  renderOption: (option: OptionWithDescription<Value>, style: StyleProp<ViewStyle>) => ReactNode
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

/** The test id contains the label as it is on the screen: tests that look for "yes-radio" need another id if "Yes" is changed. */
const RadioOptionWithTestId = (option: Parameters<typeof RadioOption>[0]) => {
  const name = useMessageText(option.labelMessage) || option.label || ''
  return <RadioOption {...option} testID={tID(`${name.toLowerCase()}-radio`)} />
}

const Radios = <Value extends string | boolean>({
  optionSelected,
  onSelect,
  ...group
}: GroupProps<Value> & { options: readonly OptionWithDescription<Value>[]; optionSelected?: Value }) => (
  <OptionGroup
    {...group}
    isSelected={value => value === optionSelected}
    renderOption={({ value, ...texts }, style) => (
      <RadioOptionWithTestId
        {...texts}
        isChecked={value === optionSelected}
        onSelect={() => onSelect(value)}
        style={style}
      />
    )}
  />
)

/**
 * Radio buttons, of which a person selects one. Memoized, so that typing into another field of the form doesn't render them again;
 * this only works if the caller passes the same `options` and `onSelect` each time.
 */
export const RadioGroup = memo(Radios) as typeof Radios

/** Checkboxes, of which a person selects any number. `onSelect` also gets the value of an option that is to be deselected. */
export const CheckboxGroup = <Value extends string | boolean>({
  optionsSelected,
  onSelect,
  ...group
}: GroupProps<Value> & { options: readonly Option<Value>[]; optionsSelected: readonly Value[] }) => (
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
