import { mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'

/**
 * Merges the values of a form with the stored record, which staff may have changed since the form started: field by field, as
 * `mergeVersions` does. Fields that the record doesn't have, such as a consent, stay as they were entered.
 */
export const mergeEntry = <Values extends object>(
  versions: Versions<Partial<Values>> & { mine: Values },
): Values => {
  const merged = { ...versions.mine }
  for (const field of Object.keys(merged) as (keyof Values)[]) {
    if (!(field in versions.theirs)) continue
    const fieldVersions = versionsOf<Partial<Values>, Partial<Values>[typeof field]>(
      versions,
      values => values[field],
    )
    merged[field] = mergeVersions(fieldVersions) as Values[typeof field]
  }
  return merged
}
