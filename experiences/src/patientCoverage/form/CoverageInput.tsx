import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { ButtonRadioInputField } from '@zelto/components/choices/choiceFields'
import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField } from '@zelto/components/forms/maskedInputFields'
import { TheirChanges } from '@zelto/components/forms/TheirChanges'
import { useTheme } from '@zelto/components/styled'
import { trimTexts } from '@zelto/utils/texts'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { memo, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { EXCLUSIONS } from './choices'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues, mergeCoverage, valuesOf } from './coverageValues'
import { findCoverageErrors } from './findCoverageErrors'
import { GenderField } from './GenderField'
import { withStoredCarrier } from './withStoredCarrier'

const { labels, helpers } = coverageInputMessages

const WIDE = 675
const NARROW = 326

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: WIDE, gap: 24 },
  person: { gap: 24, paddingBottom: 24, borderBottomWidth: 1 },
  // On a narrow page the fields stand below each other.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 24, maxWidth: '100%' },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 240 },
  narrow: { width: NARROW, maxWidth: '100%' },
})

interface Props {
  patient?: Patient
  coverage?: Coverage
  /** Shows on the button. */
  isLoading?: boolean
  /** Saves the values once they are valid. Gives false, or rejects, if that fails. */
  onSubmit: (values: CoverageValues) => unknown
  /** Enrollment advisors don't exclude anybody from the check. */
  isEaUser?: boolean
  structuredPayersOptions?: DropdownOption[]
  /** Whether the insurer that is asked is chosen from a list, beside the name that the person has entered. */
  structuredPayersEnabled?: boolean
}

/**
 * The form with which staff correct somebody's insurance. What is loaded while they type leaves their text alone. For another
 * patient, `PatientCoverage` makes a new form.
 */
export const CoverageInput = memo(
  ({
    patient,
    coverage,
    isLoading = false,
    onSubmit,
    isEaUser = false,
    structuredPayersOptions,
    structuredPayersEnabled = false,
  }: Props) => {
    const theme = useTheme()
    const values = useMemo(() => valuesOf(patient, coverage), [patient, coverage])
    const carriers = useMemo(
      () => withStoredCarrier(structuredPayersOptions ?? [], coverage),
      [structuredPayersOptions, coverage],
    )
    /** What the form has shown or saved last. `TheirChanges` compares it with new records to find a colleague's changes. */
    const baseRef = useRef(values)
    const submit = async (typed: CoverageValues) => {
      const isSaved = (await onSubmit(trimTexts(typed))) !== false
      // With the blanks that still stand in the fields. Without them, the fields would seem to be changed since.
      if (isSaved) baseRef.current = typed
      return isSaved
    }
    const memberId = (
      <InputField name="subscriberId.value" labelMessage={labels.subscriberId} wrapperStyle={styles.field} />
    )
    const groupId = (
      <InputField name="grouping.group.value" labelMessage={labels.groupId} wrapperStyle={styles.field} />
    )
    return (
      <Form initialValues={values} validate={findCoverageErrors} onSubmit={submit} style={styles.form}>
        <TheirChanges
          baseRef={baseRef}
          theirs={values}
          merge={mergeCoverage}
          recordId={coverage?.id?.value ?? undefined}
        />
        <View style={[styles.person, { borderBottomColor: theme.dividerColor }]}>
          <View style={styles.row}>
            <InputField name="firstName" labelMessage={labels.firstName} wrapperStyle={styles.field} />
            <InputField name="lastName" labelMessage={labels.lastName} wrapperStyle={styles.field} />
          </View>
          <View style={styles.row}>
            <View style={styles.field}>
              <GenderField />
            </View>
            <DateInputField
              name="birthDateString"
              labelMessage={labels.dob}
              helperText={helpers.dob}
              wrapperStyle={styles.field}
            />
          </View>
        </View>
        {structuredPayersEnabled ? (
          <>
            <View style={styles.row}>
              <InputField name="payerDisplay" labelMessage={labels.plan} wrapperStyle={styles.field} />
              <LabeledBasicDropdownField
                fieldName="payerOrganization"
                labelMessage={labels.planValue}
                options={carriers}
                searchable
                style={styles.field}
              />
            </View>
            <View style={styles.row}>
              {memberId}
              {groupId}
            </View>
          </>
        ) : (
          <>
            <View style={styles.row}>
              <InputField name="grouping.plan.value" labelMessage={labels.plan} wrapperStyle={styles.field} />
              {memberId}
            </View>
            <View style={[styles.row, styles.narrow]}>{groupId}</View>
          </>
        )}
        {!isEaUser && (
          <ButtonRadioInputField
            name="eligibilityExclusion"
            labelMessage={labels.eligibilityExclusion}
            options={EXCLUSIONS}
            width={WIDE}
          />
        )}
        <View style={styles.narrow}>
          <SubmitButton
            intent="secondary"
            width="wide"
            labelMessage={labels.updateButton}
            loading={isLoading}
          />
        </View>
      </Form>
    )
  },
)
