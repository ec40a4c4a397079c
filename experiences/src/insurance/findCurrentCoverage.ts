import { type Coverage } from '@zelto/wire/insurance'

const orderOf = ({ order }: Coverage) => order?.value ?? Infinity
const updatedAt = ({ meta }: Coverage) => meta?.lastUpdated?.valueUs ?? 0

/** For two coverages without an order, a subtraction alone would give NaN (`Infinity - Infinity`). */
const compare = (first: number, second: number) => (first === second ? 0 : first - second)

/** Returns the coverage that is shown and edited: the one with the lowest order, and among equal ones the newest. */
export const findCurrentCoverage = (coverages: Coverage[] | null | undefined): Coverage | undefined =>
  [...(coverages ?? [])].sort(
    (first, second) =>
      compare(orderOf(first), orderOf(second)) || compare(updatedAt(second), updatedAt(first)),
  )[0]
