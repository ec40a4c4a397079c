import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { ScreenStack, ScreenStackItem } from 'react-native-screens'
import { inMotion } from './motion'
import { Region } from './Region'
import type { ScreensProps } from './twins'

/** Lies in the screen below, since a native screen hides all that it covers. */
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
  const native: { item: T; place: number; above: { item: T; place: number }[] }[] = []
  for (const [place, item] of items.entries()) {
    const below = native.at(-1)
    if (below && isSeeThrough(item)) below.above.push({ item, place })
    else native.push({ item, place, above: [] })
  }
  return (
    <ScreenStack style={StyleSheet.absoluteFill}>
      {native.map(({ item, place, above }) => (
        <ScreenStackItem
          key={item.key}
          screenId={item.key}
          style={StyleSheet.absoluteFill}
          headerConfig={{ hidden: true }}
          // Never stackPresentation="modal": iOS can't take a lower native modal away while a higher one is open.
          stackAnimation={arrival === 'slide' ? 'default' : place ? 'slide_from_bottom' : 'fade'}
          gestureEnabled={canSwipeBack(item)}
          onDismissed={() => onClosed(item.key)}
        >
          <View style={StyleSheet.absoluteFill}>
            <Region isCovered={above.length > 0} style={StyleSheet.absoluteFill}>
              {children(item, place)}
            </Region>
            {above.map((floating, i) => (
              <Floating key={floating.item.key}>
                <Region isCovered={i < above.length - 1} style={StyleSheet.absoluteFill}>
                  {children(floating.item, floating.place)}
                </Region>
              </Floating>
            ))}
          </View>
        </ScreenStackItem>
      ))}
    </ScreenStack>
  )
}
