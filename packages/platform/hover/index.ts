import { type ViewProps } from 'react-native'

/** For a view: tells when a pointer comes over it, and when it leaves. Phones know no such pointer. */
export const hoverEvents = (_onHover: (isOver: boolean) => void): ViewProps => ({})

/** For a view: tells when the focus comes to it or to something in it, and when it leaves. Only browsers tell it. */
export const focusEvents = (_onFocus: (isWithin: boolean) => void): ViewProps => ({})
