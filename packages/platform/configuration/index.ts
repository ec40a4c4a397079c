import Constants from 'expo-constants'
import type { NativeConfiguration } from './types'

export type { NativeConfiguration }

/** The settings of this build, which app/app.config.ts puts together. */
export const nativeConfiguration = { ...Constants.expoConfig?.extra } as NativeConfiguration
