import { isRecord, isSame } from '@zelto/utils/values'
import { get } from 'react-hook-form'
import { comparable } from './comparable'
import { type FormRules, kindOf, type Question } from './FormRules'

/** A row of a list, or a ticked option. */
export interface Entry {
  value: unknown
  /** All that it says about what the form asks. The server may add fields of its own, such as an id. */
  content: unknown
  /** What it is about, such as a medicine. */
  name: string
}

/** The entries of an answer that is a list. What is empty, or as a new row begins, is none. */
export const entriesOf = <Of extends Question>(
  rules: FormRules<Of>,
  question: Of,
  answer: unknown,
): Entry[] => {
  if (!Array.isArray(answer)) return []
  if (kindOf(rules, question).holds === 'list')
    return answer.map(value => ({ value, content: String(value), name: String(value) }))
  const asked = rules.rowQuestions(question)
  return answer.filter(isRecord).flatMap(value => {
    const said = asked.map(each => {
      // A form gives its first row the answers with which rows begin. Nobody has entered them.
      const [own, start] = [get(value, each.key), rules.startOf(each)].map(one =>
        comparable(rules, each, one),
      )
      return isSame(own, start) ? undefined : own
    })
    const name = String(said[0] ?? '').replace(/\s/g, '')
    return said.some(each => each !== undefined) ? { value, content: said, name: name.toLowerCase() } : []
  })
}

const saysSame = (first: Entry, second: Entry) => isSame(first.content, second.content)
const isAboutSame = (first: Entry, second: Entry) => first.name === second.name

/** Finds what each entry is among the others: first what says the same, then what is about the same, in its order. */
const pair = (entries: readonly Entry[], others: readonly Entry[]) => {
  const left = new Set(others)
  const pairs = new Map<Entry, Entry>()
  for (const belongs of [saysSame, isAboutSame])
    for (const entry of entries) {
      const other = pairs.has(entry) ? undefined : [...left].find(each => belongs(entry, each))
      if (!other) continue
      pairs.set(entry, other)
      left.delete(other)
    }
  return pairs
}

/** How many entries stand in only one of the lists. */
export const countDifferences = (first: readonly Entry[], second: readonly Entry[]) =>
  first.length + second.length - 2 * [...pair(first, second)].filter(each => saysSame(...each)).length

/**
 * What the server had before: what was `read` last, or what was `sent` since. As far as that is `stored` now, it has arrived,
 * although nobody may have heard of it.
 */
export const entriesBefore = (
  read: readonly Entry[],
  sent: readonly Entry[],
  stored: readonly Entry[],
): readonly Entry[] => {
  const [sentSince, storedSince] = [pair(read, sent), pair(read, stored)]
  const arrived = new Set(sent.filter(entry => stored.some(each => saysSame(each, entry))))
  const unsent = read.filter(entry => {
    const since = sentSince.get(entry)
    return since ? !arrived.has(since) : storedSince.has(entry)
  })
  return [...unsent, ...arrived]
}

/**
 * What only one side has changed since the server `had` it counts; of what both have, the stored entry. None is made of two:
 * the dose from here and the frequency from there would be a third prescription. A change outlasts a removal.
 */
export const mergeEntries = (had: readonly Entry[], own: readonly Entry[], stored: readonly Entry[]) => {
  const ownBefore = pair(own, had)
  const storedBefore = pair(stored, had)
  const left = stored.flatMap(entry => {
    const before = storedBefore.get(entry)
    if (!before || !saysSame(before, entry)) return entry
    const typed = own.find(each => ownBefore.get(each) === before)
    if (!typed) return []
    return saysSame(typed, entry) ? entry : typed
  })
  const stillThere = new Set(storedBefore.values())
  const addedTwice = pair(
    own.filter(each => !ownBefore.has(each)),
    stored.filter(each => !storedBefore.has(each)),
  )
  const added = own.filter(entry => {
    const before = ownBefore.get(entry)
    return before ? !stillThere.has(before) && !saysSame(before, entry) : !addedTwice.has(entry)
  })
  return [...left, ...added]
}
