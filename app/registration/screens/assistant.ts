/*
 * Maps the assistant's screen and its smaller parts to their names, choosing a wrapper by the kind
 * of part, for `sessionScreens` to merge.
 */
import * as names from '../../navigation/screenIds'
import SearchBarBackButton from '../../screens/assistant/SearchBarBackButton'
import ZeltoAssistantButton from '../../screens/assistant/ZeltoAssistantButton'
import ZeltoAssistantScreen from '../../screens/assistant/ZeltoAssistantScreen'
import ZeltoAssistantSearchBar from '../../screens/assistant/ZeltoAssistantSearchBar'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'
import { StoreAndContext } from '../wrappers'

/**
 * Only the full screen takes the logged-in wrapper; the search bar and the button take
 * `StoreAndContext`. The back button is registered bare, so it gets nothing from a wrapper.
 */
export const assistantScreens = {
  [names.ZELTO_ASSISTANT_SCREEN_NAME]: within(FullWidthLoggedInScreen, ZeltoAssistantScreen),
  [names.ZELTO_ASSISTANT_SEARCHBAR]: within(StoreAndContext, ZeltoAssistantSearchBar),
  [names.ZELTO_ASSISTANT_BUTTON]: within(StoreAndContext, ZeltoAssistantButton),
  [names.SEARCH_BAR_BACK_BUTTON_NAME]: SearchBarBackButton,
}
