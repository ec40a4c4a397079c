import { animationDuration } from '@zelto/platform/animationDuration'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useInterval } from '@zelto/ui-kit/hooks/useInterval'
import { useState } from 'react'

/** How long each dot is highlighted, in milliseconds. */
const DURATION = 200
/** The opacity of a dot, and of the highlighted one. */
const START_VALUE = 0.4
const END_VALUE = 1
const PLACEHOLDER_HEIGHT = 40
const DOT_SIZE = 12
const DOTS = [0, 1, 2]

/** The index of the highlighted dot. If the person has turned off animations, it is always the first. */
export const useAnimatedDots = () => {
  const [highlighted, setHighlighted] = useState(0)
  useInterval(() => setHighlighted((highlighted + 1) % DOTS.length), animationDuration(DURATION) || null)
  return highlighted
}

/** Three dots that are highlighted in turn, while somebody is typing. */
export const IncomingChatPlaceholder = () => {
  const highlighted = useAnimatedDots()
  return (
    <Flex height={PLACEHOLDER_HEIGHT} align="center" gap={1} testID="placeholder">
      {DOTS.map(dot => (
        <Box.Animated
          key={dot}
          animate={{ opacity: dot === highlighted ? END_VALUE : START_VALUE }}
          transition={{ duration: DURATION }}
          width={DOT_SIZE}
          height={DOT_SIZE}
          borderRadius="D"
          backgroundColor="gray700"
          testID="dot"
        />
      ))}
    </Flex>
  )
}
