import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getLabRequisition } from '@zelto/utils/labOrder'
import { useEffect, useEffectEvent, useRef } from 'react'
import { INTAKE_CALL, PROVIDER_VISIT } from '../scheduling/schedulingUrls'
import { getApplicantProgress, getVisibleCallouts } from './applicantProgress'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { areLabsMissing } from './stepStatuses'
import { useInsurance } from './useInsurance'
import { useScheduledCall } from './useScheduledCall'

/**
 * Calls `reload` whenever Today has loaded its cards again. The first cards don't count, since everything else loads then, too.
 */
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
 * Loads what the callouts show, and again later:
 *
 * | what                | is loaded again                                       |
 * | ------------------- | ----------------------------------------------------- |
 * | the insurance       | whenever Today has loaded its cards again             |
 * | the scheduled calls | for each new `lastRefreshed`                          |
 * | the lab order       | together with the insurance, but only after a failure |
 *
 * `isLoading` is true during later loads, too, but the data of the earlier ones stay meanwhile.
 */
export const useCalloutLoads = (props: EnrollmentCalloutsProps) => {
  const { enrollment, epGet, epGetPdf, locale, env, lastRefreshed, isRetrievingActions } = props
  const { showLabOrderDownload, showCalendlyForHP } = props
  const { hasCoverage, eligibilityOutcome, ...insurance } = useInsurance(epGet)
  const progress = getApplicantProgress(props)
  const visible = getVisibleCallouts({ ...props, progress, hasCoverage })

  const callOptions = { enrollment, epGet, locale, env, lastRefreshed }
  const intakeCall = useScheduledCall({
    ...callOptions,
    eventType: INTAKE_CALL,
    isNeeded: visible.intakeCall && !progress.isIntakeCallComplete,
  })
  const visit = useScheduledCall({
    ...callOptions,
    eventType: PROVIDER_VISIT,
    // For a visit ("HP") in the programme's own calendar, the callout only shows the `hpVisitStatus`.
    isNeeded: !!showCalendlyForHP && !!progress.hpVisitStatus && !progress.isHPComplete,
  })

  const isLabOrderNeeded = !!showLabOrderDownload && areLabsMissing(progress.labsStatus)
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
