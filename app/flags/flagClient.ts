import { nativeConfiguration } from '@zelto/platform/configuration'
import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { type FlagDetail, flagService } from '@zelto/platform/flagService'
import { logLaunchDarklyFlag } from '../analytics/events'
import { appVersion } from '../api/appVersion'
import { currentStore } from '../store/currentStore'
import { selectUrlEnvironment } from '../store/slices/config'
import { APP_URL, UrlEnvironment } from '../store/urlEnvironments'

const SETTINGS = {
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

export const getLaunchDarklyAppVersion = () => appVersion

/** The attributes that every user of the flag service has. */
export const getSharedLaunchDarklyProps = () => ({ mobile_app_version: getLaunchDarklyAppVersion() })

const anonymousUser = async () => ({
  key: await device.getUniqueId(),
  anonymous: true,
  custom: getSharedLaunchDarklyProps(),
})

/** The service gives some flags as true by mistake: without a rule or target as the reason, true counts as false. */
export const processIncorrectResponseFromLaunchDarkly = (
  { value, reason }: FlagDetail,
  flag: string,
  environment: string,
) => {
  if (value !== true || ['RULE_MATCH', 'TARGET_MATCH'].includes(reason?.kind ?? '')) return value
  captureMessage(`LaunchDarkly boolVariationDetail mismatched returned value with defaultValue for ${flag}`, {
    extra: { environment, flag, reason, status: value },
  })
  return false
}

/**
 * Reads feature flags. Each getter waits until the service is set up and knows the user, and gives the default if that
 * has failed. A failed set-up isn't repeated until the app restarts.
 */
export class FlagClientClass {
  private readonly configuration = anonymousUser().then(user => flagService.configure(SETTINGS, user))
  private identification?: Promise<void>

  constructor() {
    // `awaitLoading` handles the error. This only prevents an "unhandled rejection".
    this.configuration.catch(() => {})
  }

  async awaitLoading(): Promise<boolean> {
    try {
      await this.configuration
      await this.identification
      return true
    } catch (error) {
      captureException(error)
      return false
    }
  }

  /** Without a key the user is anonymous, known by the id of the device. */
  async identify(key: string | null | undefined, custom: Record<string, unknown> = {}) {
    if (!(await this.awaitLoading())) return
    const user = key ? { key, anonymous: false, custom } : await anonymousUser()
    this.identification = flagService.identify(user)
    this.identification.catch(() => {})
  }

  private async read<Value>(
    flag: string,
    fallback: Value,
    valueOf = ({ value }: FlagDetail, _environment: string) => value,
  ): Promise<Value> {
    if (!(await this.awaitLoading())) return fallback
    const environment = selectUrlEnvironment(currentStore().getState())
    const detail = await flagService.variationDetail(flag, fallback, environment)
    const value = valueOf(detail, environment)
    // A value of another type would break the caller.
    const read = typeof value === typeof fallback ? (value as Value) : fallback
    logLaunchDarklyFlag(flag, read)
    return read
  }

  getBooleanFlag = (flag: string, fallback: boolean) => this.read(flag, fallback)
  getStringFlag = (flag: string, fallback: string) => this.read(flag, fallback)
  getIntFlag = (flag: string, fallback: number) => this.read(flag, fallback)
  getFloatFlag = (flag: string, fallback: number) => this.read(flag, fallback)
  getJSONFlag = <Value extends object>(flag: string, fallback: Value) => this.read(flag, fallback)

  getBooleanFlagWithReason = (flag: string, fallback: boolean) =>
    this.read(flag, fallback, (detail, environment) =>
      processIncorrectResponseFromLaunchDarkly(detail, flag, environment),
    )

  async getAllFlags(): Promise<Record<string, unknown>> {
    if (!(await this.awaitLoading())) return {}
    const flags = await flagService.allFlags(selectUrlEnvironment(currentStore().getState()))
    logLaunchDarklyFlag('all', flags)
    return flags
  }
}

export const ZeltoLaunchDarklyClient = new FlagClientClass()
