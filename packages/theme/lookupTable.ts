/**
 * Copies a table into an object without a prototype. Use it if the keys to look up come from a server: in an ordinary object,
 * `table['constructor']` would find an inherited function.
 */
export const lookupTable = <Entries extends object>(entries: Entries): Entries =>
  Object.assign(Object.create(null), entries)
