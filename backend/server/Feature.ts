import type { FastifyInstance } from 'fastify'
import type { Person } from '../people'
import type { BackendContext } from './context'

/** GraphQL calls one of these functions for each field of `Query` or `Mutation` that a request asks for. */
export type Resolvers = Record<string, unknown>

interface PersonRequest {
  /** Who has sent the request. */
  person: Person
  /** The address of this website. */
  site: string
  context: BackendContext
}

/**
 * One feature of the simulated back end, such as the goal. `features.ts` lists the features of each server. Data that requests
 * can change belongs into a `perPerson` store.
 */
export interface Feature {
  /** Adds the feature's routes to a server. Called once when the server starts. */
  addRoutes?: (app: FastifyInstance, context: BackendContext) => void
  /** The feature's part of the website's GraphQL schema. It extends the types `Query` and `Mutation`. */
  schema?: string
  /** Creates the resolvers for the fields that patients and applicants can ask for. Called for each GraphQL request. */
  createResolvers?: (request: PersonRequest) => Resolvers
  /** Creates the resolvers for the fields that only staff can ask for. */
  createStaffResolvers?: (context: BackendContext) => Resolvers
}
