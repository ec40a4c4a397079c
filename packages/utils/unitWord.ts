interface Unit {
  label?: string | null
  labelPlural?: string | null
  abbreviation?: string | null
}

/**
 * The word after an amount of food or time: "min", "cup" or "cups"; "" for a unit without a name. Up to 1 it is singular, also
 * for 0. Where the back end sends no plural, an "s" is added, which is wrong for a few units ("pinch").
 */
export const unitWord = (amount: number, { label, labelPlural, abbreviation }: Unit) => {
  if (abbreviation) return abbreviation
  if (!label) return ''
  return amount > 1 ? labelPlural || `${label}s` : label
}
