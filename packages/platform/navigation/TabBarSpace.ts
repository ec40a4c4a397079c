import { createContext } from 'react'

/**
 * The tab bar's height, and whether it is visible on screens that don't decide that themselves. The bar lies above the
 * screens, and each screen leaves room for it if needed. So when one screen hides the bar, the others keep their size.
 */
export const TabBarSpace = createContext({ height: 0, isVisible: false })
