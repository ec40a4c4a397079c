import { Spinner } from '@zelto/components/progress/Spinner'
import { Body, ErrorText, Heading2 } from '@zelto/components/text/textFamily'
import { PatientLookup } from '@zelto/experiences/patientLookup/PatientLookup'
import { messages } from '@zelto/translations/messages'
import { type IdentityUser } from '@zelto/wire/identity'
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { StaffPage } from './StaffPage'

/** A line for each person that was found. Patients have a page, and applicants only their insurance. */
const Person = ({ user }: { user: IdentityUser }) => {
  const { user_id, zelto_id, first_name, last_name, date_of_birth } = user
  // Applicants may not have told it yet.
  const name = [first_name, last_name].filter(Boolean).join(' ') || 'No name'
  return (
    <li>
      <a href={user_id ? `/staff/user_detail/${user_id}` : `/staff/coverage?zeltoId=${zelto_id}`}>{name}</a>
      {date_of_birth && `, born ${date_of_birth}`}
    </li>
  )
}

/** Is shown during a search. `PatientLookup` doesn't tell in another way that one has begun. */
const SearchIndicator = ({ onStart }: { onStart: () => void }) => {
  const start = useEffectEvent(onStart)
  useLayoutEffect(() => start(), [])
  return <Spinner />
}

const Lookup = () => {
  const [patients, setPatients] = useState<IdentityUser[]>()
  const [hasFailed, setFailed] = useState(false)
  // The people of the last search go, or staff would press one of them, perhaps a namesake.
  const hidePatients = () => setPatients(undefined)
  return (
    <View style={{ gap: 24, maxWidth: 900, padding: 16 }}>
      <Heading2>Patient lookup</Heading2>
      <div style={{ display: 'contents' }} onInput={hidePatients}>
        <PatientLookup
          setPatients={found => {
            setPatients(found)
            setFailed(false)
          }}
          onError={() => setFailed(true)}
          loadingIndicator={<SearchIndicator onStart={hidePatients} />}
        />
      </div>
      <div role="status">
        {hasFailed && <ErrorText message={messages.apiError} />}
        {!hasFailed && patients?.length === 0 && <Body>Nobody was found.</Body>}
        <ul className="people">
          {patients?.map(user => (
            <Person key={user.zelto_id} user={user} />
          ))}
        </ul>
      </div>
    </View>
  )
}

export const LookupPage = () => (
  <StaffPage>
    <Lookup />
  </StaffPage>
)
