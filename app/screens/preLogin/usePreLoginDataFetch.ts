import { useEffect, useState } from 'react'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { setInAppEnrollment } from '../../store/creators/auth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'
import { type UrlEnvironment } from '../../store/urlEnvironments'

/**
 * Reads the feature flag that says whether people can enroll in the app, and puts it into the store. Returns true once that is
 * done. If the flag can't be read, they can't. Test builds can switch to another back end, for which the flag is read again.
 */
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
