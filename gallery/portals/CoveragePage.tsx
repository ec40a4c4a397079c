import { Button } from '@zelto/components/buttons/Button'
import { Body } from '@zelto/components/text/textFamily'
import { useState } from 'react'
import { View } from 'react-native'
import { makePeople, namesOf } from '../../backend/people'
import { StaffPage } from './StaffPage'

const PATIENTS = makePeople().map(person => ({ name: namesOf(person).join(' '), zeltoId: person.zeltoId }))

/** The insurance of each sample person, as staff see it. */
const Patients = () => {
  const [zeltoId, setZeltoId] = useState(PATIENTS[0]!.zeltoId)
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <View role="group" aria-label="Patient" style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {PATIENTS.map(patient => (
          <Button
            key={patient.zeltoId}
            size="small"
            intent="secondary"
            appearance={patient.zeltoId === zeltoId ? 'solid' : 'outline'}
            labelMessage={patient.name}
            onPress={() => setZeltoId(patient.zeltoId)}
          />
        ))}
      </View>
      <Body>{zeltoId}</Body>
    </View>
  )
}

export const CoveragePage = () => (
  <StaffPage>
    <Patients />
  </StaffPage>
)
