import { withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import { getCommonProperties, logEventAppOpen, logEventLogin } from '../analytics/events'
import { ANALYTICS_SUCCESS } from '../analytics/vocabulary'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'
import { useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/** Tells the analytics that somebody has logged in, and when the app is opened. */
export const LoginSessionTracker = ({
  componentId,
  forwardedUri,
}: ScreenProps & { forwardedUri?: string }) => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const [firstScreen] = useState(() => withoutSecrets(forwardedUri ?? TODAY_SCREEN_ID))

  useEffect(() => {
    logEventLogin({ screen_name: firstScreen, screen_path: firstScreen, status: ANALYTICS_SUCCESS })
  }, [firstScreen])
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
