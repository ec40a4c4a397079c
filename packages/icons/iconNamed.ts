import { type LegacyIcon } from './LegacyIconProps'
import * as icons from './svgIconsIndex'

// Names come from servers: in a map, "constructor" finds nothing.
const members = new Map<string | undefined, LegacyIcon>(Object.entries(icons))

export const iconNamed = (name?: string) => members.get(name)
