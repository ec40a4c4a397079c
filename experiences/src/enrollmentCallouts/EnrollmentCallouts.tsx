/*
 * Draws the callouts of the enrollment steps from what one hook, `useCalloutLoads`, returns:
 * progress, the insurance outcome, the scheduled calls, the lab order and which callouts are
 * visible. A spinner stands in until the hook first stops loading. After that the callouts render
 * in a fixed order, with a common set of props plus the loaded data that a single one needs.
 */
import { Spinner } from '@zelto/components/progress/Spinner'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getZeltoCalSchedulingUrl } from '../scheduling/schedulingPages'
import {
  BasicInfoCallout,
  CalendlyVisitCallout,
  EligibilityCallout,
  FinalApprovalCallout,
  IntakeCallCallout,
  LabsCallout,
  RoviviHistoryCallout,
  ZeltoCalVisitCallout,
} from './callouts'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { useCalloutLoads } from './useCalloutLoads'

const styles = StyleSheet.create({ loading: { alignItems: 'center', marginVertical: 8 } })

/** Says how far each step of the enrollment is, and leads to the steps that an applicant can do now. */
export const EnrollmentCallouts = (props: EnrollmentCalloutsProps) => {
  const { isLoading, visible, progress, eligibilityOutcome, ...loaded } = useCalloutLoads(props)

  // Only the first load shows a spinner. Later ones keep the callouts on the screen.
  const [hasLoaded, setLoaded] = useState(false)
  // Setting state during rendering makes React render again at once, before children or effects
  // run. The `!hasLoaded` check ends that after one pass; without it, React would throw for too
  // many renders.
  if (!isLoading && !hasLoaded) setLoaded(true)
  // Reads the newest `doneLoading` when called, so a parent that passes a new function on each
  // render doesn't trigger the effect again.
  const reportLoaded = useEffectEvent(() => props.doneLoading?.())
  useEffect(() => {
    if (hasLoaded) reportLoaded()
  }, [hasLoaded])

  if (!hasLoaded)
    return (
      <View testID="loading-container" style={styles.loading}>
        <Spinner />
      </View>
    )

  const { showStreamlinedEnrollment, enrollment } = props
  const { pushLink, setModalContent, setModalVisible, isMobile } = props
  const shared = { ...progress, eligibilityOutcome, pushLink, setModalContent, setModalVisible, isMobile }
  const zeltoId = enrollment.user?.zeltoId
  // Without an id this stays falsy, and the visit's callout is still drawn if `visible` says so.
  const zeltoCalUrl = zeltoId && getZeltoCalSchedulingUrl(zeltoId)
  return (
    <View>
      {showStreamlinedEnrollment && <BasicInfoCallout {...shared} />}
      {visible.intakeCall && <IntakeCallCallout {...shared} call={loaded.intakeCall} />}
      {showStreamlinedEnrollment && <RoviviHistoryCallout {...shared} />}
      {showStreamlinedEnrollment && <EligibilityCallout {...shared} />}
      {visible.calendlyVisit && <CalendlyVisitCallout {...shared} call={loaded.visit} />}
      {visible.zeltoCalVisit && <ZeltoCalVisitCallout {...shared} hpVisitUrl={zeltoCalUrl} />}
      {visible.labs && <LabsCallout {...shared} labOrder={loaded.labOrder} />}
      <FinalApprovalCallout {...shared} />
    </View>
  )
}
