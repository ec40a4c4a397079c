import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { onShellEvent } from './events'
import { componentsOf } from './model'
import { observable } from './observable'
import { closeScreen, openModalIds, optionsOf, shell } from './shell'

/**
 * The screen around a component: its `key`, because several screens may have the same id, and its registered name while
 * it is visible. The latter is observable, so that a screen isn't drawn again whenever another one covers it.
 */
export const makeScreenContext = (key: string, visibleName?: string) => ({
  key,
  visibleName: observable(visibleName),
})

/** Outside of all screens, as on a website, a component is in view. */
export const ScreenContext = createContext(makeScreenContext('', ''))

const useLatest = <T>(value: T) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}

/**
 * Calls the listener each time the surrounding screen becomes visible, with the registered name of that screen. In a
 * component that is mounted later, for example after stored data was read, it is called on mount.
 */
export const useAppeared = (listener: (componentName: string) => void) => {
  const latest = useLatest(listener)
  const { visibleName } = useContext(ScreenContext)
  useEffect(() => {
    const tell = () => {
      const name = visibleName.get()
      if (name !== undefined) latest.current(name)
    }
    tell()
    return visibleName.subscribe(tell)
  }, [latest, visibleName])
}

/** Whether the surrounding screen is in view: another tab, screen or modal would hide it. */
export const useIsVisible = () => useContext(ScreenContext).visibleName.use() !== undefined

/** Whether a person can use the surrounding screen: it is visible, and no modal, menu or overlay lies above it. */
export const useIsUsable = () => {
  const { key } = useContext(ScreenContext)
  const isVisible = useIsVisible()
  const { root, modals, overlays } = shell.use()
  const topModal = modals.at(-1)
  const isCovered = topModal
    ? !componentsOf(topModal).some(each => each.key === key)
    : root?.kind === 'menu' && root.isOpen
  return isVisible && !isCovered && !overlays.some(overlay => optionsOf(overlay).overlay?.interceptTouches)
}

/** Gives `openModalIds`, and draws the component again when they change. */
export const useOpenModalIds = () => {
  shell.use()
  return openModalIds()
}

/** Calls the listener when the surrounding modal has been dismissed, however it was closed. */
export const useDismissed = (listener: () => void) => {
  const latest = useLatest(listener)
  const ownKey = useContext(ScreenContext).key
  useEffect(
    () =>
      onShellEvent('modalDismissed', ({ key }) => {
        if (key === ownKey) latest.current()
      }),
    [latest, ownKey],
  )
}

/** Calls the listener when the component goes, but not when that is because a new root takes the place of all screens. */
export const useClosed = (listener: () => void) => {
  const close = useEffectEvent(listener)
  const ownKey = useContext(ScreenContext).key
  useEffect(() => {
    let isReplaced = false
    const unsubscribe = onShellEvent('replaced', ({ key }) => {
      isReplaced ||= key === ownKey
    })
    return () => {
      unsubscribe()
      if (!isReplaced) close()
    }
  }, [ownKey])
}

/**
 * Gives a function that closes the surrounding modal, or takes the surrounding screen off its stack, also if another one
 * with the same id lies above it. Does nothing if that has already been closed.
 */
export const useCloseScreen = () => {
  const { key } = useContext(ScreenContext)
  return () => closeScreen(key)
}

/** Whether the surrounding screen lies in a modal. Some screens are shown in both ways. */
export const useIsModal = () => {
  const { key } = useContext(ScreenContext)
  // Never changes. A modal that is closing is no longer in the state, but still rendered.
  const [isModal] = useState(() =>
    shell
      .get()
      .modals.flatMap(componentsOf)
      .some(each => each.key === key),
  )
  return isModal
}
