import { combineOptions } from '../options'
import type { Options } from '../types'
import { changeItems } from './changeItems'
import { containsId } from './findItems'
import type { ShellState } from './items'
import { indexOfSelected, selectTabIn } from './tabs'

/**
 * Merges options into those of all items with this id. With the id of a screen, they can also select one of the tabs around
 * the screen, or change the side menu around it. Does nothing if no item has this id.
 */
export const withOptions = (state: ShellState, id: string, options: Options) => {
  const merged = changeItems(state, item =>
    item.id === id ? { ...item, options: combineOptions(item.options, options) } : item,
  )
  const withTab = withTabOptions(merged, id, options)
  return withMenuOptions(withTab, id, options)
}

const withTabOptions = (state: ShellState, id: string, options: Options) =>
  changeItems(state, item => {
    if (item.kind !== 'tabs' || !containsId(item, id)) return item
    const index = indexOfSelected(item.children, options)
    return index < 0 ? item : selectTabIn(item, index)
  })

const withMenuOptions = (state: ShellState, id: string, { sideMenu }: Options) => {
  if (!sideMenu) return state
  return changeItems(state, item => {
    if (item.kind !== 'menu' || !containsId(item, id)) return item
    const isOpen = sideMenu.left?.visible ?? item.isOpen
    return { ...item, isOpen, options: combineOptions(item.options, { sideMenu }) }
  })
}
