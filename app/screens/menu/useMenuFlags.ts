/*
 * Loads the feature flags that the side menu depends on and gives them to the component as one
 * object. `readFlags` fetches them and `applyFlag` puts either the result or the defaults into
 * state, so the caller sees undefined first and then a full set.
 */
import { useEffect, useState } from 'react'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { type ResourcesRedirect } from '../../navigation/targetOfOldArticle'

const readFlags = async () => {
  // The requests run side by side. If one rejects, all three flags fall back to `DEFAULTS`, not
  // just that one.
  const [redirect, hidesUnusedFeatures, showsShipments] = await Promise.all([
    ZeltoLaunchDarklyClient.getJSONFlag<ResourcesRedirect>(featureFlagKeys.deprecate_wordpress, {}),
    ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys.hide_unused_features, false),
    ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys.my_supply_shipments, false),
  ])
  return {
    hasDiscoverReplacedResources: !!redirect.redirect_to_discover_page,
    hidesUnusedFeatures,
    showsShipments,
  }
}

/**
 * Derived from `readFlags`, so a flag added there must also get a default, or the code won't
 * compile.
 */
type MenuFlags = Awaited<ReturnType<typeof readFlags>>

const DEFAULTS: MenuFlags = {
  hasDiscoverReplacedResources: false,
  hidesUnusedFeatures: false,
  showsShipments: false,
}

/** The feature flags for the side menu. Undefined until they are loaded. If that fails or takes too long, the `DEFAULTS`. */
export const useMenuFlags = () => {
  const [flags, setFlags] = useState<MenuFlags>()
  // The empty list of dependencies means one load per mount. Later changes of the flags aren't
  // picked up while the component stays mounted.
  useEffect(() => applyFlag(readFlags(), DEFAULTS, setFlags), [])
  return flags
}
