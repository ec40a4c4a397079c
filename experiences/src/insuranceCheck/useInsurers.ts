import { useEffect, useEffectEvent } from 'react'
import { type CheckProps, type NewerProps } from './CheckProps'
import { getCarrierDropdownOptions, getDeploymentByKey } from './readers'
import { type useRecords } from './useRecords'
import { type Version } from './versions'

/** The insurers that can be chosen. Without any, the name is typed. */
export const useInsurers = (
  { structuredPayersEnabled, insurerOptions = [], deploymentKey, trackGenericEvent }: CheckProps & NewerProps,
  { deployments, payors }: ReturnType<typeof useRecords>,
  { isSame }: Version,
) => {
  const offered = structuredPayersEnabled
    ? getCarrierDropdownOptions(payors, getDeploymentByKey(deploymentKey, deployments), isSame)
    : insurerOptions
  const report = useEffectEvent(() => {
    if (structuredPayersEnabled && offered.length)
      trackGenericEvent?.('Apply HH Insurance Structured Payers Available')
  })
  useEffect(() => {
    if (deployments && payors) report()
  }, [deployments, payors])
  return offered
}
