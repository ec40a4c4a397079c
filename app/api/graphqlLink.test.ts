import { gql } from '@zelto/utils/graphql'
import { testStore } from '../testing/testStore'
import { graphqlClientOf } from './graphqlLink'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const client = () => {
  testStore()
  return graphqlClientOf('token', 'https://my.example.com')
}
const query = () => client().query({ query: gql('{ a }') })
const mutate = () => client().mutate({ mutation: gql('mutation { a }') })
const silence = () => new Promise<Response>(() => {})
const headersAlone = async () =>
  new Response(new ReadableStream(), { headers: { 'content-type': 'application/json' } })

test.each([
  ['a query without an answer', query, silence, 20],
  ['a change without an answer', mutate, silence, 60],
  ['an answer that stops after its headers', query, headersAlone, 20],
])('%s times out', async (_name, send, answer, seconds) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(answer)
  const ended = jest.fn()
  send().catch(ended)
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalledTimes(1)
})
