import { buildSchema, graphql } from 'graphql'
import { websiteFeatures } from '../features'
import type { Resolvers } from './Feature'
import { HttpError } from './HttpError'

export const schema = buildSchema(
  ['type Query', 'type Mutation', ...websiteFeatures.map(feature => feature.schema ?? '')].join('\n'),
)

const forbid = () => {
  throw new HttpError(403, 'This is not for you.')
}

/** One for each field of the schema, since patients and staff may each ask only for some of them. */
const forbiddingResolvers = Object.fromEntries(
  [schema.getQueryType()!, schema.getMutationType()!].flatMap(type =>
    Object.keys(type.getFields()).map(field => [field, forbid]),
  ),
)

/** Runs the query in the body of a request. Fields without a resolver in `allowed` are refused. */
export const runGraphQL = (allowed: (Resolvers | undefined)[], body: unknown) => {
  const { query, variables, operationName } = (body ?? {}) as {
    query?: unknown
    variables?: Record<string, unknown>
    operationName?: string
  }
  if (typeof query !== 'string') throw new HttpError(400, 'A query is missing')
  return graphql({
    schema,
    source: query,
    rootValue: Object.assign({}, forbiddingResolvers, ...allowed),
    variableValues: variables,
    operationName,
  })
}
