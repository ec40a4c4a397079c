/*
 * Draws the bordered box around a button's content. Callers pass in colours from `buttonColors`,
 * and a new background or border colour fades in over the 200 ms of `COLOR_CHANGE`.
 */
import { type ReactNode } from 'react'
import { Box } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { type BoxLook } from '../../core/viewStyle'
import { type ButtonSize, COLOR_CHANGE, SIZES } from './sizes'

interface Props extends Pick<BoxLook, 'borderLeftRadius' | 'borderRightRadius' | 'boxShadow' | 'expand'> {
  backgroundColor: ColorToken
  borderColor: ColorToken
  /**
   * "buttonGroup" has the vertical padding of "medium", 1, but 1.5 instead of 2.5 at the sides.
   */
  size?: ButtonSize | 'buttonGroup'
  children?: ReactNode
}

/** The frame of a button, which changes its colours gradually. */
export const ButtonWrap = ({ backgroundColor, borderColor, size = 'medium', ...rest }: Props) => (
  <Box.Animated
    {...rest}
    animate={{ backgroundColor, borderColor }}
    transition={COLOR_CHANGE}
    borderWidth="thin"
    overflow="hidden"
    paddingHorizontal={SIZES[size].horizontal}
    paddingVertical={SIZES[size].vertical}
  />
)
