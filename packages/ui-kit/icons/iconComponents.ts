import { outline } from './drawings'
import { provideIcons } from './getIconComponent'

/** The kit's drawings by their names. Whoever draws one needs this module loaded: `Icon` doesn't load it itself. */
export const ICON_COMPONENTS = {
  'chevron-down': outline(['M6 9l6 6 6-6']),
  remove: outline(['M5 5l14 14M19 5L5 19']),
}

export type KitIconName = keyof typeof ICON_COMPONENTS

provideIcons(ICON_COMPONENTS)
