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
}

/** What the library's components share. Whoever mounts `ZeltoContext` makes the clients; the library only uses them. */
export interface SharedValues {
  client: RestClient
  enrollmentClient: RestClient
  analyticsClient: AnalyticsClient
  algoliaClient: unknown
  launchDarkly: unknown
  gqlClient: GraphQLClient
  zeltoId: string
  timezone: string
}
