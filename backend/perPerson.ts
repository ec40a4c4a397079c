import type { Person } from './people'

/**
 * Stores data for each person. Returns a function that always returns the same data for the same person. `create` is called when
 * the data are needed for the first time. Each server has its own `Person` objects, so tests don't share data.
 */
export const perPerson = <Data>(create: (person: Person) => Data) => {
  const stored = new WeakMap<Person, Data>()
  return (person: Person) => {
    if (!stored.has(person)) stored.set(person, create(person))
    return stored.get(person)!
  }
}
