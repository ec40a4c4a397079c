interface Unit {
  label?: string | null
  labelPlural?: string | null
  abbreviation?: string | null
}

/** What stands after an amount: "min", "cup" or "cups"; "" for a unit without a name. */
export const unitWord = (amount: number, { label, labelPlural, abbreviation }: Unit) => {
  if (abbreviation) return abbreviation
  return (label && amount > 1 ? labelPlural || `${label}s` : label) ?? ''
}
