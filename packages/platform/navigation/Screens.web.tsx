import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { inMotion } from './motion'
import { Region } from './Region'
import type { ScreensProps } from './twins'

const FROM = {
  slide: { transform: 'translateX(100%)' },
  rise: { transform: 'translateY(100%)' },
  fade: { opacity: 0 },
}
type Kind = keyof typeof FROM

/** Plays the arrival when it mounts, and the same backwards once it is leaving. */
const Moving = ({
  kind,
  way,
  onEnd,
  children,
}: {
  kind: Kind
  way: 'in' | 'out' | undefined
  onEnd: () => void
  children: ReactNode
}) => {
  const view = useRef<View>(null)
  const end = useRef(onEnd)
  useLayoutEffect(() => {
    end.current = onEnd
  })
  useLayoutEffect(() => {
    if (!way) return
    const duration = inMotion(320)
    if (!duration) {
      end.current()
      return
    }
    const element = view.current as unknown as HTMLElement
    const motion = element.animate([FROM[kind], {}], {
      duration,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
      direction: way === 'in' ? 'normal' : 'reverse',
      fill: 'both',
    })
    motion.onfinish = () => end.current()
    return () => motion.cancel()
  }, [kind, way])
  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  )
}

interface Move<T> {
  /** What was on top before. It stays in sight until the motion has ended, though it may be gone by then. */
  before: T
  way: 'in' | 'out'
}

/** Covered screens keep their state, out of sight and out of reach for keys and screen readers. */
export const Screens = <T extends { key: string }>({
  items,
  arrival,
  isSeeThrough = () => false,
  children,
}: ScreensProps<T>) => {
  const [now, setNow] = useState<{ items: T[]; move?: Move<T> }>({ items })
  let { move } = now
  if (now.items !== items) {
    const before = now.items.at(-1)
    const top = items.at(-1)
    if (before && top && before.key !== top.key)
      move = { before, way: now.items.some(({ key }) => key === top.key) ? 'out' : 'in' }
    setNow({ items, move })
  }
  const endMove = () => setNow(latest => ({ items: latest.items }))

  const top = items.length - 1
  const lowestInSight = items.findLastIndex((item, place) => place === 0 || !isSeeThrough(item))
  const drawn = items.map((item, place) => ({ item, place }))
  const isGone = move && !items.some(({ key }) => key === move?.before.key)
  // A screen that leaves goes from above the others. One that was replaced is gone at once: what it did when it went
  // must not come after its successor has begun.
  if (move?.way === 'out' && isGone) drawn.push({ item: move.before, place: -1 })

  return drawn.map(({ item, place }) => {
    const isMoving = place < 0 ? move?.way === 'out' : place === top && move?.way === 'in'
    const kind = arrival === 'slide' ? 'slide' : place === 0 ? 'fade' : 'rise'
    return (
      <Moving key={item.key} kind={kind} way={isMoving ? move?.way : undefined} onEnd={endMove}>
        <Region
          style={StyleSheet.absoluteFill}
          isCovered={place !== top}
          isHidden={place < lowestInSight && item.key !== move?.before.key}
        >
          {children(item, place)}
        </Region>
      </Moving>
    )
  })
}
