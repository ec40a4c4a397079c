import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useAppeared, useIsUsable } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useEffect, useMemo, useRef, useState } from 'react'
import { noticeTreatment } from '../../../actions/profile/transitionApplicantToPatient'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectLastRefreshedAt } from '../../../store/slices/appState'
import { selectEnrollmentData } from '../../../store/slices/enrollment'
import { type Section } from '../../today/PageSection'
import { SectionPage } from '../../today/SectionPage'
import { useComeback } from '../../today/useComeback'
import { refreshStatuses } from '../refreshStatuses'
import { isHeldBack } from '../useLaunchDarklyFlags'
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

/** Whoever can't go on any more gets the page that the login would show. Draws nothing, so that Today isn't drawn anew. */
const WayOut = () => {
  const isOver = isHeldBack(useSelector(selectEnrollmentData))
  const isTodayOnTop = useIsUsable()
  useEffect(() => {
    if (isOver && isTodayOnTop)
      void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
  }, [isOver, isTodayOnTop])
  return null
}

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
    void dispatch(noticeTreatment())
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
    <>
      <WayOut />
      <SectionPage
        sections={SECTIONS}
        page={page}
        isReady
        refreshedAt={{ page: lastRefreshedAt ?? 0 }}
        isRefreshing={false}
        refresh={refresh}
      />
    </>
  )
}
