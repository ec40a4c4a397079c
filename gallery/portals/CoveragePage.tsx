import { Heading2 } from '@zelto/components/text/textFamily'
import { PatientCoverageExperience } from '@zelto/experiences/patientCoverage/PatientCoverage'
import { GET_PATIENT } from '@zelto/experiences/patientCoverage/patientCoverageQueries'
import { getFirstName, getLastName } from '@zelto/experiences/patientCoverage/readers/patientReaders'
import { useQuery } from '@zelto/utils/graphql'
import { type Patient } from '@zelto/wire/insurance'
import { useState } from 'react'
import { View } from 'react-native'
import { namesOf } from '../../backend/people'
import { makePeople } from '../../backend/samplePeople'
import { readProperties } from './readProperties'
import { StaffPage } from './StaffPage'
import { Choices } from './StandInStrip'

/** Their names, by their Zelto IDs. */
const PATIENTS = Object.fromEntries(makePeople().map(person => [person.zeltoId, namesOf(person).join(' ')]))

const PROPERTIES = ['structuredPayersEnabled', 'isEaUser'] as const

/** The one who is in the address, and may have come later than the sample people. */
const firstId = () => new URLSearchParams(window.location.search).get('zeltoId') ?? Object.keys(PATIENTS)[0]!

/**
 * Names the page, and so the browser's tab. The patient's name comes first, since staff have several patients open. It comes from
 * what the editor below has loaded, also after each save.
 */
const Title = ({ zeltoId }: { zeltoId: string }) => {
  const { data } = useQuery<{ patient: Patient | null }>(GET_PATIENT, {
    variables: { patientId: zeltoId },
    fetchPolicy: 'cache-only',
  })
  if (!data?.patient) return <Heading2>Patient coverage</Heading2>
  const name = [getFirstName(data.patient), getLastName(data.patient)].filter(Boolean).join(' ')
  return <Heading2>{`${name || `Zelto ID ${zeltoId}`}: Patient coverage`}</Heading2>
}

/** The insurance of each sample person, as staff see it. */
export const CoveragePage = () => {
  const [current, setCurrent] = useState(firstId)
  return (
    <StaffPage
      choices={<Choices label="Patient" choices={PATIENTS} chosen={current} onChoose={setCurrent} />}
    >
      <View style={{ padding: 16, gap: 16 }}>
        <Title zeltoId={current} />
        <PatientCoverageExperience
          structuredPayersEnabled
          {...readProperties(PROPERTIES)}
          zeltoId={current}
        />
      </View>
    </StaffPage>
  )
}
