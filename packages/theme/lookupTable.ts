/** For keys that come from servers: without a prototype there are no inherited entries such as "constructor". */
export const lookupTable = <Entries extends object>(entries: Entries): Entries =>
  Object.assign(Object.create(null), entries)
