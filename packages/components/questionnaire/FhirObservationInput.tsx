import { cloneDeep } from '@zelto/utils/values'
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { Input } from '../forms/Input'
import { nonNumericError, readNumber } from './answers'
import { type Observation } from './fhir'
import { messageOf } from './FhirQuestionItemInput'

interface FieldProps {
  observation: Observation
  setObservation: (changed: Observation) => void
}

const ObservationField = ({ observation, setObservation }: FieldProps) => {
  const { code, valueQuantity } = observation
  const [text, setText] = useState(String(valueQuantity?.value ?? ''))
  const value = readNumber(text)
  const report = useEffectEvent(() =>
    setObservation({ ...cloneDeep(observation), valueQuantity: { ...valueQuantity, value } }),
  )
  useEffect(() => report(), [text])
  return (
    <Input
      labelMessage={messageOf(code?.text)}
      insetText={valueQuantity?.unit}
      errorText={text.trim() && value === undefined ? nonNumericError : undefined}
      value={text}
      onChangeText={setText}
      wrapperStyle={{ minWidth: 205 }}
    />
  )
}

interface Props extends FieldProps {
  /** Stands above and below the field of each member. */
  verticalSpacer?: ReactElement
}

/** Fields for the number of an observation, or for those of its members. Each reports its own observation. */
export const FhirObservationInput = ({ observation, setObservation, verticalSpacer }: Props) => {
  if (!observation.hasMember?.length) return <ObservationField {...{ observation, setObservation }} />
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
