import { buildSchema, graphql } from 'graphql'
import { websiteSubjects } from '../subjects'
import { Refusal } from './refusal'

export const schema = buildSchema(
  ['type Query', 'type Mutation', ...websiteSubjects.map(subject => subject.schema ?? '')].join('\n'),
)

const refuse = () => {
  throw new Refusal(403, 'This is not for you.')
}
const refused = Object.fromEntries(
  [schema.getQueryType()!, schema.getMutationType()!].flatMap(type =>
    Object.keys(type.getFields()).map(field => [field, refuse]),
  ),
)

/** `rootValue` has a function for each field of Query and Mutation that the caller may ask for. */
export const answerGraphQL = (rootValue: Record<string, unknown>, body: unknown) => {
  const { query, variables, operationName } = (body ?? {}) as {
    query?: unknown
    variables?: Record<string, unknown>
    operationName?: string
  }
  if (typeof query !== 'string') throw new Refusal(400, 'A query is missing')
  return graphql({
    schema,
    source: query,
    rootValue: { ...refused, ...rootValue },
    variableValues: variables,
    operationName,
  })
}
