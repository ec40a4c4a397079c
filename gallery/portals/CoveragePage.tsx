import { Button } from '@zelto/components/buttons/Button'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Heading2, Heading3 } from '@zelto/components/text/textFamily'
import { PatientCoverageExperience } from '@zelto/experiences/patientCoverage/PatientCoverage'
import { findUsers } from '@zelto/experiences/patientLookup/findUsers'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useState } from 'react'
import { View } from 'react-native'
import { makePeople, namesOf } from '../../backend/people'
import { readProperties } from './readProperties'
import { StaffPage } from './StaffPage'

const PATIENTS = makePeople().map(person => ({ name: namesOf(person).join(' '), zeltoId: person.zeltoId }))

const PROPERTIES = ['structuredPayersEnabled', 'isEaUser'] as const

/** The one who is in the address, and may have come later than the sample people. */
const firstId = () => new URLSearchParams(window.location.search).get('zeltoId') ?? PATIENTS[0]!.zeltoId

/** The name as it is by now. */
const Name = withZelto(({ client, zeltoId }: { client?: RestClient; zeltoId: string }) => {
  const { data, hasFailed } = useLoad(async () => (await findUsers(client!, zeltoId))[0] ?? false, zeltoId)
  if (!data && !hasFailed) return null
  const name = [data?.first_name, data?.last_name].filter(Boolean).join(' ')
  return <Heading3>{name || `Zelto ID ${zeltoId}`}</Heading3>
})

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
