import { type DropdownOption } from '@zelto/components/dropdowns/options'
import { type Coverage } from '@zelto/wire/insurance'
import { getCoverageOrganization } from '../coverageReaders'
import { valuesOf } from './coverageValues'

/** The carriers on offer, and the stored one if it isn't among them: it stays until another one is chosen. */
export const withStoredCarrier = (options: DropdownOption[], coverage: Coverage | undefined) => {
  const payer = getCoverageOrganization(coverage)
  const { payerOrganization: stored } = valuesOf(undefined, coverage)
  if (!payer || options.some(({ value }) => value === stored)) return options
  return [...options, { value: stored, label: payer.display?.value || stored }]
}
