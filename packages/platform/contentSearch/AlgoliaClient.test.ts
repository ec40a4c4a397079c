/*
 * Runs AlgoliaClient together with the real openIndex and replaces just the library's
 * `liteClient`, so the checks see the request that Algolia would get and the error that a caller
 * would get.
 */
import { liteClient } from 'algoliasearch/lite'
import { AlgoliaClient, SearchIndex } from './AlgoliaClient'

jest.mock('algoliasearch/lite', () => ({ liteClient: jest.fn() }))

const searchForHits = jest.fn()
beforeEach(() => void jest.mocked(liteClient).mockReturnValue({ searchForHits } as never))

// LOCALHOST isn't among the production names, so it falls back to the staging index, as any
// unknown environment does.
test.each([
  ['PRODUCTION', 'prod_pa_explore_content'],
  ['STAGING', 'stage_pa_explore_content'],
  ['LOCALHOST', 'stage_pa_explore_content'],
])('%s searches %s', async (environment, indexName) => {
  searchForHits.mockResolvedValueOnce({ results: [{ hits: ['hit'] }] })
  const facetFilters = [['a:b', 'a:c']]
  const client = new AlgoliaClient(environment)
  const answer = await client.search(SearchIndex.PaExploreContent, 'keto', { facetFilters })
  expect(answer).toEqual({ hits: ['hit'] })
  expect(searchForHits).toHaveBeenLastCalledWith({ requests: [{ indexName, query: 'keto', facetFilters }] })
})

test('a refusal has no status, which could seem to end the session', async () => {
  // openIndex wraps this error: the 401 can still be reached through `cause`, but not on the error
  // itself.
  searchForHits.mockRejectedValueOnce(Object.assign(new Error('Wrong key'), { status: 401 }))
  const failed = await new AlgoliaClient().search(SearchIndex.PaExploreContent, 'keto').catch(error => error)
  expect(failed).toBeInstanceOf(Error)
  expect(failed).not.toHaveProperty('status')
})
