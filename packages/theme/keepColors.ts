import { platformName } from '@zelto/platform/name'
import { type ViewStyle } from 'react-native'

/**
 * The style of a chosen option that differs from the others only by its colours. It keeps them where people have the browser show
 * all websites in colours of their own ("forced colours").
 */
export const keepColors = (platformName === 'web' ? { forcedColorAdjust: 'none' } : {}) as ViewStyle
