import { useState } from 'react'
import type { MenuItem } from '../model/items'
import { Page } from '../page/Page'
import { usePrerender } from '../prerender'

interface Props {
  menu: MenuItem
  /** Whether the menu is outside of the window. */
  isOffscreen: boolean
  /** Whether the menu and what it lies over are the top screen. */
  isVisible: boolean
}

/**
 * Renders the screen that is in the side menu. It is mounted when the menu first comes into the window, or earlier, while the app is
 * idle. Then it stays mounted.
 */
export const MenuScreen = ({ menu, isOffscreen, isVisible }: Props) => {
  const [isMounted, setMounted] = useState(!isOffscreen)
  if (!isOffscreen && !isMounted) setMounted(true)
  usePrerender(isVisible && !isMounted ? menu.key : undefined, () => setMounted(true))

  return isMounted && <Page item={menu.left} isVisible={isVisible && menu.isOpen} />
}
