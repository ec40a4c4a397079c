import { ActionType } from '../actionTypes'
import { type RootState } from '../rootReducer'
import { sets, slice } from '../slice'

export interface AppStateSliceState {
  foreground: boolean
  background: boolean
  isSideMenuVisible: boolean
  /** The tab from which the assistant's search was opened. */
  zeltoAssistantParentTabName: string
  zeltoAssistantSearchTerm: string
  /** When an applicant's screens last loaded their content anew, in milliseconds since the epoch. */
  sanityLastRefreshedAt: number | null
}

const initial: AppStateSliceState = {
  foreground: true,
  background: false,
  isSideMenuVisible: false,
  zeltoAssistantParentTabName: '',
  zeltoAssistantSearchTerm: '',
  sanityLastRefreshedAt: null,
}

export const appState = slice(initial, {
  [ActionType.APP_FOREGROUNDED]: () => ({ foreground: true, background: false }),
  [ActionType.APP_BACKGROUNDED]: () => ({ foreground: false, background: true }),
  [ActionType.SET_SIDE_MENU_VISIBLE]: sets('isSideMenuVisible'),
  [ActionType.SET_ZELTO_ASSISTANT_PARENT_TAB_NAME]: sets('zeltoAssistantParentTabName'),
  [ActionType.SET_ZELTO_ASSISTANT_SEARCH_TERM]: sets('zeltoAssistantSearchTerm'),
  [ActionType.SET_SANITY_UI_REFRESH]: sets('sanityLastRefreshedAt'),
})

export const selectIsAppForegrounded = ({ appState }: RootState) => appState.foreground
export const selectIsAppBackgrounded = ({ appState }: RootState) => appState.background
export const selectIsSideMenuVisible = ({ appState }: RootState) => appState.isSideMenuVisible
export const selectZeltoAssistantParentTabName = ({ appState }: RootState) =>
  appState.zeltoAssistantParentTabName
export const selectZeltoAssistantSearchTerm = ({ appState }: RootState) => appState.zeltoAssistantSearchTerm
export const selectLastRefreshedAt = ({ appState }: RootState) => appState.sanityLastRefreshedAt
