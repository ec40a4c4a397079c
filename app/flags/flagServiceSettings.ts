import { nativeConfiguration } from '@zelto/platform/configuration'
import { APP_URL, UrlEnvironment } from '../store/urlEnvironments'

/** Where the flags of each environment come from, and how long the app waits for them. */
export const FLAG_SERVICE_SETTINGS = {
  mobileKeys: {
    [UrlEnvironment.PRODUCTION]: nativeConfiguration.LAUNCHDARKLY_KEY_PRODUCTION,
    [UrlEnvironment.STAGING]: nativeConfiguration.LAUNCHDARKLY_KEY_STAGING,
    [UrlEnvironment.LOCALHOST]: nativeConfiguration.LAUNCHDARKLY_KEY_LOCALHOST,
  },
  localTimeoutMs: 20_000,
  launchDarklyTimeoutSeconds: 20,
  localUrl: (environment: string) =>
    environment === UrlEnvironment.LOCALHOST ? APP_URL[UrlEnvironment.LOCALHOST] : undefined,
}
