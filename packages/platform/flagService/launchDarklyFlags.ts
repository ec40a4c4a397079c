import type { FlagSource } from './types'

const createClient = async (mobileKey: string) => {
  const { AutoEnvAttributes, BasicLogger, ReactNativeLDClient } =
    await import('@launchdarkly/react-native-client-sdk')
  return new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    initialConnectionMode: 'polling',
    // On iOS the app isn't active yet while it starts, and the library wouldn't load flags for an inactive app.
    automaticBackgroundHandling: false,
    withReasons: true,
    // The library would log data of the user. Errors are reported by rejected promises.
    logger: new BasicLogger({ level: 'none' }),
  })
}

/** Flags from LaunchDarkly. For a user whose flags are cached on the phone, it doesn't wait for the network. */
export const launchDarklyFlags = (mobileKey: string, waitSeconds: number): FlagSource => {
  const client = createClient(mobileKey)
  return {
    identify: async ({ key, anonymous, custom }) =>
      (await client).identify({ ...custom, kind: 'user', key, anonymous }, { timeout: waitSeconds }),
    allFlags: async () => (await client).allFlags(),
    variationDetail: async (key, fallback) => (await client).variationDetail(key, fallback),
  }
}
