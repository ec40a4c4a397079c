import { observable } from './observable'
import type { Options } from './types'

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

// Given whole: an image, a message or a component's properties are the caller's own records, not options.
const WHOLE = new Set(['component', 'icon', 'selectedIcon', 'text'])

const merge = (under: Record<string, unknown>, over: Record<string, unknown>): Record<string, unknown> => {
  const merged = { ...under }
  for (const [name, value] of Object.entries(over)) {
    const before = under[name]
    merged[name] = isRecord(before) && isRecord(value) && !WHOLE.has(name) ? merge(before, value) : value
  }
  return merged
}

/** The later options win, value by value; lists are replaced. A new title text takes the place of a title component. */
export const mergeAll = (...all: (Options | undefined)[]): Options =>
  all.reduce<Options>((under, over) => {
    if (!over) return under
    const merged = merge(under as Record<string, unknown>, over as Record<string, unknown>) as Options
    const title = over.topBar?.title
    if (title?.text !== undefined && !title.component && merged.topBar?.title?.component)
      merged.topBar = { ...merged.topBar, title: { ...merged.topBar.title, component: undefined } }
    return merged
  }, {})

/** What holds before anyone sets something else: plain greys and the system's font. */
const BUILT_IN: Options = {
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

export const defaults = observable(BUILT_IN)

/** For every screen, unless its own options say otherwise. What an earlier call set and this one doesn't name stays. */
export const setDefaultOptions = (options: Options) => defaults.set(mergeAll(defaults.get(), options))
