import { usePageStart } from '@zelto/forms/usePageStart'
import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'
import { Stage } from '../Stage'

/** The second press of a double press comes within this time. */
const DOUBLE_PRESS_MS = 500

/** Both waits have the same screen. */
const screenOf = (stage: Stage) => (stage === Stage.POLLING_TWO ? Stage.POLLING : stage)

/**
 * Each screen that takes the place of another is read from its beginning, and takes no second press that was meant for the
 * one before. The first screen leaves the host's page alone.
 */
export const Page = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  const screen = screenOf(stage)
  const [shown, setShown] = useState({ screen, visit: 0 })
  const { visit } = shown
  if (screen !== shown.screen) setShown({ screen, visit: shown.screen === Stage.LOADING ? 0 : visit + 1 })

  const [settled, settle] = useState(0)
  useEffect(() => {
    const timer = setTimeout(settle, DOUBLE_PRESS_MS, visit)
    return () => clearTimeout(timer)
  }, [visit])
  const { style, ...start } = usePageStart(visit)
  return (
    <View {...start} style={[style, settled !== visit && { pointerEvents: 'none' }]}>
      {children}
    </View>
  )
}
