/*
 * Puts a radio button into an `OptionRow`; both read the same `isChecked`.
 */
import OptionRow, { type OptionRowProps } from './OptionRow'
import RadioButton from './RadioButton'

const RadioOption = (option: OptionRowProps) => (
  <OptionRow {...option} accessory={<RadioButton isChecked={option.isChecked} />} />
)

export default RadioOption
