import { Spinner } from '@zelto/components/progress/Spinner'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getZeltoCalSchedulingUrl } from '../scheduling/schedulingPages'
import {
  BasicInfoCallout,
  CalendlyCallout,
  EligibilityCallout,
  FMACallout,
  HPCallout,
  LabsCallout,
  RoviviHistoryCallout,
} from './callouts'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { useCalloutLoads } from './useCalloutLoads'

const styles = StyleSheet.create({ loading: { alignItems: 'center', marginVertical: 8 } })

/** Where an applicant stands with each step of the enrollment, and what leads on. */
export const EnrollmentCallouts = (props: EnrollmentCalloutsProps) => {
  const { facts, isIntakeCallShown, intakeCall, visit, labOrder, isLoading } = useCalloutLoads(props)
  // Once the callouts stand, no load takes them away.
  const [isReady, setReady] = useState(false)
  if (!isLoading && !isReady) setReady(true)
  const tellReady = useEffectEvent(() => props.doneLoading?.())
  useEffect(() => {
    if (isReady) tellReady()
  }, [isReady])
  if (!isReady)
    return (
      <View testID="loading-container" style={styles.loading}>
        <Spinner />
      </View>
    )

  const { showStreamlinedEnrollment, showCalendlyForHP, enrollment } = props
  const { pushLink, setModalContent, setModalVisible, isMobile } = props
  const given = { ...facts, pushLink, setModalContent, setModalVisible, isMobile }
  const zeltoId = enrollment.user?.zeltoId
  return (
    <View>
      {showStreamlinedEnrollment && <BasicInfoCallout {...given} />}
      {isIntakeCallShown && <CalendlyCallout {...given} eventType="ic" call={intakeCall} />}
      {showStreamlinedEnrollment && <RoviviHistoryCallout {...given} />}
      {showStreamlinedEnrollment && <EligibilityCallout {...given} />}
      {facts.isVisitOpen &&
        (showCalendlyForHP ? (
          <CalendlyCallout {...given} eventType="cic" call={visit} />
        ) : (
          <HPCallout {...given} hpVisitUrl={zeltoId && getZeltoCalSchedulingUrl(zeltoId)} />
        ))}
      {facts.areLabsOpen && <LabsCallout {...given} labOrder={labOrder} />}
      <FMACallout {...given} />
    </View>
  )
}
