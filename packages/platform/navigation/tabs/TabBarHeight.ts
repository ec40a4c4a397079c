import { createContext } from 'react'

/**
 * The height of the tab bar with the safe area below it, or 0 outside of tabs. The bar lies over the pages, and each page
 * leaves room for it if it shows it. So a page that hides the bar changes the size of no other.
 */
export const TabBarHeight = createContext(0)
