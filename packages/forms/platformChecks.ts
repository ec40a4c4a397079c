/*
 * Works out the platform flags once, when the module first loads.
 */
import { isAndroid, isIOS, platformName } from '@zelto/platform/name'

export const platformChecks = { isWeb: platformName === 'web', isAndroid: isAndroid(), isIos: isIOS() }
