import { Button } from '@zelto/components/buttons/Button'
import { Heading2, Heading3 } from '@zelto/components/text/textFamily'
import { PatientCoverageExperience } from '@zelto/experiences/patientCoverage/PatientCoverage'
import { useState } from 'react'
import { View } from 'react-native'
import { makePeople, namesOf } from '../../backend/people'
import { readProperties } from './readProperties'
import { StaffPage } from './StaffPage'

const PATIENTS = makePeople().map(person => ({ name: namesOf(person).join(' '), zeltoId: person.zeltoId }))

const PROPERTIES = ['structuredPayersEnabled', 'isEaUser'] as const

/** The one whose id is in the address, who may have come later than the sample people. Without an id it is the first. */
const firstPatient = () => {
  const asked = new URLSearchParams(window.location.search).get('zeltoId') ?? PATIENTS[0]!.zeltoId
  return PATIENTS.find(({ zeltoId }) => zeltoId === asked) ?? { name: `Zelto ID ${asked}`, zeltoId: asked }
}

/** The insurance of each sample person, as staff see it. */
const Patients = () => {
  const [current, setCurrent] = useState(firstPatient)
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Heading2>Patient coverage</Heading2>
      <View role="group" aria-label="Patient" style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {PATIENTS.map(patient => (
          <Button
            key={patient.zeltoId}
            size="small"
            intent="secondary"
            appearance={patient === current ? 'solid' : 'outline'}
            aria-pressed={patient === current}
            labelMessage={patient.name}
            onPress={() => setCurrent(patient)}
          />
        ))}
      </View>
      <PatientCoverageExperience
        structuredPayersEnabled
        {...readProperties(PROPERTIES)}
        zeltoId={current.zeltoId}
        headerComponent={<Heading3>{current.name}</Heading3>}
      />
    </View>
  )
}

export const CoveragePage = () => (
  <StaffPage>
    <Patients />
  </StaffPage>
)
