/*
 * Lays out the personal part of the coverage form in two rows that wrap on narrow pages. The field
 * names are keys of `CoverageValues`, and `findCoverageErrors` returns its texts under the same
 * keys, so a rename has to be made in all of them.
 */
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField } from '@zelto/components/forms/maskedInputFields'
import { View } from 'react-native'
import { coverageInputMessages } from './coverageInputMessages'
import { fieldStyles } from './fieldStyles'
import { GenderField } from './GenderField'

/**
 * `helpers.dob` shows staff the same pattern that `findCoverageErrors` checks the birth date
 * against.
 */
const { labels, helpers } = coverageInputMessages

/** The fields of the coverage form for the patient's name, gender and birth date. */
export const SubscriberFields = () => (
  <>
    <View style={fieldStyles.row}>
      <InputField name="firstName" labelMessage={labels.firstName} wrapperStyle={fieldStyles.field} />
      <InputField name="lastName" labelMessage={labels.lastName} wrapperStyle={fieldStyles.field} />
    </View>
    <View style={fieldStyles.row}>
      <View style={fieldStyles.field}>
        <GenderField />
      </View>
      <DateInputField
        name="birthDateString"
        labelMessage={labels.dob}
        helperText={helpers.dob}
        wrapperStyle={fieldStyles.field}
      />
    </View>
  </>
)
