import { nativeConfiguration } from '@zelto/platform/configuration'
import { startHelpCenter } from '@zelto/platform/helpCenter'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { NavigationRouter } from '../../navigation/router'
import { LOGIN_SCREEN_NAME } from '../../navigation/screenIds'
import { trackScreenView, useNavigationTab, useTrackScreen } from '../../navigation/screenTracking'
import { Login } from './Login'

/** The first screen for people who aren't logged in. */
const LoginScreen = ({ componentId }: ScreenProps) => {
  useTrackScreen(componentId)
  useNavigationTab(componentId)
  useEffect(() => {
    trackScreenView(componentId, LOGIN_SCREEN_NAME)
    NavigationRouter.updateCurrentTab(componentId)
  }, [componentId])
  useEffect(() => {
    const { ZENDESK_APP_ID, ZENDESK_CLIENT_ID, ZENDESK_URL } = nativeConfiguration
    startHelpCenter({ appId: ZENDESK_APP_ID, clientId: ZENDESK_CLIENT_ID, url: ZENDESK_URL })
  }, [])
  return <Login componentId={componentId} />
}
LoginScreen.options = { topBar: { visible: false } }

export default LoginScreen
