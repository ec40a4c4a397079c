import { type AnalyticsClient } from '@zelto/components/context/clients'
import { withoutSecrets } from '@zelto/platform/links'

/** Gives what logs the views of a form's pages. Only the clients of websites can. */
export const sendAmplitudeScreenViewEvent =
  (analyticsClient: Partial<AnalyticsClient> | undefined) => (screenName: string) => {
    const { pathname = '', href = '' } = globalThis.location ?? {}
    analyticsClient?.logCustomEvent?.(screenName, {
      screen_name: screenName,
      screen_path: withoutSecrets(pathname),
      url: withoutSecrets(href),
    })
  }
