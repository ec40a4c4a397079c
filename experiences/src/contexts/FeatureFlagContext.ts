/*
 * Shares five flags of the enrollment with the components below a provider. They start from
 * defaults and stay so until somebody calls `retrieveFeatureFlags`, which asks the flag client for
 * all five and replaces them together. Nothing here makes that call by itself.
 */
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useCallback, useContext, useState } from 'react'
import { createSharedValue } from './createSharedValue'
import { featureFlags, STREAMLINED_CONTROL_VARIANT } from './featureFlags'

const defaultFlags = {
  showCalendlyError: false,
  showLabOrderDownload: false,
  streamlinedEnrollmentFlag: STREAMLINED_CONTROL_VARIANT as string,
  calendlyForHPFlag: false,
  acceleratedOnboardingWeb: false,
}

export const FeatureFlagDefaults = {
  /** Loads the flags. Until then, `clientFeatureFlags` has the defaults. */
  retrieveFeatureFlags: async () => {},
  clientFeatureFlags: defaultFlags,
}

interface ProviderProps {
  /** The variant of the enrollment that counts until the flag service names one (see `featureFlags.ts`). */
  variant?: string
}

const useProvideFeatureFlags = ({
  variant = STREAMLINED_CONTROL_VARIANT,
}: ProviderProps): typeof FeatureFlagDefaults => {
  const { launchDarkly } = useContext(ZeltoContextComponents)
  // `useState` reads this value only on the first render. A later change of `variant` takes effect
  // with the next `retrieveFeatureFlags`.
  const [clientFeatureFlags, setFlags] = useState({ ...defaultFlags, streamlinedEnrollmentFlag: variant })
  const retrieveFeatureFlags = useCallback(async () => {
    // Without a flag client, the call resolves and the current flags stay.
    if (!launchDarkly) return
    const isOn = (flag: string) => launchDarkly.getBooleanFlag(flag, false)
    // The names match the requests by position, so both lists need the same order. If one request
    // rejects, the whole call does, and the earlier flags stay.
    const [
      showCalendlyError,
      showLabOrderDownload,
      streamlinedEnrollmentFlag,
      calendlyForHPFlag,
      acceleratedOnboardingWeb,
    ] = await Promise.all([
      isOn(featureFlags.show_calendly_error),
      isOn(featureFlags.show_lab_order_download),
      launchDarkly.getStringFlag(featureFlags.streamlined_enrollment_optional_ic, variant),
      isOn(featureFlags.CALENDLY_FOR_CIC),
      isOn(featureFlags.ACCELERATED_ONBOARDING_WEB),
    ])
    setFlags({
      showCalendlyError,
      showLabOrderDownload,
      streamlinedEnrollmentFlag,
      calendlyForHPFlag,
      acceleratedOnboardingWeb,
    })
  }, [launchDarkly, variant])
  return { retrieveFeatureFlags, clientFeatureFlags }
}

/** The feature flags of the enrollment. */
export const [FeatureFlagContext, FeatureFlagProvider, useFeatureFlagContext] = createSharedValue(
  FeatureFlagDefaults,
  useProvideFeatureFlags,
)
