import { randomUUID } from 'node:crypto'
import type { AssistantKind, AssistantSearchData } from '@zelto/wire/assistant'
import { localeOfPerson } from '../content/Locale'
import { findByWords } from '../contentSearch/findByWords'
import { requireProfile } from '../people'
import type { Feature } from '../server/Feature'
import { ASSISTANT_SCHEMA } from './assistantSchema'
import { chatEntries } from './chatEntries'
import { communityEntries } from './communityEntries'
import { contentEntries, foodEntries, outsideRecipeEntries } from './contentEntries'

const KINDS: AssistantKind[] = ['recipe', 'food', 'article', 'community-post', 'chat-message']

/** Searches everything that the programme offers a person, and what they have written with their care team. */
export const assistant: Feature = {
  schema: ASSISTANT_SCHEMA,
  createResolvers: ({ person, site, context }) => ({
    assistantSearchResults: ({
      query,
      zeltoId,
    }: {
      query: string
      zeltoId: string
    }): AssistantSearchData['assistantSearchResults'] => {
      const { photoUrl } = requireProfile(person, zeltoId)
      const locale = localeOfPerson(person, site, context)
      const entries = [
        ...contentEntries(locale),
        ...outsideRecipeEntries(locale),
        ...foodEntries(locale),
        ...communityEntries(locale),
        ...chatEntries(person, locale),
      ]
      const found = findByWords(entries, query, ({ texts }) => texts)
      return {
        zeltoId,
        query,
        resultId: randomUUID(),
        patientPhotoUrl: photoUrl && site + photoUrl,
        resultsCount: found.length,
        contentTypesToDisplay: KINDS,
        searchResultContentItems: found.map(({ item, place }) => ({
          ...item.result,
          // The earlier the text in which the words were found, the more relevant is the result.
          overallRelevanceScore: 1 / (place + 1),
        })),
      }
    },
  }),
}
