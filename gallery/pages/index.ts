import { type Page } from '../Page'
import { appInputs } from './appInputs'
import { appOverlays } from './appOverlays'
import { appWidgets } from './appWidgets'
import { buttons } from './buttons'
import { cards } from './cards'
import { colours } from './colours'
import { fields } from './fields'
import { icons } from './icons'
import { kitButtons } from './kitButtons'
import { kitFields } from './kitFields'
import { kitIcons } from './kitIcons'
import { kitSurfaces } from './kitSurfaces'
import { layouts } from './layouts'
import { lists } from './lists'
import { notices } from './notices'
import { progress } from './progress'
import { tabs } from './tabs'
import { texts } from './texts'
import { themeWidgets } from './themeWidgets'

/** In the order in which they are listed. The keys stand in addresses. */
export const pages: Record<string, Page> = {
  colours,
  texts,
  layouts,
  icons,
  buttons,
  fields,
  lists,
  notices,
  cards,
  progress,
  tabs,
  kitButtons,
  kitFields,
  kitSurfaces,
  kitIcons,
  themeWidgets,
  appWidgets,
  appInputs,
  appOverlays,
}
