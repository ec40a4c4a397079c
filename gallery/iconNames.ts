import { ICON_COMPONENTS, type KitIconName } from '@zelto/ui-kit/icons/iconComponents'

/** The names of the kit's icons in alphabetical order. */
export const ICON_NAMES = (Object.keys(ICON_COMPONENTS) as KitIconName[]).sort()
