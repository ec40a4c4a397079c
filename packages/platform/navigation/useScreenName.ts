import { useEffect, useRef } from 'react'
import { screenNames } from '../headings/screenHeadings'
import { componentsOf, type ShellState } from './model'
import { optionsOf, shell } from './shell'

/** The topmost screen that takes touches. */
const screenInUse = ({ root, modals, overlays }: ShellState) => {
  const layer = overlays.findLast(each => optionsOf(each).overlay?.interceptTouches) ?? modals.at(-1) ?? root
  return layer?.kind === 'menu' && layer.isOpen ? layer.left : layer && componentsOf(layer)[0]
}

/** The name of the screen in use. Says it once each time another screen comes into view, and has a name. */
export const useScreenName = (say: (name: string) => void) => {
  const key = screenInUse(shell.use())?.key ?? ''
  const name = screenNames.use()[key] ?? ''
  const said = useRef('')
  useEffect(() => {
    if (!name || said.current === key) return
    said.current = key
    say(name)
  })
  return name
}
