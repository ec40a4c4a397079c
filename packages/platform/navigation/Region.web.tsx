import { useEffect, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { RegionProps } from './twins'

const styles = StyleSheet.create({
  region: { outlineWidth: 0 },
  hidden: { visibility: 'hidden' } as ViewStyle,
})

const isFocusLost = () => {
  const { activeElement } = document
  return !activeElement || activeElement === document.body || activeElement.closest('[inert]') !== null
}

/** Keeps the keyboard's place: it goes into what comes to the top, and back to where it was when that has gone. */
export const Region = ({ isCovered, isHidden, style, children }: RegionProps) => {
  const view = useRef<View>(null)
  const focusedBefore = useRef<HTMLElement | null>(null)

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const { activeElement } = document
    if (isCovered && activeElement instanceof HTMLElement && element.contains(activeElement))
      focusedBefore.current = activeElement
    element.inert = isCovered
  }, [isCovered])

  // After every region of the same step has said whether it is covered.
  useEffect(() => {
    if (isCovered || !isFocusLost()) return
    const element = focusedBefore.current ?? (view.current as unknown as HTMLElement)
    element.focus({ preventScroll: true })
  }, [isCovered])

  // Hidden, not taken out of the layout: lists keep their size, and so their rows and their place.
  return (
    <View ref={view} tabIndex={-1} style={[style, styles.region, isHidden && styles.hidden]}>
      {children}
    </View>
  )
}
