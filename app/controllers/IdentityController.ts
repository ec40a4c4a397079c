import { captureException, setReportedUser } from '@zelto/platform/crashReporter'
import { marketing } from '@zelto/platform/marketing'
import { useEffect } from 'react'
import { identifyUser } from '../analytics/identifyUser'
import { type AsyncAction } from '../store/actions'
import { selectAnalyticsUserProperties } from '../store/analyticsUser'
import { useDispatch, useSelector } from '../store/hooks'
import { selectUser } from '../store/slices/user'

const identifyByZeltoId =
  (zeltoId: string): AsyncAction =>
  (_dispatch, getState) => {
    marketing.changeUser(zeltoId).catch(captureException)
    // Properties that change later are sent at the next start of the app.
    identifyUser(selectAnalyticsUserProperties(getState()))
  }

/**
 * Tells the external services who uses the app, each as soon as the profile has what it needs. Marketing and analytics know people
 * by their zeltoId, and the crash reporter by their user id. A logout resets them all (`clearPhone`).
 */
export const IdentityController = () => {
  const dispatch = useDispatch()
  const { zeltoId, userId } = useSelector(selectUser)
  useEffect(() => {
    if (zeltoId) dispatch(identifyByZeltoId(zeltoId))
  }, [dispatch, zeltoId])
  useEffect(() => {
    if (userId) setReportedUser(String(userId))
  }, [userId])
  return null
}
