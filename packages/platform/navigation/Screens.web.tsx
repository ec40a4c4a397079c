import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { animationDuration } from '../animationDuration'
import { DoublePressShield } from './DoublePressShield'
import { Region } from './Region'
import type { ScreensProps } from './sharedTypes'

const KINDS = {
  slide: { from: { transform: 'translateX(100%)' }, ms: 320 },
  rise: { from: { transform: 'translateY(100%)' }, ms: 320 },
  fade: { from: { opacity: 0 }, ms: 320 },
  /** Of modals that come from the side. */
  enter: { from: { transform: 'translateX(100%)', opacity: 0 }, ms: 150 },
}
type Kind = keyof typeof KINDS

/** Plays the transition when a screen is added, and plays it backwards when the screen is removed. */
const AnimatedScreen = ({
  kind,
  direction,
  onEnd,
  children,
}: {
  kind: Kind
  direction: 'in' | 'out' | undefined
  onEnd: () => void
  children: ReactNode
}) => {
  const view = useRef<View>(null)
  const end = useRef(onEnd)
  useLayoutEffect(() => {
    end.current = onEnd
  })
  useLayoutEffect(() => {
    if (!direction) return
    const { from, ms } = KINDS[kind]
    const duration = animationDuration(ms)
    if (!duration) {
      end.current()
      return
    }
    const element = view.current as unknown as HTMLElement
    const animation = element.animate([from, {}], {
      duration,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
      direction: direction === 'in' ? 'normal' : 'reverse',
      fill: 'both',
    })
    animation.onfinish = () => end.current()
    return () => animation.cancel()
  }, [kind, direction])
  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  )
}

interface Transition<T> {
  /** The screen that was on top before. It stays visible until the transition ends, even if it was removed. */
  previous: T
  direction: 'in' | 'out'
}

/** Covered screens keep their state, but are hidden, also from the keyboard and screen readers. */
export const Screens = <T extends { key: string }>({
  items,
  animation,
  isTransparent = () => false,
  isFromSide = () => false,
  children,
}: ScreensProps<T>) => {
  const [state, setState] = useState<{ items: T[]; transition?: Transition<T> }>({ items })
  let { transition } = state
  if (state.items !== items) {
    const previous = state.items.at(-1)
    const top = items.at(-1)
    if (previous && top && previous.key !== top.key)
      transition = { previous, direction: state.items.some(({ key }) => key === top.key) ? 'out' : 'in' }
    setState({ items, transition })
  }
  const endTransition = () => setState(latest => ({ items: latest.items }))

  const top = items.length - 1
  const lowestVisible = items.findLastIndex((item, index) => index === 0 || !isTransparent(item))
  const rendered = items.map((item, index) => ({ item, index }))
  const isRemoved = transition && !items.some(({ key }) => key === transition?.previous.key)
  // A removed screen stays above the others until its transition ends. A replaced one is unmounted at once, so that its
  // cleanup doesn't run after the new screen has started.
  if (transition?.direction === 'out' && isRemoved) rendered.push({ item: transition.previous, index: -1 })

  const screens = rendered.map(({ item, index }) => {
    const isAnimated =
      index < 0 ? transition?.direction === 'out' : index === top && transition?.direction === 'in'
    const usual = animation === 'slide' ? 'slide' : index === 0 ? 'fade' : 'rise'
    return (
      <AnimatedScreen
        key={item.key}
        kind={isFromSide(item) ? 'enter' : usual}
        direction={isAnimated ? transition?.direction : undefined}
        onEnd={endTransition}
      >
        <Region
          style={StyleSheet.absoluteFill}
          isCovered={index !== top}
          isHidden={index < lowestVisible && item.key !== transition?.previous.key}
        >
          {children(item, index)}
        </Region>
      </AnimatedScreen>
    )
  })
  return (
    <>
      {screens}
      <DoublePressShield key={items.at(-1)?.key} />
    </>
  )
}
