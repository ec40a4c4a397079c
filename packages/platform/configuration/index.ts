import Constants from 'expo-constants'
import type { NativeConfiguration } from './types'

export type { NativeConfiguration }

/** The settings of this build, from "extra" in app/app.json. */
export const nativeConfiguration = { ...Constants.expoConfig?.extra } as NativeConfiguration
