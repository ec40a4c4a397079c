import { initTranslationHelpers, intlFor } from '@zelto/utils/messages'
import { createStore } from '../store/createStore'
import { bindStore } from '../store/currentStore'
import { type RootState } from '../store/rootReducer'
import { initialAuthState } from '../store/slices/auth'
import { APP_URL, ENROLLMENT_APP_URL, UrlEnvironment } from '../store/urlEnvironments'

const { LOCALHOST } = UrlEnvironment
const auth = { ...initialAuthState, token: 'token' }
const config = {
  websiteURL: APP_URL[LOCALHOST],
  enrollmentURL: ENROLLMENT_APP_URL[LOCALHOST],
  urlEnvironment: LOCALHOST,
}

/** Makes a new store, which code outside of screens uses too (`currentStore`). Somebody is logged in. */
export const testStore = (state: Partial<RootState> = {}) => {
  const { store } = createStore({ config, auth, ...state })
  bindStore(store)
  initTranslationHelpers(intlFor('en'))
  return store
}
