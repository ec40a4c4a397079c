import { ButtonRadioInput } from '@zelto/components/choices/ButtonRadioInput'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useField } from '@zelto/components/forms/useField'
import { View } from 'react-native'
import { GENDERS } from './choices'
import { coverageInputMessages } from './coverageInputMessages'
import { HALF_WIDTH } from './fieldStyles'

/**
 * The choice of the gender. Unlike `ButtonRadioInputField`, this field also shows an error: the gender is required, and some
 * patients have none yet.
 */
export const GenderField = () => {
  const { value, onChange, error, ref } = useField('genderString')
  return (
    // The padding aligns the label with that of the birth date beside it, which is a little lower.
    <View style={{ paddingTop: 4 }}>
      <ButtonRadioInput
        ref={ref}
        labelMessage={coverageInputMessages.labels.gender}
        options={GENDERS}
        value={value}
        width={HALF_WIDTH}
        onPress={onChange}
      />
      <FieldError message={error} />
    </View>
  )
}
