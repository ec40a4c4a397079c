import { Colors } from '@zelto/theme/colors'
import { Theme } from '@zelto/theme/theme'
import { Switch } from 'react-native'
import MenuTableRow from '../menu/MenuTableRow'

const COLORS = {
  trackColor: { true: Theme.primaryColor, false: Colors.carbonGray500 },
  // Only browsers know it. Theirs would be green.
  activeThumbColor: Colors.white,
}

interface Props {
  label: string
  isOn: boolean
  onChange: (isOn: boolean) => void
}

/** What can be switched on and off, with its switch at the right end. */
export const SwitchRow = ({ label, isOn, onChange }: Props) => (
  <MenuTableRow
    label={label}
    accessory={<Switch accessibilityLabel={label} value={isOn} onValueChange={onChange} {...COLORS} />}
  />
)
