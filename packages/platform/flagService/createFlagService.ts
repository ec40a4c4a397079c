import { nativeConfiguration } from '../configuration'
import type { FlagService, FlagServiceSettings, FlagSource, FlagUser } from './types'

interface Connection {
  source: FlagSource
  /**
   * Resolves once the source has the flags of the current user. If they can't be loaded, all reads reject until
   * `identify` succeeds, and the app uses its fallback values.
   */
  isReady: Promise<void>
}

/**
 * Creates the feature flag service. Each environment (production, staging, the local back end) has a source of its own,
 * which is only created when its flags are needed: the app must not contact environments that it doesn't use.
 */
export const createFlagService = (
  createSource: (environment: string, settings: FlagServiceSettings) => FlagSource,
): FlagService => {
  const connections = new Map<string, Connection>()
  let settings: FlagServiceSettings | undefined
  let user: FlagUser | undefined

  const connect = (environment: string): Connection => {
    if (!settings || !user) throw new Error('The flag service has to be configured first')
    const source = createSource(environment, settings)
    const connection = { source, isReady: source.identify(user) }
    connections.set(environment, connection)
    return connection
  }

  const getReadySource = async (environment: string) => {
    const { source, isReady } = connections.get(environment) ?? connect(environment)
    await isReady
    return source
  }

  return {
    configure: async (newSettings, firstUser) => {
      settings = newSettings
      user = firstUser
      await getReadySource(nativeConfiguration.URL_ENVIRONMENT)
    },
    identify: async newUser => {
      user = newUser
      const openConnections = [...connections.values()]
      for (const connection of openConnections) connection.isReady = connection.source.identify(newUser)
      await Promise.all(openConnections.map(({ isReady }) => isReady))
    },
    allFlags: async (environment = nativeConfiguration.URL_ENVIRONMENT) => {
      const source = await getReadySource(environment)
      return source.allFlags()
    },
    variationDetail: async (key, fallback, environment) => {
      const source = await getReadySource(environment)
      return source.variationDetail(key, fallback)
    },
  }
}
