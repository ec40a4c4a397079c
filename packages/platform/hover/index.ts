import { type ViewProps } from 'react-native'

/** Returns no properties: phones don't report a pointer above a view. */
export const hoverEvents = (_onHover: (isOver: boolean) => void): ViewProps => ({})
