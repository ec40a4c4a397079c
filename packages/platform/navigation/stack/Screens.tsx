import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { afterSwipeBack } from '../model/goingBack'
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

  /** The system has closed the screen already. Here, only the state follows. */
  const onSwipedBack = (key: string) => {
    setSwipedKey(key)
    // The person may already have pressed a field of the screen below, which needs the keyboard.
    updateShellKeepingKeyboard(afterSwipeBack(shellState.get(), key))
  }
  return (
    <>
      <ScreenStack style={StyleSheet.absoluteFill}>
        {screens.map(({ key, animation, canSwipeBack = false, render }) => (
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
            // Only called after a swipe. Screens that the app itself closes are unmounted by then.
            onDismissed={() => onSwipedBack(key)}
          >
            {render({ isVisible: key === topKey })}
          </ScreenStackItem>
        ))}
      </ScreenStack>
      <TopScreenShield topKey={topKey} swipedKey={swipedKey} />
    </>
  )
}
