import { Platform } from 'react-native'

export type PlatformName = 'android' | 'ios' | 'web'

export const platformName = Platform.OS as PlatformName

export const isIOS = () => platformName === 'ios'
export const isAndroid = () => platformName === 'android'

/** Animations of opacity and place run apart from the app's own work, where the platform can do that. */
export const hasNativeDriver = platformName !== 'web'
