import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { ButtonRadioInputField } from '@zelto/components/choices/choiceFields'
import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { Form } from '@zelto/components/forms/Form'
import { useTheme } from '@zelto/components/styled'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { memo, useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { type TypedVersions, useStaffForm } from '../../staffViews/useStaffForm'
import { EXCLUSIONS } from './choices'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues, valuesOf } from './coverageValues'
import { fieldStyles, FORM_WIDTH } from './fieldStyles'
import { findCoverageErrors } from './findCoverageErrors'
import { InsuranceFields, InsuranceFieldsWithCarrier } from './InsuranceFields'
import { SubscriberFields } from './SubscriberFields'
import { withStoredCarrier } from './withStoredCarrier'

const { labels } = coverageInputMessages

interface Props {
  /** The stored records. If they change while staff type, the form keeps what staff have changed, and shows the rest. */
  patient?: Patient
  coverage?: Coverage
  /** Whether the submit button shows a spinner. */
  isLoading?: boolean
  /** Saves what staff have changed. The values are valid and trimmed. Resolves to whether everything was stored. */
  onSubmit: (typed: TypedVersions<CoverageValues>) => Promise<boolean>
  /** Whether the user is an enrollment advisor. They can't exclude a coverage from the eligibility check. */
  isEaUser?: boolean
  /** Whether staff choose the insurer for the eligibility check from a list: `structuredPayersOptions`. */
  structuredPayersEnabled?: boolean
  structuredPayersOptions?: DropdownOption[]
}

/** The form with which staff correct a patient's insurance. Memoized, because the page around it renders every few seconds. */
export const CoverageInput = memo(
  ({
    patient,
    coverage,
    isLoading = false,
    onSubmit,
    isEaUser = false,
    structuredPayersEnabled = false,
    structuredPayersOptions,
  }: Props) => {
    const theme = useTheme()
    const storedValues = useMemo(() => valuesOf({ patient, coverage }), [patient, coverage])
    const carrierOptions = useMemo(
      () => withStoredCarrier(structuredPayersOptions ?? [], coverage),
      [structuredPayersOptions, coverage],
    )

    const form = useStaffForm(storedValues)
    const coverageId = coverage?.id?.value
    const shownCoverageId = useRef(coverageId)
    // No `useEffectEvent`: in a memoized component, React 19.2 keeps calling its first version.
    const showRecordsRef = useLatest(() => {
      const isOtherCoverage = shownCoverageId.current && shownCoverageId.current !== coverageId
      shownCoverageId.current = coverageId
      if (isOtherCoverage) form.startOver(storedValues)
      else form.showStored(storedValues)
    })
    useEffect(() => showRecordsRef.current(), [storedValues, showRecordsRef])

    const submit = async (formValues: CoverageValues) => {
      const typed = form.typedVersions(formValues)
      form.addSent(typed.mine)
      const isSaved = await onSubmit(typed)
      if (isSaved) form.confirmSent(formValues)
      return isSaved
    }

    return (
      <Form
        ref={form.formRef}
        initialValues={storedValues}
        validate={findCoverageErrors}
        onSubmit={submit}
        style={styles.form}
      >
        <View style={[styles.subscriber, { borderBottomColor: theme.dividerColor }]}>
          <SubscriberFields />
        </View>
        {structuredPayersEnabled ? (
          <InsuranceFieldsWithCarrier carrierOptions={carrierOptions} />
        ) : (
          <InsuranceFields />
        )}
        {!isEaUser && (
          <ButtonRadioInputField
            name="eligibilityExclusion"
            labelMessage={labels.eligibilityExclusion}
            options={EXCLUSIONS}
            width={FORM_WIDTH}
          />
        )}
        <View style={fieldStyles.halfWidth}>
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

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: FORM_WIDTH, gap: 24 },
  subscriber: { gap: 24, paddingBottom: 24, borderBottomWidth: 1 },
})
