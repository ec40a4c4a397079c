import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { subWeeks } from '@zelto/utils/days'
import { useQuery } from '@zelto/utils/graphql'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { PatientNotLoaded } from '../staffViews/NotLoaded'
import { readingWindow } from '../staffViews/readingWindow'
import { PatientOverviewLayout } from './PatientOverviewLayout'
import { GET_PATIENT_OVERVIEW_AND_OBSERVATIONS } from './patientOverviewQuery'

interface Props {
  /** The patient's user id. */
  id: string
}

/** Loads a patient's readings of the last two weeks and other facts, and shows staff how the patient is doing. */
export const PatientOverview = ({ id }: Props) => {
  const { loading, error, data } = useQuery<{ user: PatientOverviewData | null }>(
    GET_PATIENT_OVERVIEW_AND_OBSERVATIONS,
    { variables: { id, ...readingWindow(now => subWeeks(now, 2)) }, fetchPolicy: 'network-only' },
  )
  if (data?.user) return <PatientOverviewLayout patient={data.user} />
  if (loading) return <Spinner />
  return error ? <PatientNotLoaded /> : null
}

export const PatientOverviewExperience = withZelto(PatientOverview)
