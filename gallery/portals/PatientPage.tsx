/*
 * Shows staff one patient, with the view named by the address. Patient takes the id from the path
 * and queries the Zelto ID, which the views and the insurance link need; until it is there, a
 * spinner or an error notice takes their place. Views then picks the contact, the lab results or
 * the overview, and the lab results change their own view through goTo, so that it is part of the
 * address.
 */
import { Spinner } from '@zelto/components/progress/Spinner'
import { FormNotLoaded } from '@zelto/experiences/dynamicForm/FormNotLoaded'
import { PatientLabDataEntry } from '@zelto/experiences/labDataEntry/PatientLabDataEntry'
import { FlagPicker } from '@zelto/experiences/patientFlags/FlagPicker'
import { UniversalPatientHeaderExperience } from '@zelto/experiences/patientHeader/UniversalPatientHeader'
import { PatientOverviewExperience } from '@zelto/experiences/patientOverview/PatientOverview'
import { gql, useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { View } from 'react-native'
import { ContactView } from './ContactView'
import { StaffPage } from './StaffPage'
import { goTo, usePath } from './usePath'

const PATIENT = gql`
  query Patient($id: ID!) {
    user(id: $id) {
      id
      zeltoId
    }
  }
`

interface ViewProps {
  id: string
  zeltoId: string
  /** Of the patient's first view. */
  path: string
  /** What follows it in the address. */
  view?: string
}

const Views = ({ id, zeltoId, path, view = '' }: ViewProps) => {
  // For "labs/history" the page is "labs" and labView is "history"; for "labs" alone, labView is
  // "index". The setter below reverses this and leaves "index" out of the address.
  const [page, labView = 'index'] = view.split('/')
  if (page === 'contact') return <ContactView zeltoId={zeltoId} />
  if (page === 'labs')
    return (
      <PatientLabDataEntry
        zeltoId={zeltoId}
        currentView={labView}
        setCurrentView={next => goTo(`${path}/labs${next === 'index' ? '' : `/${next}`}`)}
        loadingIndicator={<Spinner />}
      />
    )
  // Also reached with an unknown name, not just with an empty one.
  return (
    <>
      <FlagPicker userId={id} />
      <PatientOverviewExperience id={id} />
    </>
  )
}

/**
 * The keys are appended to the patient's path, so the empty one links to the overview.
 */
const VIEWS = { '': 'Overview', '/labs': 'Lab results', '/contact': 'Contact' }

/** The insurance has a page of its own, since applicants have one, too. */
const insuranceOf = (zeltoId: string) => `/staff/coverage?zeltoId=${zeltoId}`

const Patient = () => {
  // "/staff/user_detail/7/labs/history" gives the path "/staff/user_detail/7", the id "7" and the
  // view "labs/history". Without a match, the empty array lets the defaults apply.
  const [, path = '', id = '', view] = /^(\/staff\/user_detail\/([^/]+))\/?(.*)$/.exec(usePath()) ?? []
  const { data, loading, error, refetch } = useQuery<{ user: { zeltoId: string } | null }>(PATIENT, {
    variables: { id },
  })
  // Empty while there is no user. Once it is known, neither loading nor an error replaces the
  // views.
  const zeltoId = data?.user?.zeltoId ?? ''
  return (
    <View style={{ gap: 24, padding: 16 }}>
      <UniversalPatientHeaderExperience id={id} supUrl={insuranceOf(zeltoId)} onRender={noop} />
      <nav className="views" aria-label="Patient">
        {Object.entries(VIEWS).map(([end, name]) => (
          <a key={end} href={path + end}>
            {name}
          </a>
        ))}
        {zeltoId && <a href={insuranceOf(zeltoId)}>Insurance</a>}
      </nav>
      {zeltoId && <Views {...{ id, zeltoId, path, view }} />}
      {!zeltoId && loading && <Spinner />}
      {!zeltoId && error && <FormNotLoaded tryAgain={() => void refetch().catch(noop)} />}
    </View>
  )
}

/** What staff see of a patient, and enter. */
export const PatientPage = () => (
  <StaffPage>
    <Patient />
  </StaffPage>
)
