import { useEffect, useState } from 'react'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { NavigationRouter } from '../../navigation/router'
import { type ResourcesRedirect } from '../../navigation/targetOfOldArticle'

const NO_REDIRECT: ResourcesRedirect = { redirect_to_discover_page: false, resources_not_to_redirect: [] }

/**
 * Reads the feature flag that says where links to the old resource centre lead, and passes it to the router. Returns true once
 * that is done. If the flag can't be read, the router gets `NO_REDIRECT`.
 */
export const useContentRedirect = (zeltoId: string | null) => {
  const [isKnown, setKnown] = useState(false)
  useEffect(() => {
    if (!zeltoId) return undefined
    // The timer lets the other effects of this render run first. One of them tells the flag service who the person is.
    const timer = setTimeout(() => {
      const flag = ZeltoLaunchDarklyClient.getJSONFlag(featureFlagKeys.deprecate_wordpress, NO_REDIRECT)
      applyFlag(flag, NO_REDIRECT, redirect => {
        NavigationRouter.setLaunchDarklyFlags(redirect)
        setKnown(true)
      })
    })
    return () => clearTimeout(timer)
  }, [zeltoId])
  return isKnown
}
