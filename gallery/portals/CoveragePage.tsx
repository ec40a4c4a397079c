import { Button } from '@zelto/components/buttons/Button'
import { Heading2, Heading3 } from '@zelto/components/text/textFamily'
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

const PATIENTS = makePeople().map(person => ({ name: namesOf(person).join(' '), zeltoId: person.zeltoId }))

const PROPERTIES = ['structuredPayersEnabled', 'isEaUser'] as const

/** The one who is in the address, and may have come later than the sample people. */
const firstId = () => new URLSearchParams(window.location.search).get('zeltoId') ?? PATIENTS[0]!.zeltoId

/** The name as it is by now: the editor below loads it anew after each save. */
const Name = ({ zeltoId }: { zeltoId: string }) => {
  const { data, loading } = useQuery<{ patient: Patient | null }>(GET_PATIENT, {
    variables: { patientId: zeltoId },
  })
  if (!data && loading) return null
  const name = [getFirstName(data?.patient), getLastName(data?.patient)].filter(Boolean).join(' ')
  return <Heading3>{name || `Zelto ID ${zeltoId}`}</Heading3>
}

/** The insurance of each sample person, as staff see it. */
const Patients = () => {
  const [current, setCurrent] = useState(firstId)
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Heading2>Patient coverage</Heading2>
      <View role="group" aria-label="Patient" style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {PATIENTS.map(patient => (
          <Button
            key={patient.zeltoId}
            size="small"
            intent="secondary"
            appearance={patient.zeltoId === current ? 'solid' : 'outline'}
            aria-pressed={patient.zeltoId === current}
            labelMessage={patient.name}
            onPress={() => setCurrent(patient.zeltoId)}
          />
        ))}
      </View>
      <PatientCoverageExperience
        structuredPayersEnabled
        {...readProperties(PROPERTIES)}
        zeltoId={current}
        headerComponent={<Name zeltoId={current} />}
      />
    </View>
  )
}

export const CoveragePage = () => (
  <StaffPage>
    <Patients />
  </StaffPage>
)
