/** Some keys come from servers: in a map without a prototype, "constructor" finds nothing. */
export const mapOf = <Entries extends object>(entries: Entries): Entries =>
  Object.assign(Object.create(null), entries)
