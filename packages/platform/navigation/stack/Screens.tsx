import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { withoutScreen } from '../model/goingBack'
import type { ScreensProps } from '../sharedTypes'
import { shellState, updateShellKeepingKeyboard } from '../shellState'
import { TopScreenShield } from './TopScreenShield'

const ANIMATIONS = {
  push: 'default',
  rise: 'slide_from_bottom',
  fromSide: 'slide_from_right',
  fade: 'fade',
} as const

/**
 * Shows the top one of several screens. On phones the system animates them, frees the memory of covered ones, and lets people
 * swipe back.
 */
export const Screens = ({ screens }: ScreensProps) => {
  const topKey = screens.at(-1)?.key
  const [swipedKey, setSwipedKey] = useState('')

  /** By then the system has closed the screen already. */
  const onSwipedBack = (key: string) => {
    setSwipedKey(key)
    // The keyboard may belong to a field of the screen below, which the person has pressed meanwhile.
    updateShellKeepingKeyboard(withoutScreen(shellState.get(), key))
  }
  return (
    <>
      <ScreenStack style={StyleSheet.absoluteFill}>
        {screens.map(({ key, animation, canSwipeBack = false, staysUpright, render }) => (
          <ScreenStackItem
            key={key}
            screenId={key}
            style={StyleSheet.absoluteFill}
            headerConfig={{ hidden: true }}
            // Never stackPresentation="modal": iOS can't close a native modal while another one is open above it.
            stackAnimation={ANIMATIONS[animation]}
            replaceAnimation="push"
            gestureEnabled={canSwipeBack}
            // From iOS 26 on, a swipe anywhere on the screen would otherwise close it, not only one from the edge.
            fullScreenSwipeEnabled={false}
            screenOrientation={staysUpright ? 'portrait_up' : undefined}
            // Only after a swipe. A screen that the app itself closes is unmounted before this could be called.
            onDismissed={() => onSwipedBack(key)}
          >
            {render(key === topKey)}
          </ScreenStackItem>
        ))}
      </ScreenStack>
      <TopScreenShield topKey={topKey} swipedKey={swipedKey} />
    </>
  )
}
