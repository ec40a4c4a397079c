import type { ContentSearchAnswer, ContentSearchHit, ContentSearchRequest } from '@zelto/wire/contentSearch'
import { timeOf } from '../content/collections'
import { contentInAllLanguages, type ContentItem, textsInAllLanguages } from '../content/library'
import { makeLocale } from '../content/Locale'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { siteOf } from '../server/siteOf'
import { findByWords } from './findByWords'

const toHit = (item: ContentItem): ContentSearchHit => {
  const { id, type, title, preview, picture, language, plans, recipe } = item
  return {
    objectID: id,
    _type: type,
    [recipe ? 'name' : 'title']: title,
    preview_text: preview,
    hero_image: { image_url: picture },
    time_to_complete: timeOf(item),
    nutrition_facts: recipe && {
      protein: { amount: recipe.protein },
      carbohydrates: { amount: recipe.carbohydrates },
      serving_count: recipe.servings,
    },
    __i18n_lang: `${language}-US`,
    care_protocols: plans.map(name => ({ name })),
  }
}

/** The values that the app can filter by. */
const FACETS: Record<string, (item: ContentItem) => string[]> = {
  __i18n_lang: ({ language }) => [`${language}-US`],
  'care_protocols.name': ({ plans }) => plans,
}

/** Whether an item passes a filter such as "__i18n_lang:en-US" or, with "-" for "not", "care_protocols.name:-reversal". */
const passes = (item: ContentItem, filter: string) => {
  const [, facet = '', minus, value = ''] = /^(.*?):(-?)(.*)$/.exec(filter) ?? []
  const values = FACETS[facet]?.(item) ?? []
  return values.includes(value) !== !!minus
}

/** In a browser, the search client sends its JSON as plain text, which saves a CORS preflight request. */
const readRequests = (body: unknown) => {
  try {
    const { requests } = (typeof body === 'string' ? JSON.parse(body) : body) as ContentSearchRequest
    if (Array.isArray(requests)) return requests
  } catch {
    // Refused below.
  }
  throw new HttpError(400, 'The requests are missing.')
}

/** Simulates the hosted search service, which finds the articles and recipes of the programme in all languages. */
export const contentSearch: Feature = {
  addRoutes: (app, context) => {
    app.post('/1/indexes/:name/queries', async (request): Promise<ContentSearchAnswer> => {
      const { outsideUrl } = context
      // The language given here doesn't matter.
      const items = contentInAllLanguages(makeLocale('en', { site: siteOf(request), outsideUrl }))
      return {
        results: readRequests(request.body).map(({ query = '', facetFilters = [] }) => {
          const allowed = items.filter(item =>
            facetFilters.every(values => [values].flat().some(value => passes(item, value))),
          )
          const found = findByWords(allowed, query, item => textsInAllLanguages(item, items))
          return { hits: found.map(({ item }) => toHit(item)) }
        }),
      }
    })
  },
}
