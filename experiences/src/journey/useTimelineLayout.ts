import { useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle } from 'react-native'
import { type Place } from './timelinePath'

const MIN_RADIUS = 40
const MAX_RADIUS = 75
/** What a circle leaves for the text beside it, if it isn't as small as possible. */
const MIN_TEXT_WIDTH = 180

type Layouts = Partial<Record<number, LayoutRectangle>>

/** Every other row stands on the right. */
export const isMirrored = (index: number) => index % 2 === 1

/** Where the circles of the timeline are. Each grows with the text beside it. */
export const useTimelineLayout = () => {
  const [rows, setRows] = useState<Layouts>({})
  const [texts, setTexts] = useState<Layouts>({})

  const receive =
    (set: typeof setRows, index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      set(layouts => ({ ...layouts, [index]: layout }))

  const radiusOf = (index: number) => {
    const space = ((rows[index]?.width ?? 0) - MIN_TEXT_WIDTH) / 2
    const wanted = Math.ceil((texts[index]?.height ?? 0) / 2)
    return Math.max(Math.min(wanted, space, MAX_RADIUS), MIN_RADIUS)
  }

  return {
    radiusOf,
    placeOf: (index: number): Place | undefined => {
      const row = rows[index]
      const radius = radiusOf(index)
      if (!row) return undefined
      const { y: top, width, height } = row
      return { top, x: isMirrored(index) ? width - radius : radius, y: top + height / 2, radius }
    },
    /** For the row with this index, and for the text in it. */
    listenersFor: (index: number) => ({
      onLayout: receive(setRows, index),
      onTextLayout: receive(setTexts, index),
    }),
  }
}
