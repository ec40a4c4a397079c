import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useEffect, useMemo, useRef, useState } from 'react'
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
    loads: true,
    notLoaded: messages.actionCardListErrorTitle,
  },
  { name: 'activity', Section: EnrollmentActivity, loads: true },
  { name: 'biomarkers', Section: TDFBiomarkersDisabled, isFarDown: true },
]

/** What is left to do until the treatment can begin. */
export const EnrollmentToday = () => {
  const dispatch = useDispatch()
  const lastRefreshedAt = useSelector(selectLastRefreshedAt)
  const [actions, setActions] = useState<ActionListEntry[]>()
  const page = useMemo(() => ({ actions, setActions }), [actions])

  // A new time has the sections load anew, and so it has the statuses.
  useEffect(() => void dispatch(refreshStatuses('EnrollmentToday')), [dispatch, lastRefreshedAt])
  const refresh = () => void dispatch(setSanityLastRefreshedAt(Date.now()))
  useComeback(refresh)
  const hasAppeared = useRef(false)
  useAppeared(() => {
    // At first everything is being loaded anyway.
    if (hasAppeared.current) refresh()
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
