import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { inMotion } from './motion'
import { Region } from './Region'
import type { ScreensProps } from './twins'

/** Lies above the native screens, since each of those hides all that it covers. */
const Floating = ({ children }: { children: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: inMotion(250), useNativeDriver: true }).start()
  }, [opacity])
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>
}

/** Native screens: transitions, the swipe back and the memory of covered screens are the system's. */
export const Screens = <T extends { key: string }>({
  items,
  arrival,
  isSeeThrough = () => false,
  canSwipeBack = () => false,
  onClosed,
  children,
}: ScreensProps<T>) => {
  const top = items.length - 1
  const placed = items.map((item, place) => ({ item, place }))
  const isFloating = ({ item, place }: { item: T; place: number }) => place > 0 && isSeeThrough(item)
  const lowestInSight = placed.findLastIndex(each => !isFloating(each))
  return (
    <>
      <Region isCovered={lowestInSight < top} style={StyleSheet.absoluteFill}>
        <ScreenStack style={StyleSheet.absoluteFill}>
          {placed
            .filter(each => !isFloating(each))
            .map(({ item, place }) => (
              <ScreenStackItem
                key={item.key}
                screenId={item.key}
                style={StyleSheet.absoluteFill}
                headerConfig={{ hidden: true }}
                // Never stackPresentation="modal": iOS can't take a lower native modal away while a higher one is open.
                stackAnimation={arrival === 'slide' ? 'default' : place ? 'slide_from_bottom' : 'fade'}
                replaceAnimation="push"
                gestureEnabled={canSwipeBack(item)}
                onDismissed={() => onClosed(item.key)}
              >
                {children(item, place)}
              </ScreenStackItem>
            ))}
        </ScreenStack>
      </Region>
      {placed.filter(isFloating).map(({ item, place }) => (
        <Floating key={item.key}>
          <Region isCovered={place < top} isHidden={place < lowestInSight} style={StyleSheet.absoluteFill}>
            {children(item, place)}
          </Region>
        </Floating>
      ))}
    </>
  )
}
