import { type PatientUser } from '@zelto/wire/patientUser'
import { type RootState } from '../../store/rootReducer'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { type ProfileResponse } from './queryLatestProfile'

/**
 * Returns the profile of a response, or undefined if the app can't use it:
 *
 * - For an applicant, it needs a care plan. The back end may have a profile before the treatment begins.
 * - If the response also has GraphQL errors, a missing field may only be unreadable. So the profile needs a care plan, without
 *   which patients have no tabs, and both ids, without which the app couldn't store anything for the person.
 */
export const usableProfile = (
  { data, error }: ProfileResponse,
  state: RootState,
): PatientUser | undefined => {
  const loaded = data?.patientUser
  if (!loaded) return undefined
  // If the response lacks the user id, the store may have it from the login.
  const profile = { ...loaded, userId: loaded.userId || selectUserId(state)! }
  const hasPlan = !!profile.currentPlanDefinition?.name?.value

  if (error) return hasPlan && profile.userId && profile.zeltoId ? profile : undefined
  const isApplicant = selectAccountType(state) === 'applicant'
  return hasPlan || !isApplicant ? profile : undefined
}
