import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Form, SubmitContext } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { type InputProps } from '@zelto/components/forms/Input'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField } from '@zelto/components/forms/maskedInputFields'
import { Body, ErrorText } from '@zelto/components/text/textFamily'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type IdentityUser } from '@zelto/wire/identity'
import { type ReactNode, useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formStyles } from '../staffViews/formStyles'
import { patientLookupMessages } from './patientLookupMessages'
import { usePatientSearch } from './usePatientSearch'

const { labels, copy, helpers, errors } = patientLookupMessages

interface Values {
  firstName: string
  lastName: string
  /** The date of birth, "1966-08-30". Incomplete while somebody types it. */
  dob: string
  zeltoId: string
}

const EMPTY_VALUES: Values = { firstName: '', lastName: '', dob: '', zeltoId: '' }

const DATE_FORMAT = 'yyyy-MM-dd'

/**
 * Without what may come along when staff copy an ID: blanks, and marks that nobody sees, such as U+200B. Web pages also have these
 * within an ID, where its line may break.
 */
const getZeltoId = ({ zeltoId }: Values) => zeltoId.replace(/[\s\p{Cf}]/gu, '')

/** The date of birth only has to be right if the search uses it. It doesn't if there is a Zelto ID. */
const findErrors = (values: Values) =>
  values.dob && !getZeltoId(values) && !isTodayOrEarlier(values.dob, DATE_FORMAT)
    ? { dob: intlFormatMessage(errors.completeDate) }
    : undefined

type FieldProps = Omit<InputProps, 'onSubmitEditing'> & { name: keyof Values }

// In both kinds of fields, Enter submits the form.
const LookupField = (props: FieldProps) => (
  <InputField isLarge {...props} onSubmitEditing={useContext(SubmitContext)} />
)
const LookupDateField = (props: FieldProps) => (
  <DateInputField
    isLarge
    {...props}
    customValueFormat={DATE_FORMAT}
    onSubmitEditing={useContext(SubmitContext)}
  />
)

interface Props {
  /** The client for the identity service. `PatientLookup` takes it from the context. */
  client: RestClient
  /** Called with the patients that were found. The caller has to take them away when a field changes: nothing is called then. */
  setPatients: (patients: IdentityUser[]) => void
  onError?: (error: unknown) => void
  /** Shown below the button during a search. */
  loadingIndicator?: ReactNode
}

/** A form with which staff search for patients by their Zelto ID or their date of birth, and optionally also by name. */
export const InnerPatientLookup = ({ client, setPatients, onError, loadingIndicator }: Props) => {
  const [isIdentifierMissing, setIdentifierMissing] = useState(false)
  const { isSearching, startSearch, cancelSearch } = usePatientSearch({
    client,
    onFound: setPatients,
    onError,
  })

  const submit = (values: Values) => {
    const identifier = getZeltoId(values) || values.dob
    setIdentifierMissing(!identifier)
    if (identifier) void startSearch({ identifier, names: `${values.firstName} ${values.lastName}` })
    // For `Form`, `false` means that the submit has failed, and staff may submit again. A search can be repeated at any time,
    // so this is always right, even while one is running.
    return false
  }
  return (
    <Form initialValues={EMPTY_VALUES} validate={findErrors} onSubmit={submit} style={styles.form}>
      <FormChanges onChange={cancelSearch} />
      <View style={formStyles.row}>
        <LookupField
          name="firstName"
          labelMessage={labels.firstName}
          helperText={helpers.optional}
          wrapperStyle={formStyles.field}
        />
        <LookupField
          name="lastName"
          labelMessage={labels.lastName}
          helperText={helpers.optional}
          wrapperStyle={formStyles.field}
        />
        <LookupDateField
          name="dob"
          labelMessage={labels.dob}
          helperText={helpers.dateMask}
          wrapperStyle={formStyles.field}
        />
      </View>
      <Body message={copy.or} />
      <View style={styles.half}>
        <LookupField name="zeltoId" labelMessage={labels.zeltoId} />
      </View>
      {isIdentifierMissing && <ErrorText role="alert" message={errors.searchRequirement} />}
      <SubmitButton intent="secondary" labelMessage={labels.submitButton} style={formStyles.button} />
      {isSearching && loadingIndicator}
    </Form>
  )
}

/** The same, with the `client` from the context. */
export const PatientLookup = withZelto(InnerPatientLookup)

const styles = StyleSheet.create({
  form: { gap: 36 },
  half: { width: '50%', minWidth: 200 },
})
