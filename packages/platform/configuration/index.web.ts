import type { NativeConfiguration } from './types'

export type { NativeConfiguration }

/** The page may set globalThis.nativeConfiguration before the app's code is loaded. */
export const nativeConfiguration: NativeConfiguration = {
  URL_ENVIRONMENT: 'LOCALHOST',
  ...(globalThis as { nativeConfiguration?: Partial<NativeConfiguration> }).nativeConfiguration,
}
