import { type RefObject, useRef } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle, type ScrollView } from 'react-native'

const SPACE_BELOW = 8

/**
 * Scrolls the drawing away as far as the serial number needs: with large texts it would stand below the window, and
 * nobody is to confirm a number that they haven't seen.
 */
export const useSerialInView = (scroller: RefObject<ScrollView | null>, isShown: boolean) => {
  const places = useRef({ window: 0, step: 0, serial: 0 })
  const place =
    (name: keyof typeof places.current, placeOf: (layout: LayoutRectangle) => number) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.current[name] = placeOf(nativeEvent.layout)
      const { window, step, serial } = places.current
      const y = step + serial + SPACE_BELOW - window
      if (isShown && window && y > 0) scroller.current?.scrollTo({ y, animated: false })
    }
  return {
    placeWindow: place('window', ({ height }) => height),
    placeStep: place('step', ({ y }) => y),
    placeSerial: place('serial', ({ y, height }) => y + height),
  }
}
