import { combineOptions } from '../options'
import type { Options } from '../types'
import { changeItems } from './changeItems'
import { containsId } from './findItems'
import type { ShellState } from './items'
import { findTabToSelect, selectTabIn } from './tabs'

/**
 * Merges options into those of all items with this id. With the id of a screen, they can also select one of the tabs around
 * the screen, or open or close the side menu around it. That happens only once, although these options are stored with the others.
 * Does nothing if no item has this id.
 */
export const withOptions = (state: ShellState, id: string, options: Options) => {
  const merged = changeItems(state, item =>
    item.id === id ? { ...item, options: combineOptions(item.options, options) } : item,
  )
  const withTab = withTabSelected(merged, id, options)
  return withMenuOptions(withTab, id, options)
}

/** Carries out the option `bottomTabs.currentTabId`, which selects a tab. */
const withTabSelected = (state: ShellState, id: string, options: Options) =>
  changeItems(state, item => {
    if (item.kind !== 'tabs' || !containsId(item, id)) return item
    const index = findTabToSelect(item.children, options)
    return index < 0 ? item : selectTabIn(item, index)
  })

/** Carries out `sideMenu.left.visible`, which opens or closes the menu, and keeps the menu's other options. */
const withMenuOptions = (state: ShellState, id: string, { sideMenu }: Options) => {
  if (!sideMenu) return state
  return changeItems(state, item => {
    if (item.kind !== 'menu' || !containsId(item, id)) return item
    const isOpen = sideMenu.left?.visible ?? item.isOpen
    return { ...item, isOpen, options: combineOptions(item.options, { sideMenu }) }
  })
}
