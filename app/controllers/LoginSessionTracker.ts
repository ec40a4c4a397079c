import { withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import { getCommonProperties, logEventAppOpen, logEventLogin } from '../analytics/events'
import { ANALYTICS_SUCCESS } from '../analytics/vocabulary'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'
import { useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

type Props = ScreenProps & {
  /** The link that opens as soon as Today is there, if the person has pressed one before. */
  forwardedUri?: string
}

/**
 * Belongs to Today. Reports a login to the analytics whenever Today is mounted, even if the person was logged in by a saved login.
 * Then, and at each return to the app, it reports that the app was opened.
 */
export const LoginSessionTracker = ({ componentId, forwardedUri }: Props) => {
  // `forwardedUri` is removed once the link has opened, so the first value is kept.
  const [firstPath] = useState(() => withoutSecrets(forwardedUri ?? TODAY_SCREEN_ID))
  useEffect(() => {
    // Other events have the name of the screen here. This one has always had the path in both fields.
    logEventLogin({ screen_name: firstPath, screen_path: firstPath, status: ANALYTICS_SUCCESS })
  }, [firstPath])

  const isForegrounded = useSelector(selectIsAppForegrounded)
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
