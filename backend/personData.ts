import type { Person } from './people'

/**
 * Data that a person's requests can change. It is made when it is first asked for. Each server has people of its own, and
 * so data of its own.
 */
export const personData = <Data>(make: (person: Person) => Data) => {
  const made = new WeakMap<Person, Data>()
  return (person: Person) => {
    if (!made.has(person)) made.set(person, make(person))
    return made.get(person)!
  }
}
