/*
 * Draws the platform's spinner over the centre of its parent, in one of two sizes and colours,
 * with a translated label that the caller can override.
 */
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native'
import { Palette } from './palette'
import { Sizes } from './sizes'

/**
 * The percentages put the top left corner at the parent's centre, and the margins pull it back by
 * half the size: 20 wide in a parent of 100, it spans 40 to 60.
 */
const centered = (size: number) =>
  ({ position: 'absolute', left: '50%', top: '50%', marginLeft: -size / 2, marginTop: -size / 2 }) as const

const styles = StyleSheet.create({
  small: centered(Sizes.ACTIVITY_INDICATOR_SM_SIZE_FIXED),
  large: centered(Sizes.ACTIVITY_INDICATOR_LG_SIZE_FIXED),
})

const colors = { dark: Palette.carbonLight, light: Palette.white }

interface Props extends ActivityIndicatorProps {
  size?: keyof typeof styles
  color?: keyof typeof colors
}

/** A spinner in the middle of its parent. */
export const CenteredActivityIndicator = ({ size = 'small', color = 'dark', style, ...rest }: Props) => (
  <ActivityIndicator
    testID="activity-indicator"
    aria-label={intlFormatMessage(messages.loading)}
    {...rest}
    size={size}
    color={colors[color]}
    style={[styles[size], style]}
  />
)
