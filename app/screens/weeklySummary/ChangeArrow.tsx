import { AppText } from '@zelto/theme/AppText'
import { type StyleProp, type TextStyle, View } from 'react-native'

const ARROWS = { decrease: '▼', increase: '▲' }

interface Props {
  direction: keyof typeof ARROWS
  /** What screen readers say. Leave it out if a text beside the arrow says the same: then screen readers skip the arrow. */
  label?: string
  style?: StyleProp<TextStyle>
}

/** Shows in which direction a value has changed. */
export const ChangeArrow = ({ direction, label, style }: Props) => (
  <View {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}>
    <AppText style={style}>{ARROWS[direction]}</AppText>
  </View>
)
