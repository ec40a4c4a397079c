import { isSame } from '@zelto/utils/values'

/**
 * What was entered into a form that was `opened` with other values than are `stored` by now. Fields that nobody has changed
 * in it take those, so that nothing is undone that somebody else has corrected.
 */
export const withStored = <Values extends object>(
  entered: Values,
  opened: Partial<Values>,
  stored: Partial<Values>,
) => {
  const fields = Object.keys(entered) as (keyof Values)[]
  const untouched = fields.filter(field => field in stored && isSame(entered[field], opened[field]))
  return { ...entered, ...Object.fromEntries(untouched.map(field => [field, stored[field]])) }
}
