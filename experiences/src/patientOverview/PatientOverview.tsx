import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { subWeeks } from '@zelto/utils/days'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { PatientNotLoaded } from '../staffViews/NotLoaded'
import { OutdatedNotice } from '../staffViews/OutdatedNotice'
import { usePatientRecord } from '../staffViews/usePatientRecord'
import { PatientOverviewLayout } from './PatientOverviewLayout'
import { GET_PATIENT_OVERVIEW_AND_OBSERVATIONS } from './patientOverviewQuery'

interface Props {
  /** The patient's user id. */
  id: string
}

/** Loads a patient's readings of the last two weeks and other facts, and shows staff how the patient is doing. */
export const PatientOverview = ({ id }: Props) => {
  const { patient, isLoading, hasFailed, isOutdated, reload } = usePatientRecord<PatientOverviewData>(
    GET_PATIENT_OVERVIEW_AND_OBSERVATIONS,
    { id, firstDay: now => subWeeks(now, 2) },
  )
  if (patient)
    return (
      <>
        {isOutdated && <OutdatedNotice tryAgain={reload} />}
        <PatientOverviewLayout patient={patient} />
      </>
    )
  if (isLoading) return <Spinner />
  return hasFailed ? <PatientNotLoaded /> : null
}

export const PatientOverviewExperience = withZelto(PatientOverview)
