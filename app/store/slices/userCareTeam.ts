import { slice } from '../slice'

interface Person {
  fullname?: string
  photoUrl?: string | null
}

export interface UserCareTeam {
  permanentCoach: Person & { title?: string; operatorId?: number; operatorBio?: string }
  coveringCoach: Person | null
  permanentClinician: Person | null
  coveringClinician: Person | null
}

export interface UserCareTeamSliceState {
  isFetching: boolean
  error: string | null
  data: UserCareTeam | null
}

const initial: UserCareTeamSliceState = { isFetching: false, error: null, data: null }

export const userCareTeam = slice(initial)
