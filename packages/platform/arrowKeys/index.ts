// Phones have no arrow keys that an app would have to handle. See index.web.ts for what these functions do in a browser.

import type { ViewProps } from 'react-native'

export const arrowKeys = (_role: string): ViewProps => ({})

export const menuKeys = (_onClose: () => void): ViewProps => ({})

export const arrowSteps = (_onStep: (by: number) => void, _onEscape: () => void): ViewProps => ({})
