import { setter } from '../actions'
import { ActionType } from '../actionTypes'

export const foregroundApp = () => ({ type: ActionType.APP_FOREGROUNDED })
export const backgroundApp = () => ({ type: ActionType.APP_BACKGROUNDED })
export const setSideMenuVisible = setter<boolean>(ActionType.SET_SIDE_MENU_VISIBLE)
export const setZeltoAssistantParentTabName = setter<string>(ActionType.SET_ZELTO_ASSISTANT_PARENT_TAB_NAME)
export const setZeltoAssistantSearchTerm = setter<string>(ActionType.SET_ZELTO_ASSISTANT_SEARCH_TERM)
/** In milliseconds since the epoch. */
export const setSanityLastRefreshedAt = setter<number>(ActionType.SET_SANITY_UI_REFRESH)
