import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useRequestContext } from '@zelto/experiences/contexts/RequestContext'
import { loadUpcomingCall } from '@zelto/experiences/scheduling/scheduledCalls'
import { getZeltoCalURL } from '@zelto/experiences/scheduling/schedulingPages'
import { PROVIDER_VISIT } from '@zelto/experiences/scheduling/schedulingUrls'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/enrollment'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import ErrorOverlay from '../../../components/notices/ErrorOverlay'
import PATabLoadingOverlay from '../../../components/notices/PATabLoadingOverlay'
import { useFlags } from '../../../flags/useFlags'
import { navigateTo } from '../../../navigation/router'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { RoviviHistoryWrapper } from '../RoviviHistoryWrapper'
import { Calendly } from './Calendly'
import { ProviderVisitConfirmation } from './ProviderVisitConfirmation'

/** Whether applicants book their visit at the scheduling service Calendly, or else in the programme's own calendar. */
const FLAGS = { usesCalendly: ['calendly_for_cic', 'getBooleanFlag'] } as const

const styles = StyleSheet.create({ loading: { flex: 1 } })

const Visit = () => {
  // `epGet` sends a GET request to the enrollment portal.
  const { epGet } = useRequestContext()
  const { zeltoId = '' } = useContext(ZeltoContextComponents)
  const env = useSelector(selectUrlEnvironment)
  const { flags, areLoaded } = useFlags(FLAGS)
  const { data: visit, hasFailed, tryAgain } = useLoad(() => loadUpcomingCall(PROVIDER_VISIT, epGet))

  const usesOwnCalendar = areLoaded && !flags.usesCalendly
  const close = useCloseScreen()
  const openCalendarPage = useEffectEvent(() => {
    close()
    navigateTo({ id: getZeltoCalURL(env, zeltoId) })
  })
  useEffect(() => {
    if (usesOwnCalendar) openCalendarPage()
  }, [usesOwnCalendar])

  if (flags.usesCalendly && visit) return visit.hasUpcomingCall ? <ProviderVisitConfirmation /> : <Calendly />
  if (flags.usesCalendly && hasFailed) return <ErrorOverlay onRefresh={tryAgain} />
  return (
    <View testID="Loading-container" style={styles.loading}>
      <PATabLoadingOverlay />
    </View>
  )
}

/**
 * The screen for an applicant's video visit to a provider. Without a booked visit, the applicant books one here; afterwards the
 * screen shows when the visit is. A feature flag can have visits booked in the programme's own calendar instead: then this screen
 * closes, and the calendar opens.
 */
const ProviderVisit = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return (
    <RoviviHistoryWrapper>
      <Visit />
    </RoviviHistoryWrapper>
  )
}
ProviderVisit.options = { topBar: { visible: true, title: { text: messages.providerVideoVisit } } }

export default ProviderVisit
