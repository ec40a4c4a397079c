import { type RootState } from './rootReducer'
import { selectAdaptationDaysFromUserProfile, selectCurrentPlanDefinitionName } from './slices/user'

/** What the analytics service knows about the person who uses the app. Reports rely on the names of these properties. */
export const selectAnalyticsUserProperties = (state: RootState) => {
  const { user } = state
  return {
    adaptation_date: user.adapted_on,
    adaptation_days: selectAdaptationDaysFromUserProfile(user),
    experiment_names: user.experiment_names,
    participant_type: user.participantType,
    participant_subtype: user.participantSubtype,
    product: 'pa',
    registration_date: user.registered_on,
    registration_days: user.daysOnZelto,
    user_id: String(user.userId),
    zelto_id: user.zeltoId,
    permanent_coach_id: user.permanentCoachId,
    plan_definition: selectCurrentPlanDefinitionName(state),
    preferred_language: user.preferredLanguage,
  }
}
