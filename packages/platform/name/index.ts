import { Platform } from 'react-native'

export type PlatformName = 'android' | 'ios' | 'web'

export const platformName = Platform.OS as PlatformName

export const isIOS = () => platformName === 'ios'
export const isAndroid = () => platformName === 'android'

/** Whether animations of opacity and position can run outside the JavaScript thread (`useNativeDriver`). */
export const hasNativeDriver = platformName !== 'web'
