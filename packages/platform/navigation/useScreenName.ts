import { useEffect, useRef } from 'react'
import { screenNames } from '../headings/screenHeadings'
import { interceptsTouches } from './itemOptions'
import { topScreenOf } from './model/findItems'
import type { ShellState } from './model/items'
import { shellState } from './shellState'

/**
 * The screen that people use now: in the topmost overlay that takes all touches, else in the top modal, the open menu or the
 * root.
 */
const screenInUse = ({ root, modals, overlays }: ShellState) => {
  const layer = overlays.findLast(interceptsTouches) ?? modals.at(-1) ?? root
  if (!layer) return undefined
  return layer.kind === 'menu' && layer.isOpen ? layer.left : topScreenOf(layer)
}

/**
 * Returns the name of the screen that people use now, which is its first heading. Calls `announce` with the name once each
 * time that people come to another screen. A screen may get its name later, when it has loaded.
 */
export const useScreenName = (announce: (name: string) => void) => {
  const key = screenInUse(shellState.use())?.key ?? ''
  const name = screenNames.use()[key] ?? ''
  const announcedKey = useRef('')
  useEffect(() => {
    if (!name || announcedKey.current === key) return
    announcedKey.current = key
    announce(name)
  })
  return name
}
