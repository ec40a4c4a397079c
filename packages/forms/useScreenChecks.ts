/*
 * Tells components whether the window is at most as wide as the mobile breakpoint, that width
 * included.
 */
import { MOBILE_STANDARD_BREAKPOINT } from '@zelto/utils/windowSize'
import { useWindowDimensions } from 'react-native'

export const useScreenChecks = () => ({
  isScreenSmall: useWindowDimensions().width <= MOBILE_STANDARD_BREAKPOINT,
})
