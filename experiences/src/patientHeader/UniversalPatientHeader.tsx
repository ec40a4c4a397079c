import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { subMonths } from '@zelto/utils/days'
import { useQuery } from '@zelto/utils/graphql'
import { type PatientDetails } from '@zelto/wire/staffPatient'
import { PatientNotLoaded } from '../staffViews/NotLoaded'
import { readingWindow } from '../staffViews/readingWindow'
import { findPageId } from './headerFacts'
import { GET_PATIENT_DETAILS_AND_FLAGS } from './patientHeaderQuery'
import { UniversalPatientHeaderLayout } from './UniversalPatientHeaderLayout'

interface Props {
  /** The patient's user id. */
  id: string
  /** Where the name leads to. */
  supUrl: string
  /** Called after each rendering of the header. */
  onRender: () => void
}

/** Tells at the top of a patient's page who they are, and how they stand in the programme. */
export const UniversalPatientHeader = ({ id, supUrl, onRender }: Props) => {
  const { loading, error, data } = useQuery<{ user: PatientDetails | null }>(GET_PATIENT_DETAILS_AND_FLAGS, {
    variables: { id, ...readingWindow(now => subMonths(now, 1)) },
    fetchPolicy: 'network-only',
  })
  const patient = data?.user
  // Once it is there, it stays while it is read again.
  if (loading && !patient) return <Spinner />
  const pageId = findPageId(window.location.href)
  // Nobody may take the patient of another page for this one.
  const isOther = pageId !== undefined && pageId !== String(patient?.id)
  if (isOther || (error && !patient)) return <PatientNotLoaded />
  return patient ? <UniversalPatientHeaderLayout key={patient.id} {...{ patient, supUrl, onRender }} /> : null
}

export const UniversalPatientHeaderExperience = withZelto(UniversalPatientHeader)
