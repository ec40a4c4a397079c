import { usePageStart } from '@zelto/forms/usePageStart'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Stage } from '../Stage'

/** Both waits have the same screen. */
const screenOf = (stage: Stage) => (stage === Stage.POLLING_TWO ? Stage.POLLING : stage)

/** Each screen that takes the place of another is read from its beginning. The first one leaves the host's page alone. */
export const Page = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  const screen = screenOf(stage)
  const [shown, setShown] = useState({ screen, visit: 0 })
  if (screen !== shown.screen)
    setShown(({ screen: before, visit }) => ({ screen, visit: before === Stage.LOADING ? 0 : visit + 1 }))
  return <View {...usePageStart(shown.visit)}>{children}</View>
}
