import { initTranslationHelpers, intlFor } from '@zelto/utils/messages'
import { createStore } from '../store/createStore'
import { bindStore } from '../store/currentStore'
import { type RootState } from '../store/rootReducer'
import { APP_URL, ENROLLMENT_APP_URL, UrlEnvironment } from '../store/urlEnvironments'

const { LOCALHOST } = UrlEnvironment
const config = {
  websiteURL: APP_URL[LOCALHOST],
  enrollmentURL: ENROLLMENT_APP_URL[LOCALHOST],
  urlEnvironment: LOCALHOST,
}

/** A store of the test's own, on which everything outside of screens works too. */
export const testStore = (state: Partial<RootState> = {}) => {
  const { store } = createStore({ config, ...state })
  bindStore(store)
  initTranslationHelpers(intlFor('en'))
  return store
}
