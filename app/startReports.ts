import { nativeConfiguration } from '@zelto/platform/configuration'
import { startCrashReporter } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { isIOS } from '@zelto/platform/name'
import { PATIENT_WEBSITE_URL } from './settings'

interface RunningCode {
  appVersion: string
  /** Of an over-the-air update. */
  description?: string
}

export const getReleaseName = ({ appVersion, description }: RunningCode = { appVersion: device.version }) =>
  `${device.bundleId}-${appVersion}${description ? `-codepush:${description}` : ''}`

export const sentryConfig = {
  dsn: isIOS() ? nativeConfiguration.SENTRY_DSN_IOS : nativeConfiguration.SENTRY_DSN_ANDROID,
  // The same for all back ends.
  environment: 'production',
  ignoredErrors: ['Aborted'],
  tracingOrigins: [new URL(PATIENT_WEBSITE_URL).host],
  traceSampleRate: 0.25,
}

/** Sends crash reports under the name of the code that is running. */
export const startReports = (running?: RunningCode) =>
  startCrashReporter({ ...sentryConfig, release: getReleaseName(running) })

// Runs when it is imported, before all other modules, so that their errors are reported too.
startReports()
