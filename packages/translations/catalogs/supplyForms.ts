import { catalog } from '../catalog'

/** The orders of supplies and of the starter kit. */
export const supplyForms = catalog({})
