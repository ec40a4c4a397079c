import { captureException } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { flagService } from '@zelto/platform/flagService'
import { logLaunchDarklyFlag } from '../analytics/events'
import { appVersion } from '../api/appVersion'
import { currentStore } from '../store/currentStore'
import { selectUrlEnvironment } from '../store/slices/config'
import { FLAG_SERVICE_SETTINGS } from './flagServiceSettings'
import { processIncorrectResponseFromLaunchDarkly } from './processIncorrectResponse'

export const getLaunchDarklyAppVersion = () => appVersion

/** The attributes that every user of the flag service has. */
export const getSharedLaunchDarklyProps = () => ({ mobile_app_version: getLaunchDarklyAppVersion() })

const anonymousUser = async () => ({
  key: await device.getUniqueId(),
  anonymous: true,
  custom: getSharedLaunchDarklyProps(),
})

/** Prevents the platform's warning of an unhandled rejection. `awaitLoading` handles a failed load, but maybe only later. */
const withoutWarning = (loading: Promise<void>) => {
  loading.catch(() => {})
  return loading
}

/**
 * Reads feature flags for the person who is logged in, or for an anonymous user. Each getter first waits for the flags to be
 * loaded.
 *
 * A failed load is final: until the app restarts, `identify` loads nothing more, and all getters give their fallbacks, also for
 * people who log in later.
 */
export class FlagClientClass {
  /** The latest load of flags: at first those of an anonymous user. */
  private loading = withoutWarning(
    anonymousUser().then(user => flagService.configure(FLAG_SERVICE_SETTINGS, user)),
  )

  /** Returns false if the flags couldn't be loaded. */
  async awaitLoading(): Promise<boolean> {
    try {
      await this.loading
      return true
    } catch (error) {
      captureException(error)
      return false
    }
  }

  /**
   * Loads the flags of this user. Without a key, such as after a logout, that is an anonymous one. Loads run one after the
   * other: if somebody logs in while the flags of the anonymous user are still loading, the person's flags come last, and count.
   */
  async identify(key: string | null | undefined, custom: Record<string, unknown> = {}) {
    const identifyUser = async () =>
      flagService.identify(key ? { key, anonymous: false, custom } : await anonymousUser())
    this.loading = withoutWarning(this.loading.then(identifyUser))
    await this.awaitLoading()
  }

  private async read<Value>(flag: string, fallback: Value, { checksReason = false } = {}): Promise<Value> {
    if (!(await this.awaitLoading())) return fallback
    const environment = selectUrlEnvironment(currentStore().getState())
    const detail = await flagService.variationDetail(flag, fallback, environment)
    const found = checksReason
      ? processIncorrectResponseFromLaunchDarkly(detail, flag, environment)
      : detail.value
    // Whoever sets a flag at the service may give it a value of another type, which would break the caller.
    const value = typeof found === typeof fallback ? (found as Value) : fallback
    logLaunchDarklyFlag(flag, value)
    return value
  }

  getBooleanFlag = (flag: string, fallback: boolean) => this.read(flag, fallback)
  getStringFlag = (flag: string, fallback: string) => this.read(flag, fallback)
  getIntFlag = (flag: string, fallback: number) => this.read(flag, fallback)
  getFloatFlag = (flag: string, fallback: number) => this.read(flag, fallback)
  getJSONFlag = <Value extends object>(flag: string, fallback: Value) => this.read(flag, fallback)

  /** For flags that the service sends as true by mistake (`processIncorrectResponseFromLaunchDarkly`). */
  getBooleanFlagWithReason = (flag: string, fallback: boolean) =>
    this.read(flag, fallback, { checksReason: true })

  async getAllFlags(): Promise<Record<string, unknown>> {
    if (!(await this.awaitLoading())) return {}
    const flags = await flagService.allFlags(selectUrlEnvironment(currentStore().getState()))
    logLaunchDarklyFlag('all', flags)
    return flags
  }
}

/** The app's only flag client. It begins to load flags as soon as this module is imported. */
export const ZeltoLaunchDarklyClient = new FlagClientClass()
