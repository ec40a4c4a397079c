import { usePageStart } from '@zelto/forms/usePageStart'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Stage } from '../Stage'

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

  return (
    <View {...usePageStart(visit)}>
      {children}
      {visit > 0 && <DoublePressShield key={visit} />}
    </View>
  )
}
