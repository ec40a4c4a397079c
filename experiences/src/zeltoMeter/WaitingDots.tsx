import { animationDuration } from '@zelto/platform/animationDuration'
import { useInterval } from '@zelto/ui-kit/hooks/useInterval'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

const STEP_MS = 500
const DOT = '.'

const styles = StyleSheet.create({ hidden: { color: 'transparent' } })

/** Up to three dots at the end of a text. Those that aren't shown keep their place, so that the text doesn't move. */
export const WaitingDots = () => {
  const [count, setCount] = useState(0)
  const isStill = !animationDuration(STEP_MS)
  useInterval(() => setCount((count + 1) % 4), isStill ? null : STEP_MS)
  return (
    <Text aria-hidden>
      {[1, 2, 3].map(place => (
        <Text key={place} style={!isStill && place > count && styles.hidden}>
          {DOT}
        </Text>
      ))}
    </Text>
  )
}
