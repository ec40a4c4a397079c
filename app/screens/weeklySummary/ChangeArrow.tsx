import { AppText } from '@zelto/theme/AppText'
import { type StyleProp, type TextStyle, View } from 'react-native'

const ARROWS = { decrease: '▼', increase: '▲' }

interface Props {
  direction: keyof typeof ARROWS
  /** What screen readers say. Without it they leave the arrow out, because a text tells the same. */
  label?: string
  style?: StyleProp<TextStyle>
}

export const ChangeArrow = ({ direction, label, style }: Props) => (
  <View {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}>
    <AppText style={style}>{ARROWS[direction]}</AppText>
  </View>
)
