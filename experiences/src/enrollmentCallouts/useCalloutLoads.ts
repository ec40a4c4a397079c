import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getLabRequisition } from '@zelto/utils/labOrder'
import { useEffect, useEffectEvent, useRef } from 'react'
import { type EventType } from '../scheduling/schedulingUrls'
import { useCallInfo } from '../scheduling/useCallInfo'
import { getApplicantProgress, getVisibleCallouts } from './applicantProgress'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { areLabsMissing } from './stepStatuses'
import { useInsurance } from './useInsurance'

/** Loads the applicant's next call of this type, if `isNeeded`. */
const useScheduledCall = (eventType: EventType, isNeeded: boolean, props: EnrollmentCalloutsProps) => {
  const { enrollment, epGet, locale, env, lastRefreshed } = props
  // `useCallInfo` loads nothing without a user or without their email address, and then counts as loading for ever.
  const user = isNeeded ? enrollment.user : undefined
  const canLoad = !!user?.primaryEmail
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
  return { call: call.isLoading ? undefined : call, isLoading: call.isLoading && canLoad }
}

/** Calls `reload` whenever Today has loaded its cards again. The first cards don't count, since everything else loads then, too. */
const useReloadWithCards = (
  { retrievedActions, isRetrievingActions }: EnrollmentCalloutsProps,
  reload: () => void,
) => {
  const lastActions = useRef<typeof retrievedActions>(undefined)
  const reloadNow = useEffectEvent(reload)
  useEffect(() => {
    if (isRetrievingActions || retrievedActions === lastActions.current) return
    if (lastActions.current) reloadNow()
    lastActions.current = retrievedActions
  }, [retrievedActions, isRetrievingActions])
}

/**
 * Loads what the callouts show: the insurance, the scheduled calls and the lab order. `isLoading` is true during later loads, too,
 * but the data of the earlier ones stay meanwhile.
 */
export const useCalloutLoads = (props: EnrollmentCalloutsProps) => {
  const { enrollment, epGet, epGetPdf, isRetrievingActions } = props
  const { hasCoverage, eligibilityOutcome, ...insurance } = useInsurance(epGet)
  const progress = getApplicantProgress(props)
  const visible = getVisibleCallouts({ ...props, progress, hasCoverage })

  const isIntakeCallNeeded = visible.intakeCall && !progress.isIntakeCallComplete
  const intakeCall = useScheduledCall('ic', isIntakeCallNeeded, props)

  const isVisitNeeded = !!props.showCalendlyForHP && !!progress.hpVisitStatus && !progress.isHPComplete
  const visit = useScheduledCall('cic', isVisitNeeded, props)

  const isLabOrderNeeded = !!props.showLabOrderDownload && areLabsMissing(progress.labsStatus)
  const labOrder = useLoad(
    async () => (isLabOrderNeeded && epGetPdf ? getLabRequisition({ epGet, epGetPdf }) : undefined),
    isLabOrderNeeded,
  )

  useReloadWithCards(props, () => {
    insurance.reload()
    if (labOrder.hasFailed) labOrder.tryAgain()
  })

  return {
    progress,
    visible,
    eligibilityOutcome,
    intakeCall: intakeCall.call,
    visit: visit.call,
    labOrder: labOrder.data,
    isLoading:
      isRetrievingActions ||
      enrollment.isRetrievingStatus ||
      insurance.isLoading ||
      labOrder.isLoading ||
      intakeCall.isLoading ||
      visit.isLoading,
  }
}
