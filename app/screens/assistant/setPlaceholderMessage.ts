import { messages } from '@zelto/translations/messages'
import { COMMUNITY_TAB, DISCOVER_TAB } from '../../navigation/screenIds'

const LABELS = {
  [COMMUNITY_TAB]: messages.searchCommunityPosts,
  [DISCOVER_TAB]: messages.searchArticlesAndRecipes,
}

/** What the assistant's field and button say on the tab with this name. */
export const setPlaceholderMessage = (tab: string) =>
  (LABELS as Partial<typeof LABELS>)[tab as keyof typeof LABELS] ?? messages.searchZelto
