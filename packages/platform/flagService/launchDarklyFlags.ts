import type { FlagSource } from './types'

const createClient = async (mobileKey: string) => {
  const { AutoEnvAttributes, BasicLogger, ReactNativeLDClient } =
    await import('@launchdarkly/react-native-client-sdk')
  return new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    initialConnectionMode: 'polling',
    // While the app starts, iOS doesn't count it as active yet, and in the background there would be no flags.
    automaticBackgroundHandling: false,
    withReasons: true,
    // It would log what is known of the user. Failures are told by rejections.
    logger: new BasicLogger({ level: 'none' }),
  })
}

/** The flag service itself. For a user whose flags the phone still knows it doesn't wait for the network. */
export const launchDarklyFlags = (mobileKey: string, waitSeconds: number): FlagSource => {
  const client = createClient(mobileKey)
  return {
    identify: async ({ key, anonymous, custom }) =>
      (await client).identify({ ...custom, kind: 'user', key, anonymous }, { timeout: waitSeconds }),
    allFlags: async () => (await client).allFlags(),
    variationDetail: async (key, fallback) => (await client).variationDetail(key, fallback),
  }
}
