/**
 * Renames the fields of a record between the app and the back end. The keys of `names` are the app's, the values the back
 * end's. Fields that `names` doesn't have are left out.
 *
 *     const goalFields = fieldMap<GoalAnswer>()({ startDate: 'start_date' })
 *     goalFields.read({ start_date: '2026-03-02' }) // { startDate: '2026-03-02' }
 *     goalFields.write({ startDate: '2026-03-02' }) // { start_date: '2026-03-02' }
 */
export const fieldMap =
  <Wire extends object>() =>
  <Names extends Record<string, keyof Wire>>(names: Names) => {
    type AppRecord = { [Field in keyof Names]: Wire[Names[Field]] }
    const pairs = Object.entries(names) as [keyof Names, keyof Wire][]
    const read = (record: Wire) =>
      Object.fromEntries(pairs.map(([field, name]) => [field, record[name]])) as AppRecord
    return {
      read,
      readOrNull: (record: Wire | null | undefined) => (record ? read(record) : null),
      write: (record: Partial<AppRecord>) =>
        Object.fromEntries(pairs.map(([field, name]) => [name, record[field]])) as Partial<
          Pick<Wire, Names[keyof Names]>
        >,
    }
  }
