import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Form, SubmitContext } from '@zelto/components/forms/Form'
import { type InputProps } from '@zelto/components/forms/Input'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField } from '@zelto/components/forms/maskedInputFields'
import { Body, ErrorText } from '@zelto/components/text/textFamily'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { containsText } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { type ReactNode, useContext, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formStyles } from '../staffViews/formStyles'
import { findUsers } from './findUsers'
import { patientLookupMessages } from './patientLookupMessages'

const { labels, copy, helpers, errors } = patientLookupMessages

interface Values {
  firstName: string
  lastName: string
  /** "1966-08-30", or as far as it is typed. */
  dob: string
  zeltoId: string
}

const EMPTY: Values = { firstName: '', lastName: '', dob: '', zeltoId: '' }

const DATE = 'yyyy-MM-dd'

/** An id that was copied may have spaces around it. */
const idIn = ({ zeltoId }: Values) => zeltoId.trim()

const findErrors = (values: Values) =>
  values.dob && !idIn(values) && !isTodayOrEarlier(values.dob, DATE)
    ? { dob: intlFormatMessage(errors.completeDate) }
    : undefined

const styles = StyleSheet.create({
  form: { gap: 36 },
  half: { width: '50%', minWidth: 200 },
})

type FieldProps = Omit<InputProps, 'onSubmitEditing'> & { name: keyof Values }

/** Enter looks people up. */
const LookupField = (props: FieldProps) => (
  <InputField {...props} onSubmitEditing={useContext(SubmitContext)} />
)
const LookupDateField = (props: FieldProps) => (
  <DateInputField {...props} customValueFormat={DATE} onSubmitEditing={useContext(SubmitContext)} />
)

interface Props {
  client?: RestClient
  /** Gets the people that were found. */
  setPatients: (patients: IdentityUser[]) => void
  onError?: (failure: unknown) => void
  /** Stands below the button while people are looked up. */
  loadingIndicator?: ReactNode
}

/** Finds people by their Zelto ID or their date of birth. Whoever mounts it shows them. */
export const InnerPatientLookup = ({ client, setPatients, onError, loadingIndicator }: Props) => {
  const [isIncomplete, setIncomplete] = useState(false)
  const [isSearching, setSearching] = useState(false)
  const latestSearch = useRef<object>(undefined)
  const isUnmounted = useIsUnmounted()
  const search = async (identifier: string, { firstName, lastName }: Values) => {
    const thisSearch = {}
    latestSearch.current = thisSearch
    const isNewest = () => latestSearch.current === thisSearch && !isUnmounted()
    setSearching(true)
    try {
      const users = await findUsers(client!, identifier)
      if (isNewest())
        setPatients(
          users.filter(
            user => containsText(user.first_name, firstName) && containsText(user.last_name, lastName),
          ),
        )
    } catch (failure) {
      if (isNewest()) onError?.(failure)
    }
    if (isNewest()) setSearching(false)
  }
  const submit = (values: Values) => {
    const identifier = idIn(values) || values.dob
    setIncomplete(!identifier)
    if (identifier) void search(identifier, values)
    // The form takes the next search at once: the newest one counts.
    return false
  }
  return (
    <Form initialValues={EMPTY} validate={findErrors} onSubmit={submit} style={styles.form}>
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
      {isIncomplete && <ErrorText role="alert" message={errors.searchRequirement} />}
      <SubmitButton intent="secondary" labelMessage={labels.submitButton} style={formStyles.button} />
      {isSearching && loadingIndicator}
    </Form>
  )
}

export const PatientLookup = withZelto(InnerPatientLookup)
