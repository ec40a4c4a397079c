import { Button } from '@zelto/components/buttons/Button'
import { Spinner } from '@zelto/components/progress/Spinner'
import { Heading2 } from '@zelto/components/text/textFamily'
import { getContentId, SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { useRequestContext } from '@zelto/experiences/contexts/RequestContext'
import { RoviviHistoryContext } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { DynamicForm } from '@zelto/experiences/dynamicForm/DynamicForm'
import { FormNotLoaded } from '@zelto/experiences/dynamicForm/FormNotLoaded'
import { usePageStart } from '@zelto/forms/usePageStart'
import { captureMessage } from '@zelto/platform/crashReporter'
import { useCloseScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/enrollment'
import { type ReactNode, useContext, useEffect, useEffectEvent, useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import { appSwitchToLink } from '../../../navigation/appSwitchToLink'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import {
  selectEnrollmentPreferredLanguage,
  selectEnrollmentUser,
  selectOpsTasks,
} from '../../../store/slices/enrollment'
import { useComeback } from '../../today/useComeback'
import { useCallInfoWrapper } from './useCallInfoWrapper'

/** How long after a booking the portal may not know of it. */
const PATIENCE_MS = 10_000
const PAUSE_MS = 1000

const CHECK_OFF_MS = 500

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  scheduled: { gap: Space[6] },
})

/** The visit that is booked, with all that the portal knows of it. */
const useBookedVisit = (isJustBooked: boolean) => {
  const { epGet } = useRequestContext()
  // It may have been moved.
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0)
  useComeback(countReturn)
  const visit = useCallInfoWrapper(
    'cic',
    useSelector(selectOpsTasks)?.deployment?.deploymentKey,
    epGet,
    useSelector(selectEnrollmentPreferredLanguage),
    useSelector(selectEnrollmentUser),
    useSelector(selectUrlEnvironment),
    returns,
  )
  const [isRecent, setRecent] = useState(isJustBooked)
  useEffect(() => {
    const timer = setTimeout(setRecent, PATIENCE_MS, false)
    return () => clearTimeout(timer)
  }, [])

  // Once it has begun, the portal may no longer list it.
  const { callConfirmationSchema: schema, googleCalendarSchedulingEventLink: link } = visit
  const [known, setKnown] = useState({ schema, link })
  if (schema && (schema !== known.schema || link !== known.link)) setKnown({ schema, link })

  const isAwaited = isRecent && !visit.isLoading && !known.schema
  const askAgain = useEffectEvent(visit.tryAgain)
  useEffect(() => {
    if (!isAwaited) return undefined
    const timer = setTimeout(() => askAgain(), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [isAwaited])
  return { ...visit, ...known, isLoading: visit.isLoading || isAwaited }
}

/**
 * Checks off the card on Today that asks for the booking. Not only right after the booking: that call may have been lost, or
 * the app closed before it.
 */
const useCheckOff = () => {
  const { user, retrieveAndCompleteActions } = useContext(RoviviHistoryContext)
  const env = useSelector(selectUrlEnvironment)
  const checkOff = useEffectEvent(() => {
    if (user?.zeltoId)
      void retrieveAndCompleteActions(user.zeltoId, {
        actionContentId: getContentId(env, SCHEDULE_HP_ACTION),
      })
  })
  useEffect(() => {
    const timer = setTimeout(() => checkOff(), CHECK_OFF_MS)
    return () => clearTimeout(timer)
  }, [])
}

/** What was pressed before it is gone, so it is read from its beginning. */
const PageStart = ({ children }: { children: ReactNode }) => <View {...usePageStart(1)}>{children}</View>

/** Tells an applicant when the visit to a provider is, and adds it to their calendar. */
export const ProviderVisitConfirmation = ({ isJustBooked = false }: { isJustBooked?: boolean }) => {
  const { schema, link, isLoading, hasFailed, tryAgain } = useBookedVisit(isJustBooked)
  const close = useCloseScreen()
  useCheckOff()

  if (isLoading)
    return (
      <View testID="loading-container" style={styles.loading}>
        <Spinner size="large" />
      </View>
    )
  const addToCalendar = async () => {
    if (link) void appSwitchToLink(link)
    else captureMessage('Google Calendar link could not be found.')
    close()
  }
  return (
    <ScrollingColumn>
      <PageStart>
        {schema ? (
          <DynamicForm
            isMobile
            testID="call-confirmation-form"
            schema={schema}
            page={0}
            onSubmit={addToCalendar}
          />
        ) : (
          <View style={styles.scheduled}>
            <Heading2 message={messages.hpVisitScheduled} />
            {hasFailed && <FormNotLoaded tryAgain={tryAgain} />}
            <Button intent="secondary" width="wide" labelMessage={messages.back} onPress={close} />
          </View>
        )}
      </PageStart>
    </ScrollingColumn>
  )
}
