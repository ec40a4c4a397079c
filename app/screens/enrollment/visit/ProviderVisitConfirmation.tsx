import { Button } from '@zelto/components/buttons/Button'
import { Spinner } from '@zelto/components/progress/Spinner'
import { Heading2 } from '@zelto/components/text/textFamily'
import { getContentId, SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { RoviviHistoryContext } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { DynamicForm } from '@zelto/experiences/dynamicForm/DynamicForm'
import { FormNotLoaded } from '@zelto/experiences/dynamicForm/FormNotLoaded'
import { usePageStart } from '@zelto/forms/usePageStart'
import { captureMessage } from '@zelto/platform/crashReporter'
import { useCloseScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/enrollment'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useContext, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import { appSwitchToLink } from '../../../navigation/appSwitchToLink'
import { alertError } from '../../../store/creators/alerts'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { useBookedVisit } from './useBookedVisit'

const COMPLETE_CARD_DELAY_MS = 500

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  details: { flexGrow: 1 },
  withoutDetails: { flexGrow: 1, justifyContent: 'center', gap: Space[6], paddingBottom: Space[6] },
})

/**
 * Completes the card on Today that asks the applicant to book the visit, once the confirmation has been open for half a
 * second. Each opening does this, not only the one after the booking: an earlier request may have failed. If somebody closes
 * the confirmation too soon, Today completes the card (`useVisitCheckOff`).
 */
const useCompleteBookingCard = () => {
  const { user, retrieveAndCompleteActions } = useContext(RoviviHistoryContext)
  const env = useSelector(selectUrlEnvironment)
  const completeCard = useEffectEvent(() => {
    if (!user?.zeltoId) return
    const actionContentId = getContentId(env, SCHEDULE_HP_ACTION)
    void retrieveAndCompleteActions(user.zeltoId, { actionContentId })
  })
  useEffect(() => {
    const timer = setTimeout(() => completeCard(), COMPLETE_CARD_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
}

interface WithoutDetailsProps {
  hasFailed: boolean
  tryAgain: () => void
  close: () => void
}

/** For a visit whose time the enrollment portal doesn't tell, or whose details couldn't be loaded (`hasFailed`). */
const VisitWithoutDetails = ({ hasFailed, tryAgain, close }: WithoutDetailsProps) => (
  <View style={styles.details}>
    <View style={styles.withoutDetails}>
      <Heading2 message={messages.hpVisitScheduled} />
      {hasFailed && <FormNotLoaded tryAgain={tryAgain} />}
    </View>
    <Button intent="secondary" width="wide" labelMessage={messages.back} onPress={close} />
  </View>
)

/**
 * Shows an applicant when their booked visit to a provider is, with a button that adds it to their calendar. Pass `isJustBooked`
 * right after a booking: the enrollment portal may not list the visit yet.
 */
export const ProviderVisitConfirmation = ({ isJustBooked = false }: { isJustBooked?: boolean }) => {
  const { schema, calendarLink, isLoading, hasFailed, tryAgain } = useBookedVisit(isJustBooked)
  const dispatch = useDispatch()
  const close = useCloseScreen()
  useCompleteBookingCard()
  // Once the details have replaced the spinner, screen readers begin to read at their top.
  const { style, ...detailsStart } = usePageStart(isLoading ? 0 : 1)

  if (isLoading)
    return (
      <View testID="loading-container" style={styles.loading}>
        <Spinner size="large" />
      </View>
    )

  const addToCalendar = async () => {
    if (calendarLink) void appSwitchToLink(calendarLink)
    else {
      // The portal's form always has this button, even if the portal has sent no link for it.
      captureMessage('Google Calendar link could not be found.')
      dispatch(alertError(intlFormatMessage(messages.apiError)))
    }
    close()
  }
  return (
    <ScrollingColumn>
      <View {...detailsStart} style={[style, styles.details]}>
        {schema ? (
          <DynamicForm
            isMobile
            testID="call-confirmation-form"
            schema={schema}
            page={0}
            onSubmit={addToCalendar}
          />
        ) : (
          <VisitWithoutDetails hasFailed={hasFailed} tryAgain={tryAgain} close={close} />
        )}
      </View>
    </ScrollingColumn>
  )
}
