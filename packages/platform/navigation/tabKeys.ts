import type { TabKeys } from './twins'

/** Phones lead a connected keyboard from tab to tab themselves. */
export const tabKeys: TabKeys = () => ({})
