import { arrows } from './drawings/arrows'
import { brand } from './drawings/brand'
import { business } from './drawings/business'
import { controls } from './drawings/controls'
import { devices } from './drawings/devices'
import { faces } from './drawings/faces'
import { food } from './drawings/food'
import { kitchen } from './drawings/kitchen'
import { messages } from './drawings/messages'
import { people } from './drawings/people'
import { provideIcons } from './getIconComponent'

/** The kit's drawings by their names. `Icon` doesn't import this module, so it draws nothing until something else has. */
export const ICON_COMPONENTS = {
  ...arrows,
  ...brand,
  ...business,
  ...controls,
  ...devices,
  ...faces,
  ...food,
  ...kitchen,
  ...messages,
  ...people,
}

export type KitIconName = keyof typeof ICON_COMPONENTS

provideIcons(ICON_COMPONENTS)
