import { type FocusEvent } from 'react'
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

/** For a view: tells when the focus comes to it or to something in it, and when it leaves. */
export const focusEvents = (onFocus: (isWithin: boolean) => void) =>
  ({
    onFocus: () => onFocus(true),
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
      if (!currentTarget.contains(relatedTarget)) onFocus(false)
    },
  }) as unknown as ViewProps
