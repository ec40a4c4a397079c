import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { ButtonRadioInputField } from '@zelto/components/choices/choiceFields'
import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { Form } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { TheirChanges } from '@zelto/components/forms/TheirChanges'
import { useTheme } from '@zelto/components/styled'
import { trimTexts } from '@zelto/utils/texts'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { memo, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useUnsavedText } from '../../staffViews/useUnsavedText'
import { EXCLUSIONS } from './choices'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues, mergeCoverage, valuesOf } from './coverageValues'
import { fieldStyles, FORM_WIDTH } from './fieldStyles'
import { findCoverageErrors } from './findCoverageErrors'
import { InsuranceFields, InsuranceFieldsWithCarrier } from './InsuranceFields'
import { SubscriberFields } from './SubscriberFields'
import { withStoredCarrier } from './withStoredCarrier'

const { labels } = coverageInputMessages

interface Props {
  /** The stored records. If they change while staff type, the form merges them with what staff have changed. */
  patient?: Patient
  coverage?: Coverage
  /** Whether the submit button shows a spinner. */
  isLoading?: boolean
  /** Saves the values, which are valid and trimmed. Resolves to whether everything was stored. */
  onSubmit: (values: CoverageValues) => Promise<boolean>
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

    // The form as it was when it was last loaded or saved. If a colleague changes the records, `TheirChanges` compares the fields
    // with this: those that staff have edited since then keep their text, and all others get the colleague's. It then sets this to
    // the new records. The only other change is the one after a save, below.
    const baseRef = useRef(storedValues)
    const { onFormChange } = useUnsavedText(baseRef)
    const submit = async (typed: CoverageValues) => {
      const isSaved = await onSubmit(trimTexts(typed))
      // The fields still contain the text as it was typed, with its blanks. A trimmed base would make the blanks look like a new
      // edit.
      if (isSaved) baseRef.current = typed
      return isSaved
    }

    return (
      <Form initialValues={storedValues} validate={findCoverageErrors} onSubmit={submit} style={styles.form}>
        <TheirChanges
          baseRef={baseRef}
          theirs={storedValues}
          merge={mergeCoverage}
          recordId={coverage?.id?.value ?? undefined}
        />
        <FormChanges onChange={onFormChange} />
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
