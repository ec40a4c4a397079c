import { useEffect, useState } from 'react'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { setInAppEnrollment } from '../../store/creators/auth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'
import { type UrlEnvironment } from '../../store/urlEnvironments'

/** Gives true once the store knows, by a flag or its default, whether people can enroll in the app. */
export const usePreLoginDataFetch = () => {
  const dispatch = useDispatch()
  const urlEnvironment = useSelector(selectUrlEnvironment)
  const [loadedFor, setLoadedFor] = useState<UrlEnvironment>()
  useEffect(() => {
    const flag = ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys.in_app_enrollment, false)
    applyFlag(flag, false, inAppEnrollment => {
      dispatch(setInAppEnrollment(inAppEnrollment))
      setLoadedFor(urlEnvironment)
    })
  }, [dispatch, urlEnvironment])
  return loadedFor === urlEnvironment
}
