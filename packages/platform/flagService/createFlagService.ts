import { nativeConfiguration } from '../configuration'
import type { FlagService, FlagServiceSettings, FlagSource, FlagUser } from './types'

/** Creates each environment's source on first use, so that the app never contacts environments it doesn't use. */
export const createFlagService = (
  createSource: (environment: string, settings: FlagServiceSettings) => FlagSource,
): FlagService => {
  const connections = new Map<string, { source: FlagSource; isReady: Promise<void> }>()
  let settings: FlagServiceSettings
  let user: FlagUser

  const connect = (environment: string) => {
    const source = createSource(environment, settings)
    const connection = { source, isReady: source.identify(user) }
    connections.set(environment, connection)
    return connection
  }

  const readySource = async (environment: string) => {
    const { source, isReady } = connections.get(environment) ?? connect(environment)
    await isReady
    return source
  }

  return {
    configure: async (newSettings, firstUser) => {
      settings = newSettings
      user = firstUser
      await readySource(nativeConfiguration.URL_ENVIRONMENT)
    },
    identify: async newUser => {
      user = newUser
      await Promise.all(
        [...connections.values()].map(
          connection => (connection.isReady = connection.source.identify(newUser)),
        ),
      )
    },
    allFlags: async (environment = nativeConfiguration.URL_ENVIRONMENT) =>
      (await readySource(environment)).allFlags(),
    variationDetail: async (key, fallback, environment) =>
      (await readySource(environment)).variationDetail(key, fallback),
  }
}
