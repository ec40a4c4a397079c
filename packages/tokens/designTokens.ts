import { biomarkers } from './base/biomarkers'
import { buttons } from './base/buttons'
import { callouts } from './base/callouts'
import { choices } from './base/choices'
import { content } from './base/content'
import { forms } from './base/forms'
import { inputs } from './base/inputs'
import { layout } from './base/layout'
import { menus } from './base/menus'
import { tables } from './base/tables'
import { text } from './base/text'
import { primitives } from './primitives'

/** The theme that the app installs: one flat map from token to value. */
const base = {
  ...text,
  ...layout,
  ...buttons,
  ...inputs,
  ...choices,
  ...menus,
  ...tables,
  ...callouts,
  ...content,
  ...biomarkers,
  ...forms,
}

export type ThemeTokens = typeof base & {
  /** Only some variants of the theme have it. */
  btnRadioInputFontWeight?: string
}

/** A variant of the base theme. */
export const createTheme = (overrides: Partial<ThemeTokens>): ThemeTokens => ({ ...base, ...overrides })

export const designTokens: { base: ThemeTokens; primitives: typeof primitives } = { base, primitives }
