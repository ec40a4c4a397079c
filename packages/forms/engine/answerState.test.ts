/*
 * Checks how the answers on one device come together with what the server has stored in the
 * meantime. A table passes three versions of the answers to `mergeServerAnswers`. Further tests
 * lead a state through opening, typing, submitting, `beginSave` and `endSave`, where each step
 * takes the state that the one before returned. A simulation then lets two devices act at random
 * over a line that loses messages, and compares the outcome with its own notes of what was entered
 * and removed. Most of this runs on one small form, whose list of medicines is shown only while
 * `takesAny` is "true".
 */
import { isRecord } from '@zelto/utils/values'
import { type AnswerState, type FormDraft, storeTypedValues, submitPage, pageValues } from './answerState'
import { isSameAnswer } from './compareAnswers'
import { createDraft } from './createDraft'
import { type Answers, type FormRules, type Question } from './FormRules'
import { mergeAnswers } from './mergeAnswers'
import { mergeServerAnswers } from './mergeServerAnswers'
import { beginSave, endSave, openForm } from './saving'

const ROW = ['name', 'dosage', 'frequency'].map(key => ({ key, type: 'text' }))
// Nobody has entered it.
const kind = { key: 'kind', type: 'hidden', defaultValue: 'own' }
/**
 * The types "text", "hidden" and "number" have no entry, so `kindOf` treats their answers as
 * texts, also that of `age`.
 */
const rules: FormRules<Question> = {
  kinds: {
    objectList: { answerType: 'rows' },
    radio: { answerType: 'option' },
    checklist: { answerType: 'options' },
  },
  defaultAnswer: ({ defaultValue }) => defaultValue ?? '',
  // `surgeries` gets no row questions, which makes it a list for which `lacksRowQuestions` is
  // true.
  rowQuestions: ({ key }) => (key === 'medicines' ? [...ROW, kind] : []),
  findMessage: () => undefined,
}
const page = {
  sections: [
    {
      questions: [
        { key: 'takesAny', type: 'radio' },
        { key: 'medicines', type: 'objectList', showWhen: [{ key: 'takesAny', value: ['true'] }] },
        { key: 'conditions', type: 'checklist', exclusiveWith: 'none' },
        { key: 'age', type: 'number' },
        // Its fields are missing.
        { key: 'surgeries', type: 'objectList' },
      ],
    },
  ],
}
const form = { rules, pages: [page] }

interface Medicine {
  name: string
  dosage: string
  frequency: string
}

const row = (name: string, dosage = '', more = {}) => ({ name, dosage, ...more })
const insulin = row('Insulin', '10 units')
const statin = row('Statin', '20 mg')
const halfTyped = row('Metf')
/**
 * Without arguments this is an empty list behind a "Yes", unlike `none`, where the answer is "No".
 */
const list = (...medicines: object[]) => ({ takesAny: 'true', medicines })
const none = { takesAny: 'false', medicines: [] }

// `base` is the version from which both sides started, so a difference from it counts as a change
// by that side. With the ticks, `mine` has dropped "pcos" and added "stroke", and `theirs` has
// added "osa": gout, osa and stroke remain.
test.each<[string, base: Answers, mine: Answers, theirs: Answers, merged: Answers]>([
  ['what was answered on both sides is as stored', { age: 47 }, { age: '48' }, { age: 49 }, { age: 49 }],
  ['what was answered only here counts', { age: 47 }, { age: '48' }, { age: 47 }, { age: '48' }],
  ['a new row joins what is stored', {}, list(halfTyped), list(insulin), list(insulin, halfTyped)],
  [
    'an untouched row brings nothing, also one that begins with an answer',
    {},
    list(row('', '', { kind: 'own' })),
    list(insulin),
    list(insulin),
  ],
  [
    'a row is known by its name, and never made of two',
    list(insulin),
    list(row('insulin ', '12 units')),
    list(row('Insulin', '8 units', { frequency: 'daily' })),
    list(row('Insulin', '8 units', { frequency: 'daily' })),
  ],
  [
    'a dose that was corrected here takes the place of the stored one, whatever else that has',
    list(insulin),
    list(row('Insulin', '12 units')),
    list(row('Insulin', '10 units', { id: 7 }), statin),
    list(row('Insulin', '12 units'), statin),
  ],
  [
    'of two rows without a name, neither replaces the other',
    {},
    list(row('', '12 units')),
    list(row('', '8 units')),
    list(row('', '8 units'), row('', '12 units')),
  ],
  ['what was removed here stays away', list(insulin), none, list(insulin, statin), list(statin)],
  [
    'so does what was removed there',
    list(insulin, statin),
    list(insulin, statin),
    list(statin),
    list(statin),
  ],
  [
    'a list that the answer leaves out was not removed',
    list(insulin),
    list(insulin, statin),
    { takesAny: 'true' },
    list(insulin, statin),
  ],
  [
    'a change outlasts a removal',
    list(insulin, statin),
    list(insulin, row('Statin', '40 mg')),
    none,
    list(row('Statin', '40 mg')),
  ],
  [
    'of two rows with one name, each keeps its own dose',
    list(row('Insulin', '10 units'), row('Insulin', '20 units')),
    list(row('Insulin', '20 units')),
    list(row('Insulin', '10 units'), row('Insulin', '25 units')),
    list(row('Insulin', '25 units')),
  ],
  ['"No" hides no row that was typed here', {}, list(insulin), none, list(insulin)],
  [
    'but rows that are stored behind a "No" bring no "Yes"',
    list(insulin),
    { age: 3, ...list(insulin) },
    { ...list(insulin), takesAny: false },
    { age: 3, ...list(insulin), takesAny: false },
  ],
  [
    'another doctor gets no fax number of the one before',
    { doctor: { name: 'Ann', fax: '555' } },
    { doctor: { name: 'Ann', fax: '555' } },
    { doctor: { name: 'Bob' } },
    { doctor: { name: 'Bob' } },
  ],
  [
    'rows without fields are as stored',
    { surgeries: [row('Knee')] },
    { surgeries: [row('Knee')] },
    { surgeries: [row('Knee'), row('Eye')] },
    { surgeries: [row('Knee'), row('Eye')] },
  ],
  [
    'ticks of both sides count',
    { conditions: ['gout', 'pcos'] },
    { conditions: ['gout', 'stroke'] },
    { conditions: ['gout', 'pcos', 'osa'] },
    { conditions: ['gout', 'osa', 'stroke'] },
  ],
  [
    '"None" goes with any other',
    {},
    { conditions: ['gout'] },
    { conditions: ['none'] },
    { conditions: ['gout'] },
  ],
])('%s', (_, base, mine, theirs, merged) => {
  // With nothing in `typed`, the outcome depends on the three versions alone.
  const state = { base, submitted: mine, typed: {} }
  expect(mergeServerAnswers(form, state, theirs).submitted).toEqual(merged)
})

test('the words of a form and those of the server say the same', () => {
  const text = { key: 'a', type: 'text' }
  // Keyboards of phones put a blank behind a word.
  expect(isSameAnswer(rules, text, { a: '3 ', b: 'true', c: '' }, { a: 3, b: true, c: null })).toBe(true)
  expect(isSameAnswer(rules, text, '555-555-0100', '+15555550100')).toBe(true)
  // A zero is an answer, so it must not pass for an empty field.
  expect(isSameAnswer(rules, text, '0', '')).toBe(false)
})

/** Presses the button of the first page, and hears what the server has by now. */
const press = (state: AnswerState, stored: Answers) =>
  beginSave(form, submitPage(form, state, 0, pageValues(form, state, 0)), 0, stored)

test('a page that has other answers is seen before it is sent, also by way of another page', () => {
  const typed = storeTypedValues(form, openForm(form, {}), 0, list(halfTyped))
  // The server has insulin, which this device has never shown. The first press therefore sends
  // nothing and only brings the row onto the page.
  const next = press(typed, list(insulin))
  expect(next.sent).toBeUndefined()
  expect(next.submitted).toEqual(list(insulin))
  // `toMatchObject` allows further fields, such as `kind` in a row, but the lists must have
  // equally many rows, so a doubled row would fail here.
  expect(pageValues(form, next, 0)).toMatchObject(list(insulin, halfTyped))
  // The stored answers are the same as at the first press and have been on the page by now, so
  // this time they are sent.
  const second = press(next, list(insulin))
  expect(second.sent).toMatchObject(list(insulin, halfTyped))
})

test('what another device has stored joins a list that is half typed on an earlier page', () => {
  const twoPages = { rules, pages: [page, { sections: [] }] }
  const typed = storeTypedValues(twoPages, openForm(twoPages, {}), 0, list(halfTyped))
  // The save is for page 1, while the half-typed row belongs to page 0 and was never submitted.
  // The merge has to reach the typed values of other pages too.
  const next = beginSave(twoPages, typed, 1, list(insulin))
  expect(pageValues(twoPages, next, 0)).toMatchObject(list(insulin, halfTyped))
})

test('what is typed during a save stays, although the server writes in other words what it got', () => {
  const submitted = submitPage(form, openForm(form, {}), 0, { age: '4 7' })
  const typed = storeTypedValues(form, submitted, 0, { age: '48' })
  // The third argument is what was sent, the fourth what the server made of it. Here "4 7" came
  // back as 47, which must not count as a change that overrides the "48" typed since.
  const saved = endSave(form, typed, submitted.submitted, { age: 47, takesAny: false })
  expect(pageValues(form, saved, 0)).toMatchObject({ age: '48', takesAny: 'false' })
  expect(saved.submitted).toEqual({ age: 47, takesAny: false })
})

test('a list that is emptied during a save stays empty', () => {
  const submitted = submitPage(form, openForm(form, {}), 0, list(insulin))
  // The reply still contains insulin, since it answers what was sent before the list was emptied.
  // Only `age`, which nobody typed here, is taken from it.
  const typed = storeTypedValues(form, submitted, 0, list())
  const saved = endSave(form, typed, submitted.submitted, { ...list(insulin), age: 47 })
  expect(pageValues(form, saved, 0)).toMatchObject({ medicines: [], age: 47 })
})

/** Numbers from 0 to below `limit`, the same for each seed. */
const createDice = (seed: number) => {
  let state = seed * 2_654_435_761
  return (limit: number) => {
    // `Math.imul` multiplies in 32 bits, where `*` would lose the low digits of large products. `|
    // 0` brings the sum back into that range.
    state = (Math.imul(state ^ (state >>> 15), 2_246_822_519) + 3_266_489_917) | 0
    // `>>> 0` makes the number unsigned, since the remainder of a negative one would be negative
    // too.
    return ((state ^ (state >>> 13)) >>> 0) % limit
  }
}

/** Two devices with the same form, over a line that loses requests and answers. Gives what is wrong in the end. */
const liveThrough = (seed: number) => {
  const roll = createDice(seed)
  let stored: Answers = { takesAny: null, medicines: null }
  let count = 0
  const typed = new Set<string>()
  const changedBy = new Map<string, Set<object>>()
  const lastDosage = new Map<string, string>()
  const removed = new Set<string>()
  /** Removed by who hadn't seen the last change of it, or while that wasn't confirmed. A change outlasts a removal. */
  const contested = new Set<string>()

  const createDevice = () => {
    // The copy keeps a device from sharing objects with the server, which would let changes pass
    // without a save.
    const open = (draft?: FormDraft) => openForm(form, structuredClone(stored), draft)
    let state = open()
    const unconfirmed = new Set<string>()
    const onShow = () => {
      const { takesAny, medicines } = pageValues(form, state, 0)
      return takesAny === 'true' ? (medicines as Medicine[]).filter(({ name }) => name) : []
    }
    // `changedBy` holds this object as the identity of the device. The object returned below is a
    // copy with the same `unconfirmed` set, so that set may be cleared but not replaced.
    const device = { unconfirmed, onShow }
    const enter = (medicines: Medicine[]) => {
      const takesAny = String(medicines.length > 0)
      state = storeTypedValues(form, state, 0, { ...pageValues(form, state, 0), takesAny, medicines })
    }
    const write = (medicine: Medicine) => {
      // The fields are joined in the order in which `make` writes them. The check for mixed rows
      // at the end joins them in the same order.
      typed.add(Object.values(medicine).join())
      unconfirmed.add(medicine.name)
      lastDosage.set(medicine.name, medicine.dosage)
      changedBy.set(medicine.name, (changedBy.get(medicine.name) ?? new Set()).add(device))
      if (removed.has(medicine.name)) contested.add(medicine.name)
      return medicine
    }
    const make = (name: string) => {
      count += 1
      // Dosage and frequency carry the same fresh number, so a row made of two entries shows: "7
      // mg" with "9 a day" was never typed.
      return write({ name, dosage: `${count} mg`, frequency: `${count} a day` })
    }
    return {
      ...device,
      add: () => {
        // With only 20 names, both devices often enter the same medicine independently.
        const name = `Medicine ${roll(20)}`
        if (!onShow().some(each => each.name === name)) enter([...onShow(), make(name)])
      },
      change: () => {
        const all = onShow()
        // `|| 1` avoids a remainder by zero, which is NaN. For an empty list the place is 0, where
        // there is no row, and nothing happens.
        const place = roll(all.length || 1)
        if (all[place]) enter(all.with(place, make(all[place].name)))
      },
      remove: () => {
        const all = onShow()
        // Once in a while somebody says that they take none any more.
        const gone = roll(8) ? all.slice(0, 1) : all
        for (const { name, dosage } of gone) {
          removed.add(name)
          // If this device shows "3 mg" while the other has already entered "5 mg", the removal
          // didn't concern the latest dose, and the medicine may rightly come back.
          const isUnsettled =
            devices.some(each => each.unconfirmed.has(name)) || lastDosage.get(name) !== dosage
          if (isUnsettled) contested.add(name)
        }
        enter(all.filter(each => !gone.includes(each)))
      },
      /** Gives whether the server has it all. */
      press: (isLineGood: boolean) => {
        const isLost = () => !isLineGood && !roll(3)
        state = submitPage(form, state, 0, pageValues(form, state, 0))
        // The line can fail at three points: before the stored answers arrive, before the server
        // gets the new ones, and after it has stored them.
        if (isLost()) return false
        state = beginSave(form, state, 0, structuredClone(stored))
        const { sent } = state
        // `sent` is undefined if the device first has to show answers that are new to it.
        if (!sent || isLost()) return false
        // The server adds an id to each row.
        const withId = (row: unknown) => (isRecord(row) ? { id: ++count, ...row } : row)
        // An id that a row already has is kept, since the row is spread after the new one.
        stored = { takesAny: sent.takesAny === 'true', medicines: sent.medicines.map(withId) }
        // The hardest case: the server has stored the answers, but the device doesn't know and
        // will try again.
        if (isLost()) return false
        state = endSave(form, state, sent)
        unconfirmed.clear()
        return true
      },
      restart: () => {
        // The way through JSON leaves of the draft only what could be stored as text.
        state = open(JSON.parse(JSON.stringify(createDraft(form, state))))
      },
    }
  }
  const devices: ReturnType<typeof createDevice>[] = []
  devices.push(createDevice(), createDevice())

  for (let step = 0; step < 40; step += 1) {
    const device = devices[roll(2)]!
    const act = [
      device.add,
      device.change,
      device.remove,
      device.restart,
      device.press,
      device.press,
      device.press,
    ]
    act[roll(act.length)]!(false)
  }
  // One good press per device isn't enough, as a press that brings news sends nothing, and what
  // one device then sends is news to the other.
  for (let round = 0; round < 4; round += 1) for (const device of devices) device.press(true)

  const left = stored.takesAny ? (stored.medicines as Medicine[]) : []
  const names = left.map(({ name }) => name)
  // Each list names one kind of failure and has to be empty. `old` looks only at medicines that a
  // single device has changed, since with two writers either dose may win.
  return {
    twice: names.filter((name, index) => names.indexOf(name) !== index),
    lost: [...changedBy.keys()].filter(name => !removed.has(name) && !names.includes(name)),
    returned: names.filter(name => removed.has(name) && !contested.has(name)),
    mixed: left.filter(({ name, dosage, frequency }) => !typed.has([name, dosage, frequency].join())),
    old: left.filter(
      ({ name, dosage }) => changedBy.get(name)?.size === 1 && dosage !== lastDosage.get(name),
    ),
    unseen: devices.filter(({ onShow }) => onShow().length !== left.length),
  }
}

test('two devices and a bad line: no medicine gets lost, stands twice, returns or has the dose of another one', () => {
  const nothing = { twice: [], lost: [], returned: [], mixed: [], old: [], unseen: [] }
  // The seed is part of both objects, so a failure tells which run to repeat.
  for (let seed = 1; seed <= 300; seed += 1)
    expect({ seed, ...liveThrough(seed) }).toEqual({ seed, ...nothing })
})

test('of two lists that share a key, the hidden one leaves what was entered into the other', () => {
  const lists = ['true', 'false'].map(value => ({
    key: 'conditions',
    type: 'checklist',
    showWhen: [{ key: 'takesAny', value: [value] }],
  }))
  const answers = (...conditions: string[]) => ({ takesAny: 'true', conditions })
  // Only the list for "true" is shown. If the hidden one were merged as well, it could drop "b" or
  // "c" under the key they share.
  const versions = { base: answers('a'), mine: answers('a', 'b'), theirs: answers('a', 'c'), sent: [] }
  const { conditions } = mergeAnswers(rules, [{ key: 'takesAny', type: 'radio' }, ...lists], versions)
  expect([...(conditions as string[])].sort()).toEqual(['a', 'b', 'c'])
})
