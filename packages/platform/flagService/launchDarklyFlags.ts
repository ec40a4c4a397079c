import type { FlagSource } from './types'

const createClient = async (mobileKey: string) => {
  const { AutoEnvAttributes, ReactNativeLDClient } = await import('@launchdarkly/react-native-client-sdk')
  return new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    initialConnectionMode: 'polling',
    withReasons: true,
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
