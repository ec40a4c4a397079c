/*
 * Turns the back end's answer about the care team into the names that the app uses, and keeps it
 * in the store. The two field maps pair each app name with its name in the answer, `parseCareTeam`
 * applies them, and the reducer gets that parser along with the three load actions.
 */
import { fieldMap } from '@zelto/utils/fieldMap'
import { type CareTeamAnswer, type CareTeamMember } from '@zelto/wire/carePlan'
import { createCarePlanReducer } from '../createCarePlanReducer'
import { getUserCareTeamFailure, getUserCareTeamRequest, getUserCareTeamSuccess } from '../creators/carePlan'
import { type RootState } from '../rootReducer'

const memberFields = fieldMap<CareTeamMember>()({ fullname: 'fullname', photoUrl: 'photo_url' })
const coachFields = fieldMap<NonNullable<CareTeamAnswer['permanent_coach']>>()({
  fullname: 'fullname',
  photoUrl: 'photo_url',
  title: 'title',
  operatorId: 'operator_id',
  operatorBio: 'operator_bio',
})

/**
 * A missing permanent coach is read from an empty object, while the other three members go through
 * `readOrNull`.
 */
const parseCareTeam = (team: CareTeamAnswer) => ({
  permanentCoach: coachFields.read(team.permanent_coach ?? {}),
  coveringCoach: memberFields.readOrNull(team.covering_coach),
  permanentClinician: memberFields.readOrNull(team.permanent_clinician),
  coveringClinician: memberFields.readOrNull(team.covering_clinician),
})

export type UserCareTeam = ReturnType<typeof parseCareTeam>

/**
 * Without a team the result is null, since `parseCareTeam` would throw on it.
 */
export const userCareTeam = createCarePlanReducer(
  { request: getUserCareTeamRequest, success: getUserCareTeamSuccess, failure: getUserCareTeamFailure },
  (team): UserCareTeam | null => (team ? parseCareTeam(team) : null),
)

export const selectUserCareTeam = ({ userCareTeam }: RootState) => userCareTeam.data
export const selectUserCareTeamIsFetching = ({ userCareTeam }: RootState) => userCareTeam.isFetching
export const selectUserCareTeamError = ({ userCareTeam }: RootState) => userCareTeam.error
