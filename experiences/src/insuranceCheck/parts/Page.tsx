import { usePageStart } from '@zelto/forms/usePageStart'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { type Stage } from '../checkState'

/**
 * Contains the screen of the current stage. When one screen replaces another, the page scrolls to its start, and screen
 * readers begin to read there. The first screen leaves the website's page where it is.
 */
export const Page = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  /** `visit` counts the screens after the first one. */
  const [shown, setShown] = useState({ stage, visit: 0 })
  const { visit } = shown
  if (stage !== shown.stage) {
    // The spinner of `loading` doesn't count as a screen.
    const isFirstScreen = shown.stage === 'loading'
    setShown({ stage, visit: isFirstScreen ? 0 : visit + 1 })
  }

  return (
    <View key={visit} {...usePageStart(visit)}>
      {children}
      {/* The second press of a double press must not hit a button of the new screen. */}
      {visit > 0 && <DoublePressShield />}
    </View>
  )
}
