import { observable } from './observable'
import type { Options } from './types'

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

// These are replaced, not merged: images, messages and components are the caller's own objects, not options.
const NOT_MERGED = new Set(['component', 'icon', 'selectedIcon', 'text'])

const merge = (
  base: Record<string, unknown>,
  overrides: Record<string, unknown>,
): Record<string, unknown> => {
  const merged = { ...base }
  for (const [name, value] of Object.entries(overrides)) {
    const before = base[name]
    merged[name] = isRecord(before) && isRecord(value) && !NOT_MERGED.has(name) ? merge(before, value) : value
  }
  return merged
}

/** Merges options deeply, but replaces arrays. Later ones win. A new title text also replaces a title component. */
export const mergeAll = (...all: (Options | undefined)[]): Options =>
  all.reduce<Options>((base, overrides) => {
    if (!overrides) return base
    const merged = merge(base as Record<string, unknown>, overrides as Record<string, unknown>) as Options
    const title = overrides.topBar?.title
    if (title?.text !== undefined && !title.component && merged.topBar?.title?.component)
      merged.topBar = { ...merged.topBar, title: { ...merged.topBar.title, component: undefined } }
    return merged
  }, {})

/** The defaults until the app sets its own: plain greys and the system's font. */
const INITIAL_DEFAULTS: Options = {
  statusBar: { background: '#ffffff' },
  topBar: {
    visible: true,
    background: '#ffffff',
    border: { color: '#c6c6c8' },
    title: { color: '#1c1c1e', fontSize: 18, fontWeight: '600' },
    backButton: { color: '#0062cc' },
  },
  layout: { background: '#ffffff' },
  bottomTab: { color: '#636366', selectedColor: '#0062cc', fontSize: 12, hardwareBack: 'exit' },
  bottomTabs: { background: '#ffffff', border: { color: '#c6c6c8' }, attach: 'onSwitchToTab' },
  sideMenu: { openGesture: 'none' },
  popGesture: true,
  words: {
    back: 'Back',
    closeMenu: 'Close menu',
    tryAgain: 'Try again',
    notLoaded: 'This page could not be loaded.',
  },
}

export const defaults = observable(INITIAL_DEFAULTS)

/** Sets the default options of all screens. Defaults from earlier calls stay unless they are set again. */
export const setDefaultOptions = (options: Options) => defaults.set(mergeAll(defaults.get(), options))
