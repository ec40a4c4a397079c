import { type Coverage } from '@zelto/wire/insurance'

const orderOf = ({ order }: Coverage) => order?.value ?? Infinity
const updatedAt = ({ meta }: Coverage) => meta?.lastUpdated?.valueUs ?? 0

/** `Infinity - Infinity` is no number. */
const compare = (first: number, second: number) => (first === second ? 0 : first - second)

/** Of several coverages, the one that is shown and edited: the lowest in order, and of those the newest. */
export const findCurrentCoverage = (coverages: Coverage[] | null | undefined): Coverage | undefined =>
  [...(coverages ?? [])].sort(
    (first, second) =>
      compare(orderOf(first), orderOf(second)) || compare(updatedAt(second), updatedAt(first)),
  )[0]
