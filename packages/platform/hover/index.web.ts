import { type ViewProps } from 'react-native'

/** For a view: tells when a pointer comes over it, and when it leaves. A finger leaves at each press, and doesn't count. */
export const hoverEvents = (onHover: (isOver: boolean) => void) => {
  const tell =
    (isOver: boolean) =>
    ({ pointerType }: PointerEvent) => {
      if (pointerType !== 'touch') onHover(isOver)
    }
  return { onPointerEnter: tell(true), onPointerLeave: tell(false) } as unknown as ViewProps
}
