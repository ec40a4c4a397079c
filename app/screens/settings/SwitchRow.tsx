import { Colors } from '@zelto/theme/colors'
import { Theme } from '@zelto/theme/theme'
import { Switch } from 'react-native'
import MenuTableRow from '../menu/MenuTableRow'

const COLORS = {
  trackColor: { true: Theme.primaryColor, false: Colors.carbonGray500 },
  // For browsers only, where the thumb would be green.
  activeThumbColor: Colors.white,
}

interface Props {
  label: string
  isOn: boolean
  onChange: (isOn: boolean) => void
}

/** A row with the name of a setting and its switch. */
export const SwitchRow = ({ label, isOn, onChange }: Props) => (
  <MenuTableRow
    label={label}
    accessory={<Switch accessibilityLabel={label} value={isOn} onValueChange={onChange} {...COLORS} />}
  />
)
