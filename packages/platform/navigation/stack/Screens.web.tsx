import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { DoublePressShield } from '../DoublePressShield'
import { Region } from '../Region'
import type { ScreensProps, StackedScreen } from '../sharedTypes'
import { BrowserTransition } from './BrowserTransition'

/** A new screen comes in, or a closed one goes out. Until that has ended, the screen that was on top before stays visible. */
interface Transition {
  direction: 'in' | 'out'
  previousTop: StackedScreen
}

const transitionBetween = (before: StackedScreen[], after: StackedScreen[]): Transition | undefined => {
  const previousTop = before.at(-1)
  const top = after.at(-1)
  if (!previousTop || !top || previousTop.key === top.key) return undefined
  const wasAlreadyOpen = before.some(({ key }) => key === top.key)
  return { direction: wasAlreadyOpen ? 'out' : 'in', previousTop }
}

/** Shows the top one of several screens. In a browser, covered ones stay in the page, but are hidden. */
export const Screens = ({ screens }: ScreensProps) => {
  const [state, setState] = useState<{ screens: StackedScreen[]; transition?: Transition }>({ screens })
  // A new list begins a transition if another screen is on top now. If not, a running transition goes on.
  if (state.screens !== screens)
    setState({ screens, transition: transitionBetween(state.screens, screens) ?? state.transition })
  const endTransition = () => setState(latest => ({ screens: latest.screens }))

  const { transition } = state
  const top = screens.at(-1)
  // A closed screen is no longer among `screens`, but still rendered above them while it goes out.
  const closedScreen = transition?.direction === 'out' ? transition.previousTop : undefined
  const movingScreen = closedScreen ?? top
  return (
    <>
      {[...screens, ...(closedScreen ? [closedScreen] : [])].map(screen => (
        <BrowserTransition
          key={screen.key}
          animation={screen.animation}
          direction={screen === movingScreen ? transition?.direction : undefined}
          onEnd={endTransition}
        >
          <Region
            style={StyleSheet.absoluteFill}
            isCovered={screen !== top}
            // During a transition, the screen that was on top before can still be seen.
            isHidden={screen !== top && screen.key !== transition?.previousTop.key}
          >
            {screen.render({ isVisible: screen === top })}
          </Region>
        </BrowserTransition>
      ))}
      <DoublePressShield key={top?.key} />
    </>
  )
}
