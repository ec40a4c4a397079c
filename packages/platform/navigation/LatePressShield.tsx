import { DoublePressShield } from './DoublePressShield'

/**
 * Catches each press for a second, since a late one may be meant for what was there before. It lies over what answers a
 * question for good, deletes something, or closes guidance.
 */
export const LatePressShield = () => <DoublePressShield ms={1000} />
