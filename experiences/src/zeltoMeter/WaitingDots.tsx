import { animationDuration } from '@zelto/platform/animationDuration'
import { useInterval } from '@zelto/ui-kit/hooks/useInterval'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

const STEP_MS = 500
const DOT = '.'

const styles = StyleSheet.create({ hidden: { color: 'transparent' } })

/**
 * Dots that come and go at the end of a text, to say that something is going on. Hidden dots keep their place, so that the text
 * doesn't move.
 */
export const WaitingDots = () => {
  const [count, setCount] = useState(0)
  const isMotionReduced = !animationDuration(STEP_MS)
  useInterval(() => setCount((count + 1) % 4), isMotionReduced ? null : STEP_MS)
  return (
    <Text aria-hidden>
      {[1, 2, 3].map(position => (
        <Text key={position} style={!isMotionReduced && position > count && styles.hidden}>
          {DOT}
        </Text>
      ))}
    </Text>
  )
}
