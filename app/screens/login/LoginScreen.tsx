/*
 * Connects the login content to the navigation: hooks register the screen under its `componentId`,
 * and an effect reports the view and makes this the router's current tab. The effect runs after
 * the first render, and again only if `componentId` changes.
 */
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
  return <Login componentId={componentId} />
}
LoginScreen.options = { topBar: { visible: false } }

export default LoginScreen
