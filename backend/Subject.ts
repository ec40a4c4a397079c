import type { FastifyInstance, FastifyRequest } from 'fastify'
import type { Person } from './people'
import type { Sessions } from './sessions'

/** What the subjects share, made anew at each start. */
export interface World {
  people: Person[]
  sessions: Sessions
  /** Who calls. Without a valid token the call is refused with 401. */
  callerOf: (request: FastifyRequest) => Person
}

/** What the website knows of one subject. A subject keeps its data in its own `start`, for as long as the server runs. */
export interface Subject {
  /** Its part of the GraphQL schema; fields of queries stand in `extend type Query`. */
  schema?: string
  /**
   * Adds its calls to the REST API. Gives, for each person, a function for each field that its schema adds to Query and
   * Mutation.
   */
  start: (app: FastifyInstance, world: World) => void | ((person: Person) => Record<string, unknown>)
}
