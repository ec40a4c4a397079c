import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { animationDuration } from '../animationDuration'
import { DoublePressShield } from './DoublePressShield'
import { Region } from './Region'
import type { ScreensProps } from './sharedTypes'

/** Shows a transparent screen above the native ones, because a native screen hides everything below it. */
const Floating = ({ children }: { children: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: animationDuration(250), useNativeDriver: true }).start()
  }, [opacity])
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>
}

/** Uses native screens, so the system handles transitions, swiping back, and the memory of covered screens. */
export const Screens = <T extends { key: string }>({
  items,
  animation,
  isTransparent = () => false,
  isFromSide = () => false,
  canSwipeBack = () => false,
  staysUpright = () => false,
  onClosed,
  children,
}: ScreensProps<T>) => {
  const animationOf = (item: T, index: number) => {
    if (isFromSide(item)) return 'slide_from_right'
    if (animation === 'slide') return 'default'
    return index ? 'slide_from_bottom' : 'fade'
  }
  const top = items.length - 1
  const indexed = items.map((item, index) => ({ item, index }))
  const isFloating = ({ item, index }: { item: T; index: number }) => index > 0 && isTransparent(item)
  const lowestVisible = indexed.findLastIndex(each => !isFloating(each))
  const topKey = items[top]?.key
  const [shown, setShown] = useState<{ topKey?: string; before?: string }>({ topKey })
  if (shown.topKey !== topKey) setShown({ topKey, before: shown.topKey })
  const [swipedKey, setSwipedKey] = useState('')
  return (
    <>
      <Region isCovered={lowestVisible < top} style={StyleSheet.absoluteFill}>
        <ScreenStack style={StyleSheet.absoluteFill}>
          {indexed
            .filter(each => !isFloating(each))
            .map(({ item, index }) => (
              <ScreenStackItem
                key={item.key}
                screenId={item.key}
                style={StyleSheet.absoluteFill}
                headerConfig={{ hidden: true }}
                // Never stackPresentation="modal": iOS can't close a native modal while another one is open above it.
                stackAnimation={animationOf(item, index)}
                replaceAnimation="push"
                gestureEnabled={canSwipeBack(item)}
                // From iOS 26 on, a swipe anywhere on the screen would else close it, and not only one from the edge.
                fullScreenSwipeEnabled={false}
                screenOrientation={staysUpright(item) ? 'portrait_up' : undefined}
                // Only after a swipe: what the app itself has closed hears nothing any more.
                onDismissed={() => {
                  setSwipedKey(item.key)
                  onClosed(item.key)
                }}
              >
                {children(item, index)}
              </ScreenStackItem>
            ))}
        </ScreenStack>
      </Region>
      {indexed.filter(isFloating).map(({ item, index }) => (
        <Floating key={item.key}>
          <Region isCovered={index < top} isHidden={index < lowestVisible} style={StyleSheet.absoluteFill}>
            {children(item, index)}
          </Region>
        </Floating>
      ))}
      {/* A swipe has ended when the page below stands there, so the next press is meant for that. */}
      {shown.before !== swipedKey && <DoublePressShield key={topKey} />}
    </>
  )
}
