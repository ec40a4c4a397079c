/**
 * Makes a function that renames the fields of an answer. The keys are the app's names, the values the back end's.
 *
 *     const parseGoal = fieldMap<Goal>()({ startDate: 'start_date' })
 */
export const fieldMap =
  <Wire extends object>() =>
  <Names extends Record<string, keyof Wire>>(names: Names) =>
  (record: Wire) =>
    Object.fromEntries(Object.entries(names).map(([field, name]) => [field, record[name]])) as {
      [Field in keyof Names]: Wire[Names[Field]]
    }
