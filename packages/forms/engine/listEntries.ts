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

const isSameEntry = (first: Entry | undefined, second: Entry | undefined) =>
  isSame(first?.content, second?.content)
const isAboutSame = (first: Entry, second: Entry) => first.name === second.name

/**
 * Puts side by side what belongs together in several lists, with a gap where one has nothing of the kind: first what says the
 * same, then what is about the same, in its order.
 */
const align = (lists: readonly (readonly Entry[])[]) => {
  const rows: (Entry | undefined)[][] = []
  for (const [index, list] of lists.entries()) {
    const left = new Set(list)
    for (const belongs of [isSameEntry, isAboutSame])
      for (const row of rows.filter(each => !each[index])) {
        const found = [...left].find(entry => row.some(other => other && belongs(entry, other)))
        if (!found) continue
        row[index] = found
        left.delete(found)
      }
    for (const entry of left) rows.push(lists.map((_, place) => (place === index ? entry : undefined)))
  }
  return rows
}

export const isSameList = (first: readonly Entry[], second: readonly Entry[]) =>
  align([first, second]).every(([one, other]) => isSameEntry(one, other))

/**
 * What only one side has changed counts; of what both have, the stored entry. None is made of two: the dose from here and the
 * frequency from there would be a third prescription. A change outlasts a removal.
 */
export const mergeEntries = ({
  stored,
  read,
  sent,
  own,
}: Record<'stored' | 'read' | 'sent' | 'own', readonly Entry[]>) =>
  align([stored, read, sent, own]).flatMap(([now, wasRead, wasSent, typed]) => {
    const isOwnChange = isSameEntry(now, wasRead) || isSameEntry(now, wasSent)
    if (!isOwnChange) return now ?? (isSameEntry(typed, wasRead) ? [] : (typed ?? []))
    // The stored one has an id.
    return (isSameEntry(typed, now) ? now : typed) ?? []
  })
