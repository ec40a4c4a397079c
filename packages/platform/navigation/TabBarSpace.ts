import { createContext } from 'react'

/**
 * The tab bar lies over the screens, and each screen leaves room for it or not. So no other screen changes its size
 * when the bar goes or comes with one.
 */
export const TabBarSpace = createContext({ height: 0, isVisible: false })
