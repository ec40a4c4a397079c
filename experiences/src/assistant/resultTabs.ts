// The tabs above the results of the assistant. Each kind of results has one, and "All" has them together.

import { type AssistantKind } from '@zelto/wire/assistant'
import { type ContentType } from '@zelto/wire/collections'
import { type ContentItem } from '../discover/ContentItem'

export const ALL_TAB = 'all'
export const COMMUNITY_TAB = 'communityPostsTab'
const CHAT_TAB = 'chatMessagesTab'

interface KindTab {
  id: string
  /** English in every language. */
  name: string
  /** What the back end calls the results of this tab. */
  kind: AssistantKind
  /** The types that the same results have as content items. */
  types: ContentType[]
}

const KIND_TABS: KindTab[] = [
  { id: 'recipesTab', name: 'Recipes', kind: 'recipe', types: ['thirdPartyRecipe', 'recipe'] },
  { id: 'foodTab', name: 'Food', kind: 'food', types: ['grocery', 'restaurant', 'food'] },
  { id: 'articlesTab', name: 'Articles', kind: 'article', types: ['article'] },
  { id: COMMUNITY_TAB, name: 'Community', kind: 'community-post', types: ['communityPost'] },
  { id: CHAT_TAB, name: 'Messages', kind: 'chat-message', types: ['chatMessage'] },
]

/**
 * Returns the content types under a tab, which is given by its id, such as "foodTab". The list is empty for "All", and for the
 * tab of the chat messages if they are hidden.
 */
export const getResultTypesByTabIndex = (tabId: string, chatMessagesEnabled: boolean): ContentType[] => {
  if (tabId === CHAT_TAB && !chatMessagesEnabled) return []
  return KIND_TABS.find(({ id }) => id === tabId)?.types ?? []
}

/** Returns the results that are listed under a tab. "All" lists everything but hidden chat messages. */
export const resultsUnder = (tabId: string, results: ContentItem[], chatMessagesEnabled: boolean) => {
  const visibleResults = chatMessagesEnabled ? results : results.filter(({ type }) => type !== 'chatMessage')
  const types = getResultTypesByTabIndex(tabId, chatMessagesEnabled)
  return types.length ? visibleResults.filter(({ type }) => types.includes(type)) : visibleResults
}

export interface AssistantNavItem {
  message: { id: string; defaultMessage: string }
  values: { itemsCount: number }
}

const navItem = (id: string, name: string, itemsCount: number): AssistantNavItem => ({
  message: { id, defaultMessage: itemsCount ? `${name} ({itemsCount})` : name },
  values: { itemsCount },
})

/**
 * Returns the visible tabs, each with a number: "All", and the tabs of the kinds in `resultTabs`. The number of "All" is how many
 * results the search has found, including the chat messages where those are hidden.
 */
export const generateZeltoAssistantNavItems = (
  results: ContentItem[],
  resultTabs: AssistantKind[],
  chatMessagesEnabled: boolean,
): AssistantNavItem[] => {
  const tabs = KIND_TABS.filter(
    ({ id, kind }) => resultTabs.includes(kind) && (id !== CHAT_TAB || chatMessagesEnabled),
  )
  const countOf = ({ types }: KindTab) => results.filter(({ type }) => types.includes(type)).length
  const foundCount = results.length
  return [navItem(ALL_TAB, 'All', foundCount), ...tabs.map(tab => navItem(tab.id, tab.name, countOf(tab)))]
}
