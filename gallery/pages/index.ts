import { type Page } from '../Page'
import { appInputs } from './appInputs'
import { appOverlays } from './appOverlays'
import { appWidgets } from './appWidgets'
import { buttons } from './buttons'
import { colours } from './colours'
import { fields } from './fields'
import { icons } from './icons'
import { layouts } from './layouts'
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
  themeWidgets,
  appWidgets,
  appInputs,
  appOverlays,
}
