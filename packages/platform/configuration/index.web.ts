import type { NativeConfiguration } from './types'

export type { NativeConfiguration }

/** The settings of the app's web page, which can set `globalThis.nativeConfiguration` before it loads the app's code. */
export const nativeConfiguration: NativeConfiguration = {
  URL_ENVIRONMENT: 'LOCALHOST',
  ...(globalThis as { nativeConfiguration?: Partial<NativeConfiguration> }).nativeConfiguration,
}
