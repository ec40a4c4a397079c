import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { COMMUNITY_TAB, DISCOVER_TAB } from '../../navigation/screenIds'

const LABELS: Partial<Record<string, MessageDescriptor>> = {
  [COMMUNITY_TAB]: messages.searchCommunityPosts,
  [DISCOVER_TAB]: messages.searchArticlesAndRecipes,
}

/** What the assistant's field and button say on the tab with this name. */
export const setPlaceholderMessage = (tab: string) => LABELS[tab] ?? messages.searchZelto
