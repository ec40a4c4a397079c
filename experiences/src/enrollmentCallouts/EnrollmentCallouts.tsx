import { Spinner } from '@zelto/components/progress/Spinner'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getLabRequisition, type PortalPdf } from '@zelto/utils/labOrder'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ActionListEntry } from '../actions/SingleAction'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'
import { type Requests } from '../contexts/RequestContext'
import { getZeltoCalSchedulingUrl } from '../scheduling/schedulingPages'
import { type EventType } from '../scheduling/schedulingUrls'
import { useCallInfo } from '../scheduling/useCallInfo'
import { calloutFacts } from './calloutFacts'
import { areLabsMissing } from './calloutRows'
import {
  BasicInfoCallout,
  CalendlyCallout,
  EligibilityCallout,
  FMACallout,
  HPCallout,
  LabsCallout,
  RoviviHistoryCallout,
} from './callouts'
import { useInsurance } from './useInsurance'

export interface EnrollmentCalloutsProps {
  enrollment: EnrollmentContextValue
  epGet: Requests['epGet']
  /** Gets a PDF of the portal. Without it nobody is offered the lab order. */
  epGetPdf?: (path: string) => Promise<PortalPdf>
  /** The applicant's cards. */
  retrievedActions: ActionListEntry[]
  isRetrievingActions: boolean
  isSkippingIntakeCall?: boolean
  isAcceleratedOnboarding?: boolean
  /** Chooses the order of the streamlined enrollment. */
  showStreamlinedEnrollment?: boolean
  showLabOrderDownload?: boolean
  /** The visit is booked at the scheduling service, in place of the programme's own calendar. */
  showCalendlyForHP?: boolean
  locale?: string
  env?: string
  /** Another time has the scheduled calls loaded anew. */
  lastRefreshed?: number | null
  /** Leads to a path, such as "/enrollment/find-a-lab". */
  pushLink: (path: string) => void
  // Only websites have a modal for the details of a call.
  setModalContent?: (content: ReactNode) => void
  setModalVisible?: (isVisible: boolean) => void
  /** Phones show only the titles. The app in a browser is the phone's app, too. */
  isMobile?: boolean
  /** Called once, when all that the first sight needs has come, or has failed. */
  doneLoading?: () => void
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', marginVertical: 8 } })

/** The applicant's call of this kind, asked for only if its callout goes by it. */
const useCall = (eventType: EventType, isAskedFor: boolean, props: EnrollmentCalloutsProps) => {
  const { enrollment, epGet, locale, env, lastRefreshed } = props
  const user = isAskedFor ? enrollment.user : undefined
  const call = useCallInfo({
    eventType,
    deploymentKey: enrollment.opsTasks?.deployment?.deploymentKey,
    epGet,
    intakeUrl: enrollment.intakeUrl,
    locale,
    user,
    env,
    lastRefreshed,
  })
  const isLoading = call.isLoadingUpcomingCall || call.isLoadingCallInviteeInfo || call.isLoadingCallSchema
  // Of somebody without an email address nothing will ever be known.
  return { call: isLoading ? undefined : call, isAwaited: isLoading && !!user?.primaryEmail }
}

/** The order for the lab. What has failed is tried again at the next refresh. */
const useLabOrder = (isOffered: boolean, { epGet, epGetPdf }: EnrollmentCalloutsProps) =>
  useLoad(async () => (isOffered && epGetPdf ? getLabRequisition({ epGet, epGetPdf }) : undefined), isOffered)

/** Calls `reload` for each new list of cards after the first. */
const useNewCards = (
  { retrievedActions, isRetrievingActions }: EnrollmentCalloutsProps,
  reload: () => void,
) => {
  const known = useRef<ActionListEntry[]>(undefined)
  const reloadNow = useEffectEvent(reload)
  useEffect(() => {
    if (isRetrievingActions || known.current === retrievedActions) return
    if (known.current) reloadNow()
    known.current = retrievedActions
  }, [retrievedActions, isRetrievingActions])
}

/** Where an applicant stands with each step of the enrollment, and what leads on. */
export const EnrollmentCallouts = (props: EnrollmentCalloutsProps) => {
  const { enrollment, retrievedActions, isRetrievingActions, doneLoading } = props
  const { isSkippingIntakeCall, isAcceleratedOnboarding, showStreamlinedEnrollment, showCalendlyForHP } =
    props
  const insurance = useInsurance(props.epGet)
  const { hasCoverage, eligibilityOutcome } = insurance
  const facts = calloutFacts({ enrollment, retrievedActions, hasCoverage, eligibilityOutcome })
  const isIntakeCallShown = !isSkippingIntakeCall && !isAcceleratedOnboarding && facts.isIntakeCallOpen
  const intakeCall = useCall('ic', isIntakeCallShown && !facts.isIntakeCallComplete, props)
  const visit = useCall('cic', !!showCalendlyForHP && !!facts.hpVisitStatus && !facts.isHPComplete, props)
  const labOrder = useLabOrder(!!props.showLabOrderDownload && areLabsMissing(facts), props)
  useNewCards(props, () => {
    insurance.reload()
    if (labOrder.hasFailed) labOrder.tryAgain()
  })

  const isWaiting =
    isRetrievingActions ||
    enrollment.isRetrievingStatus ||
    insurance.isLoading ||
    labOrder.isLoading ||
    intakeCall.isAwaited ||
    visit.isAwaited
  const [isReady, setReady] = useState(false)
  if (!isWaiting && !isReady) setReady(true)
  const tellReady = useEffectEvent(() => doneLoading?.())
  useEffect(() => {
    if (isReady) tellReady()
  }, [isReady])

  // Later loads change only what has become different.
  if (!isReady)
    return (
      <View testID="loading-container" style={styles.loading}>
        <Spinner />
      </View>
    )
  const { pushLink, setModalContent, setModalVisible, isMobile } = props
  const given = { ...facts, pushLink, setModalContent, setModalVisible, isMobile }
  const zeltoId = enrollment.user?.zeltoId
  return (
    <View>
      {showStreamlinedEnrollment && <BasicInfoCallout {...given} />}
      {isIntakeCallShown && <CalendlyCallout {...given} eventType="ic" call={intakeCall.call} />}
      {showStreamlinedEnrollment && <RoviviHistoryCallout {...given} />}
      {showStreamlinedEnrollment && <EligibilityCallout {...given} />}
      {facts.isVisitOpen &&
        (showCalendlyForHP ? (
          <CalendlyCallout {...given} eventType="cic" call={visit.call} />
        ) : (
          <HPCallout {...given} hpVisitUrl={zeltoId && getZeltoCalSchedulingUrl(zeltoId)} />
        ))}
      {facts.areLabsOpen && <LabsCallout {...given} labOrder={labOrder.data} />}
      <FMACallout {...given} />
    </View>
  )
}
