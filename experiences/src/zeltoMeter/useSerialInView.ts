import { type RefObject, useRef } from 'react'
import { type LayoutChangeEvent, type ScrollView } from 'react-native'

const SPACE_BELOW = 8

/**
 * Scrolls down until the serial number of the meter is visible. With large texts it would be below the visible area, and people
 * are to confirm only a number that they have seen.
 *
 * Returns an `onLayout` for each of three views: the scroll view, the step inside it, and the serial number inside the step.
 * They report their sizes in any order, so each report checks again.
 */
export const useSerialInView = (scroller: RefObject<ScrollView | null>, hasSerial: boolean) => {
  const layout = useRef({ visibleHeight: 0, stepTop: 0, serialBottom: 0 })

  const update = (changes: Partial<typeof layout.current>) => {
    Object.assign(layout.current, changes)
    const { visibleHeight, stepTop, serialBottom } = layout.current
    const hiddenHeight = stepTop + serialBottom + SPACE_BELOW - visibleHeight
    if (hasSerial && visibleHeight > 0 && hiddenHeight > 0)
      scroller.current?.scrollTo({ y: hiddenHeight, animated: false })
  }

  return {
    onScrollerLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      update({ visibleHeight: nativeEvent.layout.height }),
    onStepLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ stepTop: nativeEvent.layout.y }),
    onSerialLayout: ({ nativeEvent: { layout: serial } }: LayoutChangeEvent) =>
      update({ serialBottom: serial.y + serial.height }),
  }
}
