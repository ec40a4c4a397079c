import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DOUBLE_PRESS_MS = 300

const styles = StyleSheet.create({
  // In a browser, a double press would otherwise select the text below.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
})

/** In a browser, a click would otherwise move the focus, and react-native-web would no longer count it as a press. */
const KEEPS_FOCUS = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

interface Props {
  ms?: number
  /** Each press on the shield begins its time anew, until it has been there for so long. By default none does. */
  maxMs?: number
}

/**
 * Covers its parent for a moment after it is mounted. So if people press something twice, the second press doesn't hit what
 * the first one has brought. Give it another `key` each time that something new comes.
 */
export const DoublePressShield = ({ ms = DOUBLE_PRESS_MS, maxMs = ms }: Props) => {
  const [isUp, setUp] = useState(true)
  const [presses, setPresses] = useState(0)
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), ms)
    return () => clearTimeout(timer)
  }, [ms, presses])
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), maxMs)
    return () => clearTimeout(timer)
  }, [maxMs])
  return (
    isUp && (
      <View
        {...KEEPS_FOCUS}
        collapsable={false}
        style={styles.shield}
        onStartShouldSetResponder={() => maxMs > ms}
        // Scrolling is no press: what scrolls takes the touch over, so that it isn't released here.
        onResponderRelease={() => setPresses(count => count + 1)}
      />
    )
  )
}
