import { type AssistantKind } from '@zelto/wire/assistant'
import { type ContentType } from '@zelto/wire/collections'
import { type ContentItem } from '../discover/ContentItem'

interface ResultTab {
  id: string
  /** English in every language. */
  name: string
  /** It is shown only if results of this kind are to be shown. */
  kind?: AssistantKind
  types: ContentType[]
}

export const ALL_TAB = 'all'
export const COMMUNITY_TAB = 'communityPostsTab'
const CHAT_TAB = 'chatMessagesTab'

const TABS: ResultTab[] = [
  { id: ALL_TAB, name: 'All', types: [] },
  { id: 'recipesTab', name: 'Recipes', kind: 'recipe', types: ['thirdPartyRecipe', 'recipe'] },
  { id: 'foodTab', name: 'Food', kind: 'food', types: ['grocery', 'restaurant', 'food'] },
  { id: 'articlesTab', name: 'Articles', kind: 'article', types: ['article'] },
  { id: COMMUNITY_TAB, name: 'Community', kind: 'community-post', types: ['communityPost'] },
  { id: CHAT_TAB, name: 'Messages', kind: 'chat-message', types: ['chatMessage'] },
]

/** The types of content under a tab. None stands for all. */
export const getResultTypesByTabIndex = (id: string, chatMessagesEnabled: boolean): ContentType[] =>
  id === CHAT_TAB && !chatMessagesEnabled ? [] : (TABS.find(tab => tab.id === id)?.types ?? [])

export interface AssistantNavItem {
  message: { id: string; defaultMessage: string }
  values: { itemsCount: number }
}

/** The tabs that are shown, each with the count of its results. */
export const generateZeltoAssistantNavItems = (
  results: ContentItem[],
  kinds: AssistantKind[],
  chatMessagesEnabled: boolean,
): AssistantNavItem[] =>
  TABS.flatMap(({ id, name, kind, types }) => {
    if (kind && !kinds.includes(kind)) return []
    if (id === CHAT_TAB && !chatMessagesEnabled) return []
    const itemsCount = kind ? results.filter(({ type }) => types.includes(type)).length : results.length
    const defaultMessage = itemsCount ? `${name} ({itemsCount})` : name
    return { message: { id, defaultMessage }, values: { itemsCount } }
  })

/** The results under a tab. Where the messages of the chat are hidden, "All" has none of them, although it counts them. */
export const resultsUnder = (id: string, results: ContentItem[], chatMessagesEnabled: boolean) => {
  const types = getResultTypesByTabIndex(id, chatMessagesEnabled)
  if (types.length) return results.filter(({ type }) => types.includes(type))
  return chatMessagesEnabled ? results : results.filter(({ type }) => type !== 'chatMessage')
}
