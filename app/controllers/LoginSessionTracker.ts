import { captureException, setReportedUser } from '@zelto/platform/crashReporter'
import { identifyHelpCenterUser } from '@zelto/platform/helpCenter'
import { withoutSecrets } from '@zelto/platform/links'
import { marketing } from '@zelto/platform/marketing'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import { getCommonProperties, logEventAppOpen, logEventLogin } from '../analytics/events'
import { identifyUser } from '../analytics/identifyUser'
import { ANALYTICS_SUCCESS } from '../analytics/vocabulary'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'
import { type AsyncAction } from '../store/actions'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectAnalyticsUserProperties, selectUser } from '../store/slices/user'

const identify =
  (zeltoId: string): AsyncAction =>
  (_dispatch, getState) => {
    marketing.changeUser(zeltoId).catch(captureException)
    identifyUser(selectAnalyticsUserProperties(getState()))
  }

/** Tells the external services who has logged in, and when the app is opened. */
export const LoginSessionTracker = ({
  componentId,
  forwardedUri,
}: ScreenProps & { forwardedUri?: string }) => {
  const dispatch = useDispatch()
  const { zeltoId, userId, fullName, email } = useSelector(selectUser)
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const [firstScreen] = useState(() => withoutSecrets(forwardedUri ?? TODAY_SCREEN_ID))

  useEffect(() => {
    logEventLogin({ screen_name: firstScreen, screen_path: firstScreen, status: ANALYTICS_SUCCESS })
  }, [firstScreen])
  useEffect(() => {
    if (zeltoId) dispatch(identify(zeltoId))
  }, [dispatch, zeltoId])
  useEffect(() => {
    if (userId) setReportedUser(String(userId))
  }, [userId])
  useEffect(() => {
    if (fullName && email) identifyHelpCenterUser({ name: fullName, email })
  }, [fullName, email])
  useEffect(() => {
    if (!isForegrounded) return
    const { screen_name, screen_path } = getCommonProperties(componentId)
    logEventAppOpen({
      screen_name,
      screen_path,
      page_source_modality: 'direct',
      page_source_name: 'direct',
    })
  }, [isForegrounded, componentId])
  return null
}
