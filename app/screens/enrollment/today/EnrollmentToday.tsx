import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMemo, useRef, useState } from 'react'
import { detectStartedTreatment } from '../../../actions/profile/transitionApplicantToPatient'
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

/** From top to bottom. */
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

/** What is left to do until the treatment can begin. */
export const EnrollmentToday = () => {
  const dispatch = useDispatch()
  const lastRefreshedAt = useSelector(selectLastRefreshedAt)
  const [actions, setActions] = useState<ActionListEntry[]>()
  const page = useMemo(() => ({ actions, setActions }), [actions])

  // Not with each new time: a flow above this page has the cards load anew, and ends once the new status is known.
  const loadStatuses = () => void dispatch(refreshStatuses('EnrollmentToday'))
  const refresh = () => {
    dispatch(setSanityLastRefreshedAt(Date.now()))
    loadStatuses()
    void dispatch(detectStartedTreatment())
  }
  useComeback(refresh)
  const hasAppeared = useRef(false)
  useAppeared(() => {
    // At first the sections are loading anyway.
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
