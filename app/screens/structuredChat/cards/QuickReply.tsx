import { animationDuration } from '@zelto/platform/animationDuration'
import { Animation } from '@zelto/theme/animation'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { moveTo } from '../../../components/layout/moveTo'
import { StructuredChatRow } from '../StructuredChatRow'

const { ANIM_DURATION_DEFAULT, ANIM_DURATION_SLOW } = Animation

interface Props {
  /** Undefined until a reply of the row is chosen. */
  isSelected?: boolean
  disabled: boolean
  onPress: () => void
  children?: string
}

/** A proposed answer. Once chosen it becomes what the person has said, and the other ones disappear. */
export const QuickReply = ({ isSelected, disabled, onPress, children }: Props) => {
  const [opacity] = useState(() => new Animated.Value(isSelected === false ? 0 : 1))
  const [isSent, setSent] = useState(isSelected === true)
  useEffect(() => {
    if (isSelected === undefined || isSent) return undefined
    const leave = isSelected
      ? Animated.sequence([
          Animated.delay(animationDuration(ANIM_DURATION_DEFAULT)),
          moveTo(opacity, 0, ANIM_DURATION_SLOW),
        ])
      : moveTo(opacity, 0, ANIM_DURATION_DEFAULT)
    leave.start(({ finished }) => setSent(finished && isSelected))
    return () => leave.stop()
  }, [isSelected, isSent, opacity])
  useEffect(() => {
    if (isSent) moveTo(opacity, 1, ANIM_DURATION_DEFAULT).start()
  }, [isSent, opacity])
  return (
    <Animated.View aria-hidden={isSelected === false} style={{ opacity }}>
      <PressTarget disabled={disabled} aria-pressed={isSelected} pressedOpacity={0.5} onPress={onPress}>
        <StructuredChatRow messageSource="User" intent={isSent ? undefined : 'StructuredChatResponse'}>
          {children}
        </StructuredChatRow>
      </PressTarget>
    </Animated.View>
  )
}
