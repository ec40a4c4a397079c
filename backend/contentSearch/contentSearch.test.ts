/*
 * Tests the search through its HTTP route, with requests injected into one shared server, so no
 * port is opened. The tests go through `search` and compare the hits with articles and recipes of
 * the real content, so new slugs, titles or plans there can make them fail.
 */
import { messages } from '@zelto/translations/messages'
import type { ContentSearchAnswer } from '@zelto/wire/contentSearch'
import { sayIn } from '../language'
import { textOf } from '../readings/guidance'
import { Calls } from '../server/calls'
import { makeOutsideServices } from '../server/outsideServices'

const outside = makeOutsideServices(new Calls())

/**
 * One inner list of filters, whose values are alternatives: `BOTH` lets either language pass.
 */
const ENGLISH = ['__i18n_lang:en-US']
const BOTH = [...ENGLISH, '__i18n_lang:es-US']
const NON_CLINICAL = 'diabetes-management-non-clinical'

/** Sends the query as the client in a browser does. */
const search = async (query: string, facetFilters?: string[][]) => {
  // The payload is a string sent as plain text, so the route has to parse the JSON itself.
  const answer = await outside.inject({
    method: 'POST',
    url: '/1/indexes/*/queries',
    headers: { 'content-type': 'text/plain' },
    payload: JSON.stringify({ requests: [{ indexName: 'stage_pa_explore_content', query, facetFilters }] }),
  })
  // One request was sent, so there is one result.
  return answer.json<ContentSearchAnswer>().results[0]!.hits
}

test('each popular search finds something in both languages', async () => {
  const { mealPlan, snacks, vegetables, ketones, breakfast } = messages
  for (const message of [mealPlan, snacks, vegetables, ketones, breakfast])
    for (const language of ['en', 'es'] as const) {
      const word = textOf(sayIn(language), message)
      const languages = (await search(word, [BOTH])).map(({ __i18n_lang }) => __i18n_lang)
      // The word is compared with itself only so that a failure shows which search went wrong.
      expect([word, new Set(languages).size]).toEqual([word, 2])
      expect([word, languages[0]]).toEqual([word, `${language}-US`])
    }
})

// In the last row the gentle start fails both alternatives: it lacks the plan "reversal" and has
// the excluded one.
test.each<[string, string[][], expected: [gentleStart: boolean, carbs: boolean, spanish: boolean]]>([
  ['no filters', [], [true, true, true]],
  ['one language', [ENGLISH], [true, true, false]],
  ['a plan', [ENGLISH, [`care_protocols.name:${NON_CLINICAL}`]], [true, false, false]],
  [
    'a plan, or all but another one',
    [BOTH, ['care_protocols.name:reversal', `care_protocols.name:-${NON_CLINICAL}`]],
    [false, true, true],
  ],
])('%s: lists must all hold, their values are alternatives', async (_, filters, expected) => {
  // An empty query has no word that could be missing, so the filters alone decide.
  const ids = (await search('', filters)).map(({ objectID }) => objectID)
  expect(
    ['a-gentle-start-en', 'understanding-30-grams-of-carbs-on-zelto-en', 'a-quiet-evening-es'].map(id =>
      ids.includes(id),
    ),
  ).toEqual(expected)
})

// "bread" alone would find the keto bread, so the last query shows that one unknown word rules an
// item out.
test('all words count, by their beginnings, without accents and in any order', async () => {
  const first = async (query: string) => (await search(query, [BOTH]))[0]?.objectID
  expect(await first('ENSALADA salmon')).toBe('salmon-salad-es')
  expect(await first('bread ket')).toBe('keto-bread-en')
  expect(await first('bread submarine')).toBeUndefined()
})
