import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DOUBLE_PRESS_MS = 300

// A browser would select the texts of the new screen.
const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, userSelect: 'none' } })

/** Catches the second press of a double one, which was meant for what was on top before. */
export const DoublePressShield = ({ ms = DOUBLE_PRESS_MS }: { ms?: number }) => {
  const [isUp, setUp] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), ms)
    return () => clearTimeout(timer)
  }, [ms])
  return isUp && <View collapsable={false} style={styles.shield} />
}
