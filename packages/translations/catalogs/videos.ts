import { catalog } from '../catalog'

/** The teaching videos and their player. */
export const videos = catalog({})
