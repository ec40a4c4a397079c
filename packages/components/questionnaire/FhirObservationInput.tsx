import { cloneDeep } from '@zelto/utils/values'
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { Input } from '../forms/Input'
import { readNumber } from './answers'
import { asMessage } from './asMessage'
import { type Observation } from './fhir'
import { nonNumericError } from './validateAnswer'

interface FieldProps {
  /** Its value is only read when the field appears. After that, the text belongs to the person who types. */
  observation: Observation
  /**
   * Called at each change of a text, with the observation of that field. If `observation` has members, that is only one of
   * them: the caller finds it by its `id`. Also called when a field appears, so the caller gets those that stay empty, too.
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
