import { type AlgoliaClient } from '@zelto/platform/contentSearch/AlgoliaClient'
import { type GraphQLClient } from '@zelto/utils/graphql'

/** A client for one of the programme's own services. Its answers are decoded JSON. */
export interface RestClient {
  get(path: string): Promise<any>
  post(path: string, body?: unknown): Promise<any>
  patch(path: string, body?: unknown): Promise<any>
}

export interface AnalyticsClient {
  logClickEvent(element: string, properties?: Record<string, unknown>): void
  logViewEvent(screen: string, properties?: Record<string, unknown>): void
  /** Only websites have it. */
  logCustomEvent?(name: string, properties?: Record<string, unknown>): void
}

/** Evaluates feature flags. Gives the fallback where that fails. */
export interface FlagClient {
  getBooleanFlag(flag: string, fallback: boolean): Promise<boolean>
  getStringFlag(flag: string, fallback: string): Promise<string>
}

/** Searches what the programme has published. */
export type ContentSearchClient = Pick<AlgoliaClient, 'search'>

/** What the library's components share. Whoever mounts `ZeltoContext` makes the clients; the library only uses them. */
export interface SharedValues {
  client: RestClient
  enrollmentClient: RestClient
  analyticsClient: AnalyticsClient
  algoliaClient: ContentSearchClient
  launchDarkly: FlagClient
  gqlClient: GraphQLClient
  zeltoId: string
  timezone: string
}
