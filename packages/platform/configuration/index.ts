import Constants from 'expo-constants'
import type { NativeConfiguration } from './types'

export type { NativeConfiguration }

/** The values come from "extra" in app/app.json. */
export const nativeConfiguration = { ...Constants.expoConfig?.extra } as NativeConfiguration
