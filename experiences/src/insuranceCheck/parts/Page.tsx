import { usePageStart } from '@zelto/forms/usePageStart'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { type Stage } from '../checkState'

/**
 * Each screen that takes the place of another is read from its beginning, and takes no second press that was meant for the
 * one before. The first screen leaves the host's page alone.
 */
export const Page = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  const [shown, setShown] = useState({ stage, visit: 0 })
  const { visit } = shown
  // `usePageStart` does nothing for visit 0: what follows the spinner is the first screen.
  if (stage !== shown.stage) setShown({ stage, visit: shown.stage === 'loading' ? 0 : visit + 1 })

  return (
    <View {...usePageStart(visit)}>
      {children}
      {visit > 0 && <DoublePressShield key={visit} />}
    </View>
  )
}
