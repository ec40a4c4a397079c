import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { subMonths } from '@zelto/utils/days'
import { type PatientDetails } from '@zelto/wire/staffPatient'
import { PatientNotLoaded } from '../staffViews/NotLoaded'
import { OutdatedNotice } from '../staffViews/OutdatedNotice'
import { usePatientRecord } from '../staffViews/usePatientRecord'
import { getPatientIdFromUrl } from './headerFacts'
import { GET_PATIENT_DETAILS_AND_FLAGS } from './patientHeaderQuery'
import { UniversalPatientHeaderLayout } from './UniversalPatientHeaderLayout'

interface Props {
  /** The patient's user id. */
  id: string
  /** The URL of the patient's record in the staff portal. It opens when the name is pressed. */
  supUrl: string
  /** Called after each rendering of the header. */
  onRender: () => void
}

/** Loads a patient and shows staff, at the top of the patient's page, who this is and how the treatment stands. */
export const UniversalPatientHeader = ({ id, supUrl, onRender }: Props) => {
  const { patient, isLoading, hasFailed, isOutdated, reload } = usePatientRecord<PatientDetails>(
    GET_PATIENT_DETAILS_AND_FLAGS,
    { id, firstDay: now => subMonths(now, 1) },
  )
  // During a later load, the header stays visible.
  if (isLoading && !patient) return <Spinner />

  // The URL of most pages contains the patient's id as well. If the page passes another `id`, such as that of the patient
  // before, staff would take one patient for the other. An error is safer.
  const idInUrl = getPatientIdFromUrl(window.location.href)
  const isWrongPatient = idInUrl !== undefined && idInUrl !== String(patient?.id)
  if (isWrongPatient || (hasFailed && !patient)) return <PatientNotLoaded />

  // The back end knows no patient with this `id`, and the URL names none either. Then the page isn't about a patient.
  if (!patient) return null
  return (
    <>
      {isOutdated && <OutdatedNotice tryAgain={reload} />}
      <UniversalPatientHeaderLayout key={patient.id} {...{ patient, supUrl, onRender }} />
    </>
  )
}

export const UniversalPatientHeaderExperience = withZelto(UniversalPatientHeader)
