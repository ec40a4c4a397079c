import { useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle } from 'react-native'
import { ROW_GAP, type RowPosition } from './timelinePath'

const MIN_RADIUS = 40
const MAX_RADIUS = 75
/** A circle only grows as long as this width is left for the text beside it. */
const MIN_TEXT_WIDTH = 180

/** The measured layouts, by the index of the row. */
type Layouts = Partial<Record<number, LayoutRectangle>>

/** Whether the circle of a row is on the right. The rows alternate. */
export const isMirrored = (index: number) => index % 2 === 1

/** Measures the rows of the timeline, and computes where their circles are. A circle is as high as the text beside it. */
export const useTimelineLayout = (rowCount: number) => {
  const [rows, setRows] = useState<Layouts>({})
  const [texts, setTexts] = useState<Layouts>({})

  const storeLayout =
    (setLayouts: typeof setRows, index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setLayouts(layouts => ({ ...layouts, [index]: layout }))

  // A larger circle leaves less width for the text, which may then need another line, so that the circle grows again. This
  // always settles: less width never makes the text lower, and the radius has a limit.
  const getRadius = (index: number) => {
    const rowWidth = rows[index]?.width ?? 0
    const textHeight = texts[index]?.height ?? 0
    const availableRadius = (rowWidth - MIN_TEXT_WIDTH) / 2
    return Math.max(Math.min(Math.ceil(textHeight / 2), availableRadius, MAX_RADIUS), MIN_RADIUS)
  }

  // The tops are computed from the heights, not measured: a browser reports no new layout for a row that only moves because
  // the text of one above it has grown.
  const positions: RowPosition[] = []
  let top = 0
  for (let index = 0; index < rowCount; index++) {
    const row = rows[index]
    if (!row) break
    const { width, height } = row
    const radius = getRadius(index)
    positions.push({ top, x: isMirrored(index) ? width - radius : radius, y: top + height / 2, radius })
    top += height + ROW_GAP
  }

  return {
    getRadius,
    /** The positions of the rows, up to the first one that isn't laid out yet. */
    positions,
    /** Returns the listeners that measure a row and its text. */
    getListeners: (index: number) => ({
      onLayout: storeLayout(setRows, index),
      onTextLayout: storeLayout(setTexts, index),
    }),
  }
}
