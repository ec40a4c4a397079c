import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DOUBLE_PRESS_MS = 300

const styles = StyleSheet.create({
  // In a browser, a double press would otherwise select the text below.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
})

/**
 * Covers its parent for a moment after it is mounted. So if people press something twice, the second press doesn't hit what
 * the first one has brought. Give it another `key` each time that something new comes.
 */
export const DoublePressShield = ({ ms = DOUBLE_PRESS_MS }: { ms?: number }) => {
  const [isUp, setUp] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), ms)
    return () => clearTimeout(timer)
  }, [ms])
  return isUp && <View collapsable={false} style={styles.shield} />
}
