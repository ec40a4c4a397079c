import { catalog } from '../catalog'

/** The page that thanks an employer. */
export const benefitsTeam = catalog({})
