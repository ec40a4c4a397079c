import { type RootState } from '../store/rootReducer'
import { selectAuthToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import { PAClient } from './PAClient'

/** The patient API with the address and the token of the current session. */
export const patientApi = (state: RootState) => new PAClient(selectAuthToken(state), selectWebsiteURL(state))
