/*
 * Checks the functions that turn a patient's record into the short texts and chips of the header.
 * Each test builds a record with just the fields it needs, so the cases also show what appears
 * when data is absent, blank or malformed.
 */
import { type PatientDetails, type PatientFlag } from '@zelto/wire/staffPatient'
import {
  getBmiText,
  getChips,
  getPatientIdFromUrl,
  joinLines,
  getNames,
  getHomeState,
  getCareTeamText,
  getTimeZoneName,
} from './headerFacts'

const patient = (fields: Partial<PatientDetails>): PatientDetails => ({ id: '12', ...fields })

// The id in the path wins over `user_id`, which counts only when the path has none. Without
// either, the result is undefined, and the header then has no id to compare with the loaded
// patient.
test.each([
  ['https://staff.example.com/user_detail/12?user_id=34', '12'],
  ['https://staff.example.com/chart?user_id=34', '34'],
  ['https://staff.example.com/user_detail/', undefined],
])('the address %s is about the patient %s', (address, id) => {
  expect(getPatientIdFromUrl(address)).toBe(id)
})

// A nickname that is blank or equals the first name is left out. The emoji row shows that the cut
// at 40 counts whole characters: each emoji takes two UTF-16 units, and none is split.
test.each([
  ['Jo', 'Jordan (Jo) Lake', 'Jordan Jo Lake'],
  ['Jordan', 'Jordan Lake', 'Jordan Lake'],
  ['', 'Jordan Lake', 'Jordan Lake'],
  [' ', 'Jordan Lake', 'Jordan Lake'],
  // A sign for the direction of writing would turn round the last name, too.
  ['\u202e Jo \n Jo\u2067', 'Jordan (Jo Jo) Lake', 'Jordan Jo Jo Lake'],
  ['😀'.repeat(1000), `Jordan (${'😀'.repeat(40)}) Lake`, `Jordan ${'😀'.repeat(40)} Lake`],
])('with the nickname "%s" the name is %s', (nickname, displayName, avatarName) => {
  expect(getNames(patient({ firstName: 'Jordan', nickname, lastName: 'Lake' }))).toEqual({
    displayName,
    avatarName,
  })
})

// The flags are given in another order than expected: red comes before orange and orange before
// purple, with the names alphabetical within a colour. The flag with the lower-case status and the
// one without a `code` get no chip.
test('chips stand in the order of their importance', () => {
  const flag = (text: string, status = 'ACTIVE'): PatientFlag => ({ id: text, status, code: { text } })
  const names = ['Vegan', 'DMOC', 'In Release', 'Deactivated', 'Kosher']
  const shown = getChips(
    patient({
      billableCondition: { code: { text: 'Type 2 Diabetes' } },
      preferredLanguage: { language: { coding: [{ code: 'es-MX', display: 'Spanish' }] } },
      flags: [
        ...names.map(name => flag(name)),
        flag('CGM', 'active'),
        { id: '1', status: 'ACTIVE', code: null as never },
      ],
    }),
  )
  expect(shown.map(({ label, color }) => `${label} ${color}`)).toEqual([
    'Type 2 Diabetes blue',
    'Spanish blue',
    'DMOC red',
    'Deactivated orange',
    'In Release orange',
    'Kosher purple',
    'Vegan purple',
  ])
  expect(getChips(patient({ preferredLanguage: { language: { coding: [] } } }))).toEqual([])
})

// Capitals matter neither in the type nor in the state, and a full state name becomes its code.
// The trailing space in "Texas " is enough to prevent a match.
test.each([
  ['physical', 'texas', 'TX'],
  ['BOTH', 'tX', 'TX'],
  ['physical', 'Texas ', 'Not Available'],
  ['postal', 'TX', 'Not Available'],
])('a %s address in "%s" shows %s', (type, state, shown) => {
  expect(getHomeState(patient({ address: [{ type, state }] }))).toBe(shown)
})

test('what is missing leaves no trace, and a cover is named only if it is somebody else', () => {
  const coach = { id: '1', fullname: 'Alex' }
  expect(getCareTeamText(coach, { id: '2', fullname: 'Elena' })).toBe('Alex, Elena (c)')
  // The same person as coach and cover is named once, and two missing people give an empty text,
  // which `MainFacts` filters out together with its label.
  expect([getCareTeamText(coach, coach), getCareTeamText(null, undefined)]).toEqual(['Alex', ''])
  expect(['America/New_York', 'America/Indiana/Knox', 'UTC'].map(getTimeZoneName)).toEqual([
    'New York',
    'America/Indiana/Knox',
    'UTC',
  ])
  // Each line break becomes one space, so the empty line leaves two between "a" and "b". Text that
  // is blank after trimming gives the fallback.
  expect([joinLines(' a\n\nb ', 'none'), joinLines(' \n', 'none')]).toEqual(['a  b', 'none'])
})

test('the BMI goes by the latest weight', () => {
  const weightObservations = [
    { effective: '2026-03-02T08:00:00Z', value: { value: '200' } },
    { effective: '2026-03-01T08:00:00Z', value: { value: '300' } },
  ]
  // With pounds and inches, 200 / 70² × 703 is about 28.7. The older weight of 300 would give
  // about 43.0.
  expect(getBmiText(patient({ heightIn: 70, weightObservations }))).toBe('28.7')
  // A newest observation without a value is passed over, and the next one with a weight is used.
  const withGap = [{ effective: '2026-03-03T08:00:00Z', value: null as never }, ...weightObservations]
  expect(getBmiText(patient({ heightIn: 70, weightObservations: withGap }))).toBe('28.7')
  expect(getBmiText(patient({ heightIn: 0, weightObservations }))).toBe('N/A')
  expect(getBmiText(patient({ heightIn: 70, weightObservations: [] }))).toBe('N/A')
})
