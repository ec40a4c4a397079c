import { mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'

/**
 * What to save of a form's values once the record was read again. Of what staff have changed, too, the person's own entry
 * counts. Fields that only the form has are as they were entered.
 */
export const mergeEntry = <Values extends object>({
  mine,
  ...others
}: Versions<Partial<Values>> & { mine: Values }): Values => {
  const merged = { ...mine }
  for (const field of Object.keys(mine) as (keyof Values)[])
    if (field in others.theirs)
      merged[field] = mergeVersions(
        versionsOf({ mine, ...others }, values => values[field]),
      ) as Values[typeof field]
  return merged
}
