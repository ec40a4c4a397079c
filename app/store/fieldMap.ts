/**
 * Turns a record of the back end into one of the app: each field of the app's stands beside its name on the wire.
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
