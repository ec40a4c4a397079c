import { useEffect, useState } from 'react'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { type ResourcesRedirect } from '../../navigation/normalizeTarget'
import { NavigationRouter } from '../../navigation/router'

const NO_REDIRECT: ResourcesRedirect = { redirect_to_discover_page: false, resources_not_to_redirect: [] }

/** Whether the tabs can come: the router knows where links into the old resources lead, or that took too long. */
export const useContentRedirect = (zeltoId: string | null) => {
  const [isKnown, setKnown] = useState(false)
  useEffect(() => {
    if (!zeltoId) return undefined
    // Later than the effects of this moment: one of them tells the flag service who the person is.
    const timer = setTimeout(() => {
      const reading = ZeltoLaunchDarklyClient.getJSONFlag(featureFlagKeys.deprecate_wordpress, NO_REDIRECT)
      applyFlag(reading, NO_REDIRECT, redirect => {
        NavigationRouter.setLaunchDarklyFlags(redirect)
        setKnown(true)
      })
    })
    return () => clearTimeout(timer)
  }, [zeltoId])
  return isKnown
}
