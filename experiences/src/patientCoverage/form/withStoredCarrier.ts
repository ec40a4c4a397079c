import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { type Coverage } from '@zelto/wire/insurance'
import { getCoverageOrganization } from '../readers/coverageReaders'
import { valuesOf } from './coverageValues'

/**
 * Adds the insurer of the stored coverage to the options, if it isn't one of them. Otherwise the dropdown would look empty,
 * although an insurer is stored.
 */
export const withStoredCarrier = (options: DropdownOption[], coverage: Coverage | undefined) => {
  const storedPayor = getCoverageOrganization(coverage)
  if (!storedPayor) return options

  const { payerOrganization } = valuesOf({ coverage })
  if (options.some(({ value }) => value === payerOrganization)) return options
  return [...options, { value: payerOrganization, label: storedPayor.display?.value || payerOrganization }]
}
