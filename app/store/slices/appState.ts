import { createReducer } from '../createReducer'
import {
  backgroundApp,
  foregroundApp,
  setSanityLastRefreshedAt,
  setSideMenuVisible,
  setZeltoAssistantParentTabName,
  setZeltoAssistantSearchTerm,
} from '../creators/appState'
import { type RootState } from '../rootReducer'

export interface AppStateSliceState {
  /** Whether the app is on the screen, and not in the background. */
  foreground: boolean
  isSideMenuVisible: boolean
  /** The tab from which the assistant's search was opened. */
  zeltoAssistantParentTabName: string
  zeltoAssistantSearchTerm: string
  /** When an applicant's screens last refreshed their content, in milliseconds since the epoch. */
  sanityLastRefreshedAt: number | null
}

const initial: AppStateSliceState = {
  foreground: true,
  isSideMenuVisible: false,
  zeltoAssistantParentTabName: '',
  zeltoAssistantSearchTerm: '',
  sanityLastRefreshedAt: null,
}

export const appState = createReducer(initial, mergeOn => {
  mergeOn(foregroundApp, () => ({ foreground: true }))
  mergeOn(backgroundApp, () => ({ foreground: false }))
  mergeOn(setSideMenuVisible, ({ payload }) => ({ isSideMenuVisible: payload }))
  mergeOn(setZeltoAssistantParentTabName, ({ payload }) => ({ zeltoAssistantParentTabName: payload }))
  mergeOn(setZeltoAssistantSearchTerm, ({ payload }) => ({ zeltoAssistantSearchTerm: payload }))
  mergeOn(setSanityLastRefreshedAt, ({ payload }) => ({ sanityLastRefreshedAt: payload }))
})

export const selectIsAppForegrounded = ({ appState }: RootState) => appState.foreground
export const selectIsAppBackgrounded = ({ appState }: RootState) => !appState.foreground
export const selectIsSideMenuVisible = ({ appState }: RootState) => appState.isSideMenuVisible
export const selectZeltoAssistantParentTabName = ({ appState }: RootState) =>
  appState.zeltoAssistantParentTabName
export const selectZeltoAssistantSearchTerm = ({ appState }: RootState) => appState.zeltoAssistantSearchTerm
export const selectLastRefreshedAt = ({ appState }: RootState) => appState.sanityLastRefreshedAt
