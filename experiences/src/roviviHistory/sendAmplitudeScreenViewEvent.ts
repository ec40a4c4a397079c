import { type AnalyticsClient } from '@zelto/components/context/clients'
import { withoutSecrets } from '@zelto/platform/links'

/** Gives a function that reports each page of a form as seen. Only the analytics clients of websites have such events. */
export const sendAmplitudeScreenViewEvent =
  (analyticsClient: Partial<AnalyticsClient> | undefined) => (screenName: string) => {
    const { pathname = '', href = '' } = globalThis.location ?? {}
    analyticsClient?.logCustomEvent?.(screenName, {
      screen_name: screenName,
      screen_path: withoutSecrets(pathname),
      url: withoutSecrets(href),
    })
  }
