import type { FlagSource } from './types'

const createClient = async (mobileKey: string) => {
  const { AutoEnvAttributes, BasicLogger, ReactNativeLDClient } =
    await import('@launchdarkly/react-native-client-sdk')
  return new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    initialConnectionMode: 'polling',
    // The library loads no flags while the app is inactive, and on iOS the app is still inactive while it starts.
    automaticBackgroundHandling: false,
    withReasons: true,
    // The library also sends events about who has got which flag. The attributes are health data, and only there so that rules can
    // choose by them.
    allAttributesPrivate: true,
    // The library would log data of the user. Its errors reach us as rejected promises anyway.
    logger: new BasicLogger({ level: 'none' }),
  })
}

/** Gets the flags of a user from LaunchDarkly. If the phone has them cached, `identify` doesn't wait for the network. */
export const launchDarklyFlags = (mobileKey: string, timeoutSeconds: number): FlagSource => {
  const client = createClient(mobileKey)
  return {
    identify: async ({ key, anonymous, custom }) =>
      (await client).identify({ ...custom, kind: 'user', key, anonymous }, { timeout: timeoutSeconds }),
    allFlags: async () => (await client).allFlags(),
    variationDetail: async (key, fallback) => (await client).variationDetail(key, fallback),
  }
}
