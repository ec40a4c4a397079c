import type { ContentSearchAnswer, ContentSearchHit, ContentSearchRequest } from '@zelto/wire/contentSearch'
import { timeOf } from '../content/collections'
import { editionIn } from '../content/Edition'
import { allPieces, type Piece, textsOf } from '../content/library'
import { Refusal } from '../server/refusal'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { findByWords } from './findByWords'

const toHit = (piece: Piece): ContentSearchHit => {
  const { id, type, title, preview, picture, language, plans, recipe } = piece
  return {
    objectID: id,
    _type: type,
    [recipe ? 'name' : 'title']: title,
    preview_text: preview,
    hero_image: { image_url: picture },
    time_to_complete: timeOf(piece),
    nutrition_facts: recipe && {
      protein: { amount: recipe.protein },
      carbohydrates: { amount: recipe.carbohydrates },
      serving_count: recipe.servings,
    },
    __i18n_lang: `${language}-US`,
    care_protocols: plans.map(name => ({ name })),
  }
}

const FACETS: Record<string, (piece: Piece) => string[]> = {
  __i18n_lang: ({ language }) => [`${language}-US`],
  'care_protocols.name': ({ plans }) => plans,
}

/** Whether a filter such as "care_protocols.name:-reversal" lets a piece through. A "-" excludes what has the value. */
const passes = (piece: Piece, filter: string) => {
  const [, facet = '', minus, value = ''] = /^(.*?):(-?)(.*)$/.exec(filter) ?? []
  const values = FACETS[facet]?.(piece) ?? []
  return values.includes(value) !== !!minus
}

/** The client in a browser sends its JSON as plain text, so that no browser asks first whether it may. */
const readRequests = (body: unknown) => {
  try {
    const { requests } = (typeof body === 'string' ? JSON.parse(body) : body) as ContentSearchRequest
    if (Array.isArray(requests)) return requests
  } catch {
    // Refused below.
  }
  throw new Refusal(400, 'The requests are missing.')
}

/** The hosted search for everything that the programme has written. */
export const contentSearch: Subject = {
  start: (app, context) => {
    app.post('/1/indexes/:name/queries', async (request): Promise<ContentSearchAnswer> => {
      const { outsideUrl } = context
      const pieces = allPieces(editionIn('en', { site: siteOf(request), outsideUrl }))
      return {
        results: readRequests(request.body).map(({ query = '', facetFilters = [] }) => {
          const allowed = pieces.filter(piece =>
            facetFilters.every(values => [values].flat().some(value => passes(piece, value))),
          )
          const found = findByWords(allowed, query, piece => textsOf(piece, pieces))
          return { hits: found.map(({ item }) => toHit(item)) }
        }),
      }
    })
  },
}
