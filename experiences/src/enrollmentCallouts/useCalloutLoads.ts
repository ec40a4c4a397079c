import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getLabRequisition } from '@zelto/utils/labOrder'
import { useEffect, useEffectEvent, useRef } from 'react'
import { type ActionListEntry } from '../actions/SingleAction'
import { type EventType } from '../scheduling/schedulingUrls'
import { useCallInfo } from '../scheduling/useCallInfo'
import { calloutFacts } from './calloutFacts'
import { areLabsMissing } from './calloutRows'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { useInsurance } from './useInsurance'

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
  // Of somebody without an email address nothing will ever be known.
  return { call: call.isLoading ? undefined : call, isAwaited: call.isLoading && !!user?.primaryEmail }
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

/** What the callouts say, as far as it is known. Later loads change only what has become different. */
export const useCalloutLoads = (props: EnrollmentCalloutsProps) => {
  const { enrollment, retrievedActions, isRetrievingActions } = props
  const { hasCoverage, eligibilityOutcome, ...insurance } = useInsurance(props.epGet)
  const facts = calloutFacts({ enrollment, retrievedActions, hasCoverage, eligibilityOutcome })
  const isIntakeCallShown =
    !props.isSkippingIntakeCall && !props.isAcceleratedOnboarding && facts.isIntakeCallOpen
  const intakeCall = useCall('ic', isIntakeCallShown && !facts.isIntakeCallComplete, props)
  const isVisitAtService = !!props.showCalendlyForHP && !!facts.hpVisitStatus
  const visit = useCall('cic', isVisitAtService && !facts.isHPComplete, props)
  const labOrder = useLabOrder(!!props.showLabOrderDownload && areLabsMissing(facts), props)
  useNewCards(props, () => {
    insurance.reload()
    if (labOrder.hasFailed) labOrder.tryAgain()
  })
  return {
    facts,
    isIntakeCallShown,
    intakeCall: intakeCall.call,
    visit: visit.call,
    labOrder: labOrder.data,
    isLoading:
      isRetrievingActions ||
      enrollment.isRetrievingStatus ||
      insurance.isLoading ||
      labOrder.isLoading ||
      intakeCall.isAwaited ||
      visit.isAwaited,
  }
}
