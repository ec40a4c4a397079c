import { parse, TYPE, type MessageFormatElement } from '@formatjs/icu-messageformat-parser'
import { catalogs } from './messages'

// Ids that two catalogs are meant to define, with the catalog whose text shows.
const DEFINED_TWICE: Record<string, string> = {
  select: 'profile',
}

const KINDS: Partial<Record<TYPE, string>> = {
  [TYPE.argument]: 'argument',
  [TYPE.number]: 'number',
  [TYPE.date]: 'date',
  [TYPE.time]: 'time',
  [TYPE.select]: 'select',
  [TYPE.plural]: 'plural',
  [TYPE.tag]: 'tag',
}

/** Everything in a text that a caller gives a value for: "argument name", "tag b", "plural time". */
const slots = (elements: MessageFormatElement[]): string[] =>
  elements.flatMap(element => {
    const own = KINDS[element.type] ? [`${KINDS[element.type]} ${(element as { value: string }).value}`] : []
    if (element.type === TYPE.tag) return [...own, ...slots(element.children)]
    if (element.type === TYPE.plural || element.type === TYPE.select)
      return [...own, ...Object.values(element.options).flatMap(option => slots(option.value))]
    return own
  })

const slotsOf = (text: string) => {
  try {
    return [...new Set(slots(parse(text)))].sort().join(', ')
  } catch (error) {
    return `does not parse: ${error}`
  }
}

test('Spanish texts take the same values as the English ones', () => {
  const faults = Object.entries(catalogs).flatMap(([name, { en, es }]) =>
    Object.entries<string>(en).flatMap(([id, english]) => {
      const spanish = (es as Record<string, string>)[id] || english
      const [expected, found] = [slotsOf(english), slotsOf(spanish)]
      return expected !== found || expected.startsWith('does not parse')
        ? [`${name}.${id}: "${expected}" in English, "${found}" in Spanish`]
        : []
    }),
  )
  expect(faults).toEqual([])
})

test('two catalogs define an id only where that is meant', () => {
  const definedIn: Record<string, string[]> = {}
  for (const [name, { en }] of Object.entries(catalogs))
    for (const id of Object.keys(en)) (definedIn[id] ??= []).push(name)
  const winners = Object.entries(definedIn).flatMap(([id, names]) =>
    names.length > 1 ? [[id, names.at(-1)]] : [],
  )
  expect(Object.fromEntries(winners)).toEqual(DEFINED_TWICE)
})
