import { useContext, useEffect, useEffectEvent } from 'react'
import { interceptsTouches } from './itemOptions'
import { componentsOf } from './model/findItems'
import type { ShellState } from './model/items'
import { ScreenContext } from './ScreenContext'
import { shellState } from './shellState'

/**
 * Calls the listener each time the surrounding screen becomes visible, with the registered name of that screen. In a component
 * that is mounted while the screen is visible, for example after data was loaded, it is also called on mount.
 */
export const useAppeared = (listener: (componentName: string) => void) => {
  const onAppeared = useEffectEvent(listener)
  const { name, isVisible } = useContext(ScreenContext)
  useEffect(() => {
    const callIfVisible = () => {
      if (isVisible.get()) onAppeared(name)
    }
    callIfVisible()
    return isVisible.subscribe(callIfVisible)
  }, [name, isVisible])
}

/** Whether the surrounding screen is visible: no other tab, screen or modal hides it. */
export const useIsVisible = () => useContext(ScreenContext).isVisible.use()

/** Whether a modal, the open side menu or an overlay lies above the screen with this key. */
const isCovered = ({ root, modals, overlays }: ShellState, key: string) => {
  if (overlays.some(interceptsTouches)) return true
  // A modal also lies above the side menu. So the menu can only cover something if no modal is open.
  const topModal = modals.at(-1)
  if (topModal) return !componentsOf(topModal).some(component => component.key === key)
  return root?.kind === 'menu' && root.isOpen
}

/**
 * Whether a person can use the surrounding screen: it is visible, and nothing lies above it but banners. Only for screens and
 * modals: within an overlay or the side menu, the result would always be false.
 */
export const useIsUsable = () => {
  const { key } = useContext(ScreenContext)
  const isVisible = useIsVisible()
  return !isCovered(shellState.use(), key) && isVisible
}
