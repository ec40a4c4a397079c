import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { InputField } from '@zelto/components/forms/InputField'
import { View } from 'react-native'
import { coverageInputMessages } from './coverageInputMessages'
import { fieldStyles } from './fieldStyles'

const { labels } = coverageInputMessages
const insuranceNameLabel = labels.plan
const { row, field, halfWidth } = fieldStyles

const MemberIdField = () => (
  <InputField name="subscriberId.value" labelMessage={labels.subscriberId} wrapperStyle={field} />
)
const GroupIdField = () => (
  <InputField name="grouping.group.value" labelMessage={labels.groupId} wrapperStyle={field} />
)

/** The fields of the coverage form for the name of the insurance and the patient's membership. */
export const InsuranceFields = () => (
  <>
    <View style={row}>
      <InputField name="grouping.plan.value" labelMessage={insuranceNameLabel} wrapperStyle={field} />
      <MemberIdField />
    </View>
    <View style={[row, halfWidth]}>
      <GroupIdField />
    </View>
  </>
)

/**
 * The same fields for websites on which staff choose the insurer from a list. The name of the insurance is then that of the
 * insurer (`payerDisplay`), and not that of the plan.
 */
export const InsuranceFieldsWithCarrier = ({ carrierOptions }: { carrierOptions: DropdownOption[] }) => (
  <>
    <View style={row}>
      <InputField name="payerDisplay" labelMessage={insuranceNameLabel} wrapperStyle={field} />
      <LabeledBasicDropdownField
        fieldName="payerOrganization"
        labelMessage={labels.planValue}
        options={carrierOptions}
        searchable
        style={field}
      />
    </View>
    <View style={row}>
      <MemberIdField />
      <GroupIdField />
    </View>
  </>
)
