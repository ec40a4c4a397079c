/*
 * Draws the platform's activity indicator in a color of the kit, either alone or centred in a box
 * as high as its parent.
 */
import { ActivityIndicator } from 'react-native'
import { Flex } from '../core/layout'
import { colors, type ColorToken } from '../core/tokens'

interface SpinnerProps {
  /**
   * `Pending` passes none, so its spinner always has the default "Loading".
   */
  accessibilityLabel?: string
  color?: ColorToken
  size?: 'small' | 'large'
}

export const Spinner = ({
  accessibilityLabel = 'Loading',
  color = 'gray500',
  size = 'large',
}: SpinnerProps) => (
  <ActivityIndicator accessibilityLabel={accessibilityLabel} color={colors[color]} size={size} />
)

/** The spinner of a pending button, in the middle of that button. */
export const Pending = ({
  size = 'small',
  textColor,
}: Pick<SpinnerProps, 'size'> & { textColor: ColorToken }) => (
  <Flex height="100%" align="center" justify="center">
    <Spinner size={size} color={textColor} />
  </Flex>
)
