import { catalog } from '../catalog'

/** The switches of the settings screen. */
export const settings = catalog({})
