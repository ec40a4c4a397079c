import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

export const foregroundApp = creator(ActionType.APP_FOREGROUNDED)
export const backgroundApp = creator(ActionType.APP_BACKGROUNDED)
export const setSideMenuVisible = setter<boolean>(ActionType.SET_SIDE_MENU_VISIBLE)
export const setZeltoAssistantParentTabName = setter<string>(ActionType.SET_ZELTO_ASSISTANT_PARENT_TAB_NAME)
export const setZeltoAssistantSearchTerm = setter<string>(ActionType.SET_ZELTO_ASSISTANT_SEARCH_TERM)
/** In milliseconds since the epoch. */
export const setSanityLastRefreshedAt = setter<number>(ActionType.SET_SANITY_UI_REFRESH)
