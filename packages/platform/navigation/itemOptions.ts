import type { ComponentItem, Item } from './model/items'
import { defaultOptions, combineOptions } from './options'
import { loadedComponents } from './registry'
import type { Options } from './types'

/** The options of an item: its own override the static ones of its component, and those override the defaults. */
export const optionsOf = (item: Item): Options => {
  const staticOptions = item.kind === 'component' ? loadedComponents.get()[item.name]?.options : undefined
  return combineOptions(defaultOptions.get(), staticOptions, item.options)
}

/** For components that need the options of several items: `useItemOptions`, as a function. */
export const useOptionsOf = () => {
  loadedComponents.use()
  defaultOptions.use()
  return optionsOf
}

/** Returns the options of this item, and renders the calling component again when static or default options change. */
export const useItemOptions = (item: Item) => useOptionsOf()(item)

/** Whether an overlay takes all touches, so that nothing below it can be used. */
export const interceptsTouches = (overlay: ComponentItem) => !!optionsOf(overlay).overlay?.interceptTouches
