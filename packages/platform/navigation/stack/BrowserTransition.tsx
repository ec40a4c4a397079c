import { type ReactNode, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { animationDuration } from '../../animationDuration'
import type { StackedScreen } from '../sharedTypes'

const ANIMATIONS: Record<StackedScreen['animation'], { from: Keyframe; ms: number }> = {
  push: { from: { transform: 'translateX(100%)' }, ms: 320 },
  rise: { from: { transform: 'translateY(100%)' }, ms: 320 },
  fromSide: { from: { transform: 'translateX(100%)', opacity: 0 }, ms: 150 },
  fade: { from: { opacity: 0 }, ms: 320 },
}

interface Props {
  animation: StackedScreen['animation']
  /** Starts the animation, with "out" backwards. Without a direction the screen stands still. */
  direction: 'in' | 'out' | undefined
  /** Called when the animation has ended, also if people have animations turned off. */
  onEnd: () => void
  children: ReactNode
}

/** Lets a screen come in or leave in a browser. On phones the system does it. */
export const BrowserTransition = ({ animation, direction, onEnd, children }: Props) => {
  const view = useRef<View>(null)
  const end = useEffectEvent(onEnd)
  useLayoutEffect(() => {
    if (!direction) return
    const { from, ms } = ANIMATIONS[animation]
    const duration = animationDuration(ms)
    if (!duration) return end()

    const element = view.current as unknown as HTMLElement
    // The empty keyframe stands for the normal position.
    const running = element.animate([from, {}], {
      duration,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
      direction: direction === 'in' ? 'normal' : 'reverse',
      fill: 'both',
    })
    running.onfinish = () => end()
    return () => running.cancel()
  }, [animation, direction])

  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  )
}
