import { type LegacyIcon } from './LegacyIconProps'
import * as icons from './svgIconsIndex'

// The names come from servers. A Map, unlike an object, has no inherited entries such as "constructor".
const members = new Map<string | undefined, LegacyIcon>(Object.entries(icons))

export const iconNamed = (name?: string) => members.get(name)
