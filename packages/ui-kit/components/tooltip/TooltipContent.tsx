/*
 * Draws a bubble around a title, a body or both, with an optional arrow on one side. The variant
 * picks a pair of colour tokens, and the arrow is placed absolutely against the box around the
 * bubble, so it takes no room in the layout.
 */
import { View } from 'react-native'
import { Box, Flex } from '../../core/layout'
import { colors } from '../../core/tokens'
import { type KitMessage } from '../../intl/kitMessage'
import { Shadow } from '../surface/Shadow'
import { BodyText } from '../text/Text'
import { type ArrowSide, arrowStyle, TOOLTIP_MAX_WIDTH } from './arrows'

/**
 * Names of colour tokens, not colours: the kit's components take them as they are, while the
 * arrow's plain style needs the value from `colors`.
 */
const COLORS = {
  light: { background: 'white', text: 'black' },
  dark: { background: 'black', text: 'white' },
} as const

interface TooltipContentProps {
  title?: KitMessage
  body?: KitMessage
  variant?: keyof typeof COLORS
  /** The side of the tooltip that has the arrow. It should face what the tooltip explains. */
  arrow?: ArrowSide | 'none'
}

/** The bubble of a tooltip. The caller decides where and when it appears. */
export const TooltipContent = ({ title, body, variant = 'light', arrow = 'none' }: TooltipContentProps) => {
  const { background, text } = COLORS[variant]
  // With neither text nothing is drawn, not even the arrow.
  if (!title && !body) return null
  return (
    <Flex align="flex-start">
      <Box position="relative" maxWidth={TOOLTIP_MAX_WIDTH}>
        <Shadow borderRadius="B">
          <Flex
            direction="column"
            backgroundColor={background}
            borderRadius="B"
            paddingHorizontal={1.5}
            paddingVertical={0.5}
          >
            {title && <BodyText size="small" weight="bold" color={text} text={title} />}
            {body && <BodyText size="small" color={text} text={body} />}
          </Flex>
        </Shadow>
        {arrow !== 'none' && <View style={arrowStyle(arrow, colors[background])} />}
      </Box>
    </Flex>
  )
}
