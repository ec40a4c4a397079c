import { useEffect, useRef } from 'react'
import { screenNames } from '../headings/screenHeadings'
import { interceptsTouches } from './itemOptions'
import { topScreenOf } from './model/findItems'
import type { ShellState } from './model/items'
import { shellState } from './shellState'

interface CurrentScreen {
  /** Empty while there is no screen. */
  key: string
  /** The screen's first heading. Empty until the screen has one, which may be after its data was loaded. */
  name: string
}

/** Finds the current screen: in the topmost overlay that takes all touches, else in the top modal, the open menu or the root. */
const findCurrentScreen = ({ root, modals, overlays }: ShellState) => {
  const layer = overlays.findLast(interceptsTouches) ?? modals.at(-1) ?? root
  if (!layer) return undefined
  return layer.kind === 'menu' && layer.isOpen ? layer.left : topScreenOf(layer)
}

/** Returns the screen that people use now. */
export const useCurrentScreen = (): CurrentScreen => {
  const key = findCurrentScreen(shellState.use())?.key ?? ''
  const name = screenNames.use()[key] ?? ''
  return { key, name }
}

/** Calls `announce` with the name of each screen that people come to, once it has a name. A later change of the name is ignored. */
export const useAnnouncement = ({ key, name }: CurrentScreen, announce: (name: string) => void) => {
  const announcedKey = useRef('')
  useEffect(() => {
    if (!name || announcedKey.current === key) return
    announcedKey.current = key
    announce(name)
  })
}
