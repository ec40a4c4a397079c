import { nativeConfiguration } from '../configuration'
import type { FlagService, FlagServiceSettings, FlagSource, FlagUser } from './types'

/** An environment gets its source when it is first asked for, so that an app never talks to one that it doesn't use. */
export const createFlagService = (
  openSource: (environment: string, settings: FlagServiceSettings) => FlagSource,
): FlagService => {
  const inUse = new Map<string, { source: FlagSource; isReady: Promise<void> }>()
  let settings: FlagServiceSettings
  let user: FlagUser

  const open = (environment: string) => {
    const source = openSource(environment, settings)
    const use = { source, isReady: source.identify(user) }
    inUse.set(environment, use)
    return use
  }

  const ready = async (environment: string) => {
    const { source, isReady } = inUse.get(environment) ?? open(environment)
    await isReady
    return source
  }

  return {
    configure: async (given, first) => {
      settings = given
      user = first
      await ready(nativeConfiguration.URL_ENVIRONMENT)
    },
    identify: async next => {
      user = next
      await Promise.all([...inUse.values()].map(use => (use.isReady = use.source.identify(next))))
    },
    allFlags: async (environment = nativeConfiguration.URL_ENVIRONMENT) =>
      (await ready(environment)).allFlags(),
    variationDetail: async (key, fallback, environment) =>
      (await ready(environment)).variationDetail(key, fallback),
  }
}
