import { animationDuration } from '@zelto/platform/animationDuration'
import { Animation } from '@zelto/theme/animation'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { moveTo } from '../../../components/layout/moveTo'
import { StructuredChatRow } from '../StructuredChatRow'

const { ANIM_DURATION_DEFAULT, ANIM_DURATION_SLOW } = Animation

interface Props {
  /** 'open' until the person chooses this quick reply or another one. A choice is final. */
  state: 'open' | 'chosen' | 'notChosen'
  onPress: () => void
  children: string
}

/**
 * One of the answers that the bot proposes. After a choice, those that weren't chosen fade out, but keep their place, so that the
 * chat doesn't jump. The chosen one fades out as well, and fades in again as a message of the person.
 */
export const QuickReply = ({ state, onPress, children }: Props) => {
  // The list may mount a row again long after the choice. Its result then shows at once, without an animation.
  const [initialState] = useState(state)
  const [opacity] = useState(() => new Animated.Value(state === 'notChosen' ? 0 : 1))
  const [looksSent, setLooksSent] = useState(state === 'chosen')
  const press = useSinglePress(onPress)

  useEffect(() => {
    if (state === initialState) return undefined
    if (state === 'notChosen') {
      const fadeOut = moveTo(opacity, 0, ANIM_DURATION_DEFAULT)
      fadeOut.start()
      return () => fadeOut.stop()
    }

    const waitAndFadeOut = Animated.sequence([
      Animated.delay(animationDuration(ANIM_DURATION_DEFAULT)),
      moveTo(opacity, 0, ANIM_DURATION_SLOW),
    ])
    const fadeIn = moveTo(opacity, 1, ANIM_DURATION_DEFAULT)
    waitAndFadeOut.start(({ finished }) => {
      if (!finished) return
      setLooksSent(true)
      fadeIn.start()
    })
    return () => {
      waitAndFadeOut.stop()
      fadeIn.stop()
    }
  }, [state, initialState, opacity])

  const isOpen = state === 'open'
  return (
    <Animated.View aria-hidden={state === 'notChosen'} style={{ opacity }}>
      <PressTarget
        aria-pressed={isOpen ? undefined : state === 'chosen'}
        disabled={!isOpen}
        pressedOpacity={0.5}
        onPress={press}
      >
        <StructuredChatRow messageSource="User" intent={looksSent ? undefined : 'StructuredChatResponse'}>
          {children}
        </StructuredChatRow>
      </PressTarget>
    </Animated.View>
  )
}
