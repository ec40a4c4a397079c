import { animationDuration } from '@zelto/platform/animationDuration'
import { CaptionText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useInterval } from '@zelto/ui-kit/hooks/useInterval'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitMessage, kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useState } from 'react'

/** How long the arrow moves in one direction, in milliseconds. */
const DURATION = 800
/** How far the arrow moves up and down from its place. */
const TRANSLATE_Y = 3
const ROW_HEIGHT = 18
const ICON_SIZE = 12
const COLOR = 'gray500'

const SELECT_AN_OPTION = kitMessage('1IYdJK', 'Select an option to continue')

/** The vertical position of something that moves up and down. If the person has turned off animations, it stands still. */
export const useAnimatedPosition = () => {
  const [isUp, setIsUp] = useState(true)
  useInterval(() => setIsUp(!isUp), animationDuration(DURATION) || null)
  return isUp ? -TRANSLATE_Y : TRANSLATE_Y
}

/** A hint above the option buttons, with an arrow that points to them. */
export const PromptUserForResponse = ({ message = SELECT_AN_OPTION }: { message?: KitMessage }) => (
  <Flex minHeight={ROW_HEIGHT} align="center" gap={0.5}>
    <Box.Animated
      animate={{ y: useAnimatedPosition() }}
      transition={{ duration: DURATION }}
      testID="icon-container"
    >
      <Icon
        name="arrow-down"
        width={ICON_SIZE}
        height={ICON_SIZE}
        stroke={COLOR}
        accessibilityLabel="arrow pointing down"
      />
    </Box.Animated>
    <CaptionText color={COLOR} text={message} />
  </Flex>
)
