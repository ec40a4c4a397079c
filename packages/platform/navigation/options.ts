import { observable } from './observable'
import type { Options } from './types'

type Group = Record<string, unknown>

/** Options are in groups, such as `topBar.title`, which may contain further groups. */
const isGroup = (value: unknown): value is Group =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const merge = (base: Group, overrides: Group): Group => {
  const merged = { ...base }
  for (const [name, value] of Object.entries(overrides)) {
    const baseValue = base[name]
    // A component is replaced as a whole. If it were merged, the new one would also get the props of the old one.
    const areGroups = name !== 'component' && isGroup(baseValue) && isGroup(value)
    merged[name] = areGroups ? merge(baseValue, value) : value
  }
  return merged
}

/** Merges sets of options. Later ones take precedence, also with `undefined`, which removes an option. */
export const combineOptions = (...all: (Options | undefined)[]): Options =>
  all.reduce<Group>((merged, options = {}) => merge(merged, options as Group), {})

/** Plain greys and the system's font, until the app sets its own defaults. */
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

export const defaultOptions = observable(INITIAL_DEFAULTS)

/** Merges options into the defaults, which hold for all screens. */
export const setDefaultOptions = (options: Options) =>
  defaultOptions.set(combineOptions(defaultOptions.get(), options))
