import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField, PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { TheirChanges } from '@zelto/components/forms/TheirChanges'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { trimTexts } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { findUsers } from '../patientLookup/findUsers'
import { formStyles } from '../staffViews/formStyles'
import { SectionHeading } from '../staffViews/SectionHeading'
import { contactEditMessages } from './contactEditMessages'
import { contactChange, type ContactValues, contactValuesOf, mergeContact } from './contactValues'
import { findContactErrors } from './findContactErrors'

const { sections, labels, helpers } = contactEditMessages

const widths = { address: 326, row: 675, date: 205, contact: 258 }

const styles = StyleSheet.create({
  form: { gap: 24 },
  row: { maxWidth: widths.row },
})

interface Props {
  client?: RestClient
  patient: IdentityUser
  onSuccess?: (answer: unknown) => void
  onError?: (failure: unknown) => void
  /** Stands above the fields, within the form. */
  headerComponent?: ReactNode
  /** For a caller that has a button of its own in the `headerComponent`. */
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
  /** What is stored, as far as the form has heard of it. */
  const [theirs, setTheirs] = useState(() => contactValuesOf(patient))
  const baseRef = useRef(theirs)
  /** What staff have tried to save since, without an answer. */
  const sentRef = useRef<ContactValues[]>([])
  const [isSaving, setSaving] = useState(false)
  const isUnmounted = useIsUnmounted()
  const { fontScale } = useWindowDimensions()
  const upTo = (width: number) => ({ width: '100%', maxWidth: width * fontScale }) as const
  /** The record as it is now: the patient may have changed it in the app. Without it nothing is sent. */
  const readAgain = async () => {
    const users = await findUsers(client!, patient.zelto_id)
    const current = users.find(({ zelto_id }) => zelto_id === patient.zelto_id)
    if (!current) throw new Error('The patient is not among the people found')
    return current
  }
  const save = async (shown: ContactValues) => {
    const mine = trimTexts(shown)
    setSaving(true)
    try {
      const record = await readAgain()
      const merged = mergeContact({
        base: baseRef.current,
        mine,
        theirs: contactValuesOf(record),
        sent: sentRef.current,
      })
      sentRef.current.push(mine)
      const answer: unknown = await client!.patch(
        `/identity/users/${encodeURIComponent(patient.zelto_id)}`,
        contactChange(merged, record),
      )
      sentRef.current = []
      baseRef.current = shown
      setTheirs(merged)
      if (!isUnmounted()) onSuccess?.(answer)
      return true
    } catch (failure) {
      if (!isUnmounted()) onError?.(failure)
      return false
    } finally {
      setSaving(false)
    }
  }
  return (
    <Form
      initialValues={theirs}
      validate={(values: ContactValues) => findContactErrors(trimTexts(values), baseRef.current)}
      onSubmit={save}
      style={styles.form}
    >
      <TheirChanges baseRef={baseRef} theirs={theirs} merge={mergeContact} />
      {headerComponent}
      <SectionHeading message={sections.address} />
      <View style={upTo(widths.address)}>
        <InputField name="address_1" labelMessage={labels.address1} />
      </View>
      <View style={upTo(widths.address)}>
        <InputField name="address_2" labelMessage={labels.address2} />
      </View>
      <View style={[formStyles.row, styles.row]}>
        <InputField name="city" labelMessage={labels.city} wrapperStyle={formStyles.field} />
        <InputField name="province" labelMessage={labels.state} wrapperStyle={formStyles.field} />
        <InputField name="postal_code" labelMessage={labels.postCode} wrapperStyle={formStyles.field} />
      </View>
      <SectionHeading message={sections.contactInfo} />
      <View style={[formStyles.row, styles.row]}>
        <InputField name="first_name" labelMessage={labels.legalFirstName} wrapperStyle={formStyles.field} />
        <InputField name="last_name" labelMessage={labels.legalLastName} wrapperStyle={formStyles.field} />
        <InputField name="usual_name" labelMessage={labels.preferredName} wrapperStyle={formStyles.field} />
      </View>
      <View style={upTo(widths.date)}>
        <DateInputField
          name="date_of_birth"
          customValueFormat="yyyy-MM-dd"
          labelMessage={labels.dob}
          helperText={helpers.dob}
        />
      </View>
      <View style={upTo(widths.contact)}>
        <InputField name="email" labelMessage={labels.email} keyboardType="email-address" />
      </View>
      <View style={upTo(widths.contact)}>
        <PhoneInputField name="primary_phone" labelMessage={labels.phone} helperText={helpers.phone} />
      </View>
      <CheckboxField name="isPrimary" labelMessage={labels.isPrimary} />
      {!hideSubmitButton && (
        <SubmitButton loading={isSaving} labelMessage={labels.submitButton} style={formStyles.button} />
      )}
    </Form>
  )
}

/** Corrects where a patient lives, and how they can be reached. For each patient it starts anew. */
export const InnerContactEdit = (props: Props) => <ContactForm key={props.patient.zelto_id} {...props} />

export const ContactEdit = withZelto(InnerContactEdit)
