import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMemo, useRef, useState } from 'react'
import { detectStartedTreatment } from '../../../actions/profile/detectStartedTreatment'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectLastRefreshedAt } from '../../../store/slices/appState'
import { type Section } from '../../today/PageSection'
import { SectionPage } from '../../today/SectionPage'
import { useComeback } from '../../today/useComeback'
import { refreshStatuses } from '../refreshStatuses'
import { type ApplicantPage } from './ApplicantPage'
import { EnrollmentActions } from './EnrollmentActions'
import { EnrollmentActivity } from './EnrollmentActivity'
import { EnrollmentGreeting } from './EnrollmentGreeting'
import { TDFBiomarkersDisabled } from './TDFBiomarkersDisabled'

/** The sections of the page, from top to bottom. */
const SECTIONS: Section<ApplicantPage>[] = [
  { name: 'greeting', Section: EnrollmentGreeting },
  {
    name: 'actionCards',
    Section: EnrollmentActions,
    isAwaited: true,
    errorTitle: messages.actionCardListErrorTitle,
  },
  { name: 'activity', Section: EnrollmentActivity, isAwaited: true },
  { name: 'biomarkers', Section: TDFBiomarkersDisabled, isDeferred: true },
]

/** The applicant's Today: the cards with their next steps, and how far the enrollment has come. */
export const EnrollmentToday = () => {
  const dispatch = useDispatch()
  const lastRefreshedAt = useSelector(selectLastRefreshedAt)
  const [actions, setActions] = useState<ActionListEntry[]>()
  const page = useMemo(() => ({ actions, setActions }), [actions])

  // The sections load again whenever `lastRefreshedAt` changes, the statuses only here. A flow that is open above this page also
  // changes that time, to have the cards loaded, but it loads the statuses itself.
  const loadStatuses = () => void dispatch(refreshStatuses('EnrollmentToday'))
  const refresh = () => {
    dispatch(setSanityLastRefreshedAt(Date.now()))
    loadStatuses()
    void dispatch(detectStartedTreatment())
  }
  useComeback(refresh)
  const hasAppeared = useRef(false)
  useAppeared(() => {
    // When the page appears for the first time, its sections are loading already.
    if (hasAppeared.current) refresh()
    else loadStatuses()
    hasAppeared.current = true
  })

  return (
    <SectionPage
      sections={SECTIONS}
      page={page}
      isReady
      refreshedAt={{ page: lastRefreshedAt ?? 0 }}
      isRefreshing={false}
      refresh={refresh}
    />
  )
}
