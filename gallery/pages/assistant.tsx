/*
 * Shows the assistant's search input and its answers, with a client and a store that live in
 * memory. A sample picks a client that finds results, finds none or fails, and Assistant passes it
 * on together with the search term, which it keeps in state. The clients ignore the term, so a new
 * search gets the same answer.
 */
import { ZeltoAssistantContent } from '@zelto/experiences/assistant/ZeltoAssistantContent'
import { ZeltoAssistantSearchInput } from '@zelto/experiences/assistant/ZeltoAssistantSearchInput'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type AssistantResult, type AssistantSearchData } from '@zelto/wire/assistant'
import { type FoodQuantity } from '@zelto/wire/foods'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Kept } from '../Kept'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({ screen: { width: '100%', height: 640 } })

const grams = (amount: number): FoodQuantity => ({ amount, unit: { abbreviation: 'g', label: 'gram' } })
const coach = { id: 'alex', fullName: 'Alex Moreno', photoUrl: pictures.person.uri }
/**
 * Spread into both chat messages, which therefore share their time and coach and differ in
 * isToUser.
 */
const message = { sentOnDateUtc: '2026-03-02T10:00:00Z', coach }

/**
 * The type decides which field holds the content, such as recipeContentItem for 'recipe', so the
 * two have to be changed together.
 */
const results: AssistantResult[] = [
  {
    type: 'recipe',
    recipeContentItem: {
      baseFoodData: { id: 'salad', name: 'Salmon salad with eggs', picture: pictures.good.uri },
      nutritionalInformation: {
        carbohydrate: grams(12),
        protein: grams(70),
        fat: grams(50),
        calories: 800,
        servingSize: grams(600),
      },
      recipeData: { totalTime: 15, servings: 2, url: 'https://www.example.com/salad' },
    },
  },
  {
    type: 'article',
    articleContentItem: { id: 'plate', title: 'How to plan your plate', previewText: 'Half of it is green.' },
  },
  {
    type: 'community-post',
    communityPost: {
      id: 'post',
      content: 'My first salad from my own garden!',
      likesCount: 3,
      commentsCount: 1,
      author: 'Priya',
      createdDateUtc: '2026-03-02T10:00:00Z',
    },
  },
  {
    type: 'chat-message',
    chatMessage: { id: '1', content: 'Which salad do you like best?', isToUser: true, ...message },
  },
  {
    type: 'chat-message',
    chatMessage: { id: '2', content: 'The one with salmon.', isToUser: false, ...message },
  },
]

/**
 * Even an empty list gives a complete answer, which sets a search without results apart from one
 * that failed.
 */
const answerTo = (found: AssistantResult[]): AssistantSearchData => ({
  assistantSearchResults: {
    resultId: 'sample',
    patientPhotoUrl: pictures.person.uri,
    contentTypesToDisplay: null,
    searchResultContentItems: found,
  },
})

/**
 * The object has query and nothing else, and the cast by way of unknown hides that from the
 * compiler. Content that called another method of the client would fail at run time.
 */
const clientWith = (query: () => Promise<object>) => ({ query }) as unknown as GraphQLClient
const finding = clientWith(async () => ({ data: answerTo(results) }))
const findingNothing = clientWith(async () => ({ data: answerTo([]) }))
/**
 * The failure is a promise that resolves with an error field, not one that rejects, so a catch
 * around the query wouldn't see it.
 */
const failing = clientWith(async () => ({ error: new Error('sample') }))

const store = {
  // The cast to never lets the value pass for whatever type is expected, so its shape isn't
  // checked here.
  getJSONObject: async () => ({ result: 'success', value: { history: ['salad', 'pizza'] } as never }),
  // Writes are dropped, so a later read gives the same two entries.
  setJSONObject: async () => {},
}

/**
 * A default applies only to undefined, so term="" stays empty and shows the state before a search.
 */
const Assistant = ({ gqlClient, term = 'salad' }: { gqlClient: GraphQLClient; term?: string }) => {
  const [searchTerm, setSearchTerm] = useState(term)
  return (
    <View style={styles.screen}>
      <ZeltoAssistantContent
        searchTerm={searchTerm}
        handleSearch={setSearchTerm}
        handleOpenContent={noop}
        parentComponentName=""
        zeltoClientStore={store}
        captureException={noop}
        cardFeedbackEnabled
        chatMessagesEnabled
        gqlClient={gqlClient}
        analyticsClient={{ logClickEvent: noop, logViewEvent: noop }}
      />
    </View>
  )
}

export const assistant: Page = {
  title: 'Assistant',
  samples: {
    // Kept calls the function with a value and a change handler, which go on to the input under
    // its own prop names.
    ZeltoAssistantSearchInput: () => (
      <Kept start="salad">
        {(value, onSearchChange) => <ZeltoAssistantSearchInput {...{ value, onSearchChange }} isSearching />}
      </Kept>
    ),
    'ZeltoAssistantContent: before a search': () => <Assistant gqlClient={finding} term="" />,
    'ZeltoAssistantContent: with results': () => <Assistant gqlClient={finding} />,
    'ZeltoAssistantContent: without any': () => <Assistant gqlClient={findingNothing} />,
    'ZeltoAssistantContent: after an error': () => <Assistant gqlClient={failing} />,
  },
}
