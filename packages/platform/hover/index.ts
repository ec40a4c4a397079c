import { type ViewProps } from 'react-native'

/** For a view: tells when a pointer comes over it, and when it leaves. Phones know no such pointer. */
export const hoverEvents = (_onHover: (isOver: boolean) => void): ViewProps => ({})
