import { Platform } from 'react-native'

export type PlatformName = 'android' | 'ios' | 'web'

export const platformName = Platform.OS as PlatformName
