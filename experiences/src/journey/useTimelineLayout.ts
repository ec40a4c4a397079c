import { useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle } from 'react-native'
import { type Place, ROW_GAP } from './timelinePath'

const MIN_RADIUS = 40
const MAX_RADIUS = 75
/** What a circle leaves for the text beside it, if it isn't as small as possible. */
const MIN_TEXT_WIDTH = 180

type Layouts = Partial<Record<number, LayoutRectangle>>

/** Every other row stands on the right. */
export const isMirrored = (index: number) => index % 2 === 1

/** Where the circles of the timeline are. Each grows with the text beside it. */
export const useTimelineLayout = (count: number) => {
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

  // Added up, because a browser doesn't tell of a row that only moves, as when the text of one above it grows.
  const places: Place[] = []
  let top = 0
  for (let index = 0; index < count; index++) {
    const row = rows[index]
    if (!row) break
    const { width, height } = row
    const radius = radiusOf(index)
    places.push({ top, x: isMirrored(index) ? width - radius : radius, y: top + height / 2, radius })
    top += height + ROW_GAP
  }

  return {
    radiusOf,
    /** Of the rows that have been laid out. */
    places,
    /** For the row with this index, and for the text in it. */
    listenersFor: (index: number) => ({
      onLayout: receive(setRows, index),
      onTextLayout: receive(setTexts, index),
    }),
  }
}
