import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField, PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { trimTexts } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { formStyles } from '../staffViews/formStyles'
import { OutdatedNotice } from '../staffViews/OutdatedNotice'
import { SectionHeading } from '../staffViews/SectionHeading'
import { contactEditMessages } from './contactEditMessages'
import { type ContactValues } from './contactValues'
import { findContactErrors } from './findContactErrors'
import { useContactSave } from './useContactSave'

const { sections, labels, helpers } = contactEditMessages

/** The largest widths, for texts of normal size. */
const widths = { address: 326, row: 675, date: 205, contact: 258 }

const styles = StyleSheet.create({
  form: { gap: 24 },
  row: { maxWidth: widths.row },
})

/** For each of the fields that stand side by side. */
const rowField = { isLarge: true, wrapperStyle: formStyles.field }

interface Props {
  client?: RestClient
  patient: IdentityUser
  /** Called with the response after a save. `hasUnsavedText` tells whether staff have typed something else during the save. */
  onSuccess?: (response: unknown, form: { hasUnsavedText: boolean }) => void
  /** Called with the error if a save fails. The form itself shows none. */
  onError?: (error: unknown) => void
  /** Shown above the fields, within the form. */
  headerComponent?: ReactNode
  /** For pages whose `headerComponent` has a submit button of its own. */
  hideSubmitButton?: boolean
}

const ContactForm = ({
  client,
  patient,
  onSuccess,
  onError,
  headerComponent,
  hideSubmitButton = false,
}: Props) => {
  const { initialValues, formRef, baseRef, isSaving, save, isOutdated, loadAgain } = useContactSave({
    client,
    patient,
    onSuccess,
    onError,
  })
  const { fontScale } = useWindowDimensions()
  const upTo = (width: number) => ({ width: '100%', maxWidth: width * fontScale }) as const
  return (
    <Form
      ref={formRef}
      initialValues={initialValues}
      validate={(values: ContactValues) => findContactErrors(trimTexts(values), baseRef.current)}
      onSubmit={save}
      style={styles.form}
    >
      {headerComponent}
      {isOutdated && <OutdatedNotice tryAgain={() => void loadAgain()} />}
      <SectionHeading message={sections.address} />
      <View style={upTo(widths.address)}>
        <InputField isLarge name="address_1" labelMessage={labels.address1} />
      </View>
      <View style={upTo(widths.address)}>
        <InputField isLarge name="address_2" labelMessage={labels.address2} />
      </View>
      <View style={[formStyles.row, styles.row]}>
        <InputField {...rowField} name="city" labelMessage={labels.city} />
        <InputField {...rowField} name="province" labelMessage={labels.state} />
        <InputField {...rowField} name="postal_code" labelMessage={labels.postCode} />
      </View>
      <SectionHeading message={sections.contactInfo} />
      <View style={[formStyles.row, styles.row]}>
        <InputField {...rowField} name="first_name" labelMessage={labels.legalFirstName} />
        <InputField {...rowField} name="last_name" labelMessage={labels.legalLastName} />
        <InputField {...rowField} name="usual_name" labelMessage={labels.preferredName} />
      </View>
      <View style={upTo(widths.date)}>
        <DateInputField
          isLarge
          name="date_of_birth"
          customValueFormat="yyyy-MM-dd"
          labelMessage={labels.dob}
          helperText={helpers.dob}
        />
      </View>
      <View style={upTo(widths.contact)}>
        <InputField isLarge name="email" labelMessage={labels.email} keyboardType="email-address" />
      </View>
      <View style={upTo(widths.contact)}>
        <PhoneInputField
          isLarge
          name="primary_phone"
          labelMessage={labels.phone}
          helperText={helpers.phone}
        />
      </View>
      <CheckboxField name="isPrimary" labelMessage={labels.isPrimary} />
      {!hideSubmitButton && (
        <SubmitButton
          intent="secondary"
          loading={isSaving}
          labelMessage={labels.submitButton}
          style={formStyles.button}
        />
      )}
    </Form>
  )
}

/**
 * A form with which staff correct a patient's address, name and contact details. The `key` resets it for another patient, who
 * would get the unsaved changes otherwise.
 */
export const InnerContactEdit = (props: Props) => <ContactForm key={props.patient.zelto_id} {...props} />

export const ContactEdit = withZelto(InnerContactEdit)
