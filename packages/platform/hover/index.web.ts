import { type ViewProps } from 'react-native'

/**
 * Returns the properties with which a view reports whether the mouse pointer is over it. Touches don't count, because they end with
 * each press.
 */
export const hoverEvents = (onHover: (isOver: boolean) => void) => {
  const report =
    (isOver: boolean) =>
    ({ pointerType }: PointerEvent) => {
      if (pointerType !== 'touch') onHover(isOver)
    }
  return { onPointerEnter: report(true), onPointerLeave: report(false) } as unknown as ViewProps
}
