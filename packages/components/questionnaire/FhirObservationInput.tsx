import { cloneDeep } from '@zelto/utils/values'
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { Input } from '../forms/Input'
import { readNumber } from './answers'
import { asMessage } from './asMessage'
import { type Observation } from './fhir'
import { nonNumericError } from './validateAnswer'

interface FieldProps {
  /** Its value is only read when the field appears. Later values don't replace what the person has typed. */
  observation: Observation
  /**
   * Called with the updated observation when its field appears and at each change of the text. If `observation` has members, each
   * member has a field, and is passed alone. Several calls may then come before the next render, so the caller puts the member into
   * the latest state: `setMembers(members => members.map(…))`.
   */
  setObservation: (changed: Observation) => void
}

const ObservationField = ({ observation, setObservation }: FieldProps) => {
  const { code, valueQuantity } = observation
  const [text, setText] = useState(String(valueQuantity?.value ?? ''))
  const value = readNumber(text)

  const reportValue = useEffectEvent(() =>
    setObservation({ ...cloneDeep(observation), valueQuantity: { ...valueQuantity, value } }),
  )
  useEffect(() => reportValue(), [text])

  return (
    <Input
      labelMessage={asMessage(code?.text)}
      insetText={valueQuantity?.unit}
      errorText={text.trim() && value === undefined ? nonNumericError : undefined}
      value={text}
      onChangeText={setText}
      wrapperStyle={{ minWidth: 205 }}
    />
  )
}

interface Props extends FieldProps {
  /** Added above and below the field of each member. */
  verticalSpacer?: ReactElement
}

/**
 * A field for the value of an observation. If it has members, such as the two values of a blood pressure, each gets a
 * field.
 */
export const FhirObservationInput = ({ observation, setObservation, verticalSpacer }: Props) => {
  if (!observation.hasMember?.length)
    return <ObservationField observation={observation} setObservation={setObservation} />
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, width: '100%' }}>
      {observation.hasMember.map((member, index) => (
        <View key={member.id ?? index} style={{ maxWidth: '100%' }}>
          {verticalSpacer}
          <ObservationField observation={member} setObservation={setObservation} />
          {verticalSpacer}
        </View>
      ))}
    </View>
  )
}
