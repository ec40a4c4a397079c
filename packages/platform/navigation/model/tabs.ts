import type { Options } from '../types'
import { changeItems } from './changeItems'
import type { ShellState, TabsItem } from './items'

/** The index of the tab that the option `bottomTabs.currentTabId` selects, or -1 if the options don't select any of these. */
export const findTabToSelect = (tabs: TabsItem['children'], { bottomTabs }: Options) =>
  tabs.findIndex(({ id }) => id === bottomTabs?.currentTabId)

/** Makes a tab the last one in the history, and so the selected one. */
export const selectTabIn = (tabs: TabsItem, index: number): TabsItem =>
  tabs.history.at(-1) === index
    ? tabs
    : { ...tabs, history: [...tabs.history.filter(earlier => earlier !== index), index] }

export const withSelectedTab = (state: ShellState, tabsKey: string, index: number) =>
  changeItems(state, item => (item.kind === 'tabs' && item.key === tabsKey ? selectTabIn(item, index) : item))
