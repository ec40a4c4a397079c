import { captureMessage } from '@zelto/platform/crashReporter'
import { type FlagDetail } from '@zelto/platform/flagService'

/**
 * Returns the value of a flag, but false for a true that no rule or target has set: the service sends some flags as true by
 * mistake. Such a mistake is reported.
 */
export const processIncorrectResponseFromLaunchDarkly = (
  { value, reason }: FlagDetail,
  flag: string,
  environment: string,
) => {
  if (value !== true || ['RULE_MATCH', 'TARGET_MATCH'].includes(reason?.kind ?? '')) return value
  captureMessage(`LaunchDarkly boolVariationDetail mismatched returned value with defaultValue for ${flag}`, {
    extra: { environment, flag, reason, status: value },
  })
  return false
}
