import { ButtonRadioInput } from '@zelto/components/choices/ButtonRadioInput'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useField } from '@zelto/components/forms/useField'
import { View } from 'react-native'
import { GENDERS } from './choices'
import { coverageInputMessages } from './coverageInputMessages'

/** The choice of the library with its error: somebody's gender may be missing. */
export const GenderField = () => {
  const { value, onChange, error, ref } = useField('genderString')
  return (
    // Level with the date beside it, whose label has a taller text next to it.
    <View style={{ paddingTop: 4 }}>
      <ButtonRadioInput
        ref={ref}
        labelMessage={coverageInputMessages.labels.gender}
        options={GENDERS}
        value={value}
        width={326}
        onPress={onChange}
      />
      <FieldError message={error} />
    </View>
  )
}
