import type { FastifyInstance } from 'fastify'
import type { Person } from '../people'
import type { BackendContext } from './context'

/**
 * The routes and the sample data for one subject, such as goals. Data that requests can change is created in `start`,
 * so that each server has its own.
 */
export interface Subject {
  /** Its part of the GraphQL schema. It extends the types Query and Mutation. */
  schema?: string
  /**
   * Adds its routes to the REST API. If there is a schema, it gives a function that makes a person's resolvers: one for
   * each field that the schema adds to Query and Mutation. `site` is the address of this website.
   */
  start: (
    app: FastifyInstance,
    context: BackendContext,
  ) => void | ((person: Person, site: string) => Record<string, unknown>)
  /** Makes the resolvers of those fields that only staff may ask for. */
  startForStaff?: (context: BackendContext) => Record<string, unknown>
}
