import { useEffect, useState } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { type ResourcesRedirect } from '../../navigation/normalizeTarget'
import { NavigationRouter } from '../../navigation/router'

const NO_REDIRECT: ResourcesRedirect = { redirect_to_discover_page: false, resources_not_to_redirect: [] }

/** Whether the router knows where links into the old resources lead for this person. */
export const useContentRedirect = (zeltoId: string | null) => {
  const [isKnown, setKnown] = useState(false)
  useEffect(() => {
    if (!zeltoId) return undefined
    let isWanted = true
    // Later than the effects of this moment: one of them tells the flag service who the person is.
    const timer = setTimeout(async () => {
      const redirect = await ZeltoLaunchDarklyClient.getJSONFlag(
        featureFlagKeys.deprecate_wordpress,
        NO_REDIRECT,
      ).catch(() => NO_REDIRECT)
      if (!isWanted) return
      NavigationRouter.setLaunchDarklyFlags(redirect)
      setKnown(true)
    })
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [zeltoId])
  return isKnown
}
