import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { COMMUNITY_TAB, DISCOVER_TAB } from '../../navigation/screenIds'

const LABELS: Partial<Record<string, MessageDescriptor>> = {
  [COMMUNITY_TAB]: messages.searchCommunityPosts,
  [DISCOVER_TAB]: messages.searchArticlesAndRecipes,
}

/** Returns the placeholder for the assistant's search bar and button. It names what people search for on the tab with this id. */
export const setPlaceholderMessage = (tabId: string) => LABELS[tabId] ?? messages.searchZelto
