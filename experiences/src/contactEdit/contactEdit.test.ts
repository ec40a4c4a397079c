/*
 * Checks the functions behind the contact form without rendering it. The helper `save` follows the
 * path of a real save: records become form values, the versions are merged, and the result becomes
 * a request against the current record. The tests name only what differs from a common patient.
 * The last one checks which typed values are refused, and with what message.
 */
import { type IdentityUser } from '@zelto/wire/identity'
import { contactChange, type ContactValues, contactValuesOf, mergeContact } from './contactValues'
import { findContactErrors } from './findContactErrors'

const home = { address_1: '1 Mill Road', city: 'Denver', province: 'CO', postal_code: '80202' }
const billing = { ...home, address_1: 'PO Box 1', type: 'billing' }
/**
 * The shipping and home addresses are equal, which is why the form opens with `isPrimary` ticked.
 */
const patient: IdentityUser = {
  zelto_id: 'z1',
  first_name: 'Jordan',
  last_name: 'Lake',
  date_of_birth: '1958-11-02',
  primary_phone: '+44 20 7946 0000',
  primary_email: { address: 'jordan@example.com.' },
  addresses: [{ ...home, type: 'home' }, billing, { ...home, type: 'shipping' }],
  primary_address: { ...home, type: 'home' },
}
const opened = contactValuesOf(patient)

interface Versions {
  /** The record with which the form opened. */
  base?: IdentityUser
  /** What staff have typed. */
  mine?: Partial<ContactValues>
  /** What the record has become meanwhile. */
  theirs?: Partial<IdentityUser>
  /** What staff had typed at saves without an answer. */
  sent?: Partial<ContactValues>[]
}

/** Returns the request that saves the form. */
const save = ({ base = patient, mine, theirs, sent = [] }: Versions) => {
  // The spread is shallow: `addresses` in `theirs` replaces the whole list, not single entries.
  const record = { ...base, ...theirs }
  const openedWith = contactValuesOf(base)
  const versions = {
    base: openedWith,
    mine: { ...openedWith, ...mine },
    theirs: contactValuesOf(record),
    sent: sent.map(values => ({ ...openedWith, ...values })),
  }
  // The request is built on the current record, not on the one the form opened with, so that
  // addresses the form doesn't show, such as billing, are carried over as they are now.
  return contactChange(mergeContact(versions), record)
}

test('a home address stays that of the parcels, and other kinds follow', () => {
  expect(opened.isPrimary).toBe(true)
  const moved = { ...home, address_1: '2 Hill Road' }
  // One typed street moves both the home and the shipping entry, and `primary_address` with them.
  // Billing stays. `toEqual` also compares the order of the list.
  expect(save({ mine: { address_1: '2 Hill Road' } })).toEqual({
    first_name: 'Jordan',
    last_name: 'Lake',
    date_of_birth: '1958-11-02',
    primary_phone: '+44 20 7946 0000',
    primary_email: { address: 'jordan@example.com.' },
    addresses: [{ ...moved, type: 'home' }, { ...moved, type: 'shipping' }, billing],
    primary_address: { ...moved, type: 'home' },
  })
  // Without the tick, the new street applies to the parcels alone. The request leaves
  // `primary_address` out, so the stored one isn't touched.
  const apart = save({ mine: { address_1: '2 Hill Road', isPrimary: false } })
  expect(apart.addresses).toEqual([{ ...home, type: 'home' }, billing, { ...moved, type: 'shipping' }])
  expect(apart).not.toHaveProperty('primary_address')
})

/** Where the patient gets parcels, and where they live. */
type Streets = [shipping: string, home: string]

const addressesOf = ([shipping, primary]: Streets) => ({
  addresses: [{ ...home, address_1: shipping, type: 'shipping' }],
  primary_address: { ...home, address_1: primary, type: 'home' },
})

// Streets are pairs of shipping and home. In "only the tick", staff saw "a" as the shipping
// address and declared it the home, while the patient moved the parcels to "new". The result is
// "new" for parcels and "a" for the home: the tick refers to the address that staff saw, not to
// one they never did.
test.each<[what: string, base: Streets, Pick<Versions, 'mine' | 'sent'>, theirs: Streets, saved: Streets]>([
  ['a line that was begun and emptied', ['a', 'a'], { mine: { address_2: '' } }, ['new', 'a'], ['new', 'a']],
  ['only the tick', ['a', 'b'], { mine: { isPrimary: true } }, ['new', 'b'], ['new', 'a']],
  ['only the tick taken out', ['a', 'a'], { mine: { isPrimary: false } }, ['a', 'new'], ['a', 'new']],
  ['another address', ['a', 'a'], { mine: { address_1: 'mine' } }, ['new', 'new'], ['mine', 'mine']],
  ['parcels elsewhere', ['a', 'b'], { mine: { address_1: 'mine' } }, ['new', 'new'], ['mine', 'new']],
  ['a lost save taken back', ['a', 'b'], { sent: [{ address_1: 'mine' }] }, ['mine', 'b'], ['a', 'b']],
  ['a lost tick taken back', ['a', 'b'], { sent: [{ isPrimary: true }] }, ['a', 'a'], ['a', 'b']],
])('%s: of the addresses %j, staff change %j, and the patient %j', (_, base, typed, theirs, saved) => {
  // Unlike the outer `opened`, this is a record, not form values.
  const opened = { ...patient, ...addressesOf(base) }
  const change = save({ base: opened, ...typed, theirs: addressesOf(theirs) })
  // What the request leaves out stays as the patient has it, so the request is laid over the
  // current addresses before they are compared.
  const { addresses, primary_address } = { ...addressesOf(theirs), ...change }
  const shipping = addresses!.find(({ type }) => type === 'shipping')
  expect([shipping!.address_1, primary_address!.address_1]).toEqual(saved)
})

test('names and numbers are only replaced where staff have changed them', () => {
  expect(save({}).usual_name).toBeUndefined()
  const base = { ...patient, usual_name: 'Jo', primary_phone: '(415) 555-0111' }
  // The field writes the same number in another way.
  const mine = { last_name: 'Lakes', usual_name: '', primary_phone: '415-555-0111' }
  // Both spellings are the same number, so it counts as unchanged and goes out as it was stored.
  expect(save({ base, mine })).toHaveProperty('primary_phone', '(415) 555-0111')
  // An emptied name is sent as an empty text. If it were left out, the old "Jo" would stay stored.
  expect(save({ base, mine, theirs: { primary_phone: '415-555-0199' } })).toMatchObject({
    first_name: 'Jordan',
    last_name: 'Lakes',
    usual_name: '',
    primary_phone: '415-555-0199',
  })
})

test('a ZIP code and a phone number that are stored as numbers count as texts', () => {
  // As a number, the ZIP code has lost its leading zero, so 2139 has to be filled up to "02139".
  const shipping = { ...home, postal_code: 2139, type: 'shipping' }
  const base = { ...patient, primary_phone: 4155550111, addresses: [shipping] } as unknown as IdentityUser
  expect(contactValuesOf(base)).toMatchObject({ postal_code: '02139', primary_phone: '415-555-0111' })
  // The phone number goes out as the stored digits, now as text, without the dashes that the form
  // shows.
  expect(save({ base })).toMatchObject({ addresses: [{ postal_code: '02139' }], primary_phone: '4155550111' })
})

// The form opened with the +44 number, and a save of "415-555-0111" got no answer. If the record
// now has that number, it came from the form, and the original goes back. "415-555-0199" was never
// sent, so it is somebody else's change and stays.
test('what was stored although its answer got lost can be taken back', () => {
  const sent = [{ primary_phone: '415-555-0111' }]
  const phoneAfter = (stored: string) => save({ theirs: { primary_phone: stored }, sent }).primary_phone
  expect(phoneAfter('415-555-0111')).toBe(patient.primary_phone)
  expect(phoneAfter('415-555-0199')).toBe('415-555-0199')
})

test.each<[Partial<ContactValues>, object]>([
  [{}, {}],
  [
    { email: 'jordan', date_of_birth: '01/02/198' },
    { email: 'Invalid email', date_of_birth: 'Please enter a complete date' },
  ],
  [
    { email: '', date_of_birth: '', city: '' },
    { email: 'Required', date_of_birth: 'Required', city: 'Required' },
  ],
  [{ date_of_birth: '2958-11-02' }, { date_of_birth: 'Please enter a complete date' }],
  [{ email: 'Jordan Lake jordan@example.com' }, { email: 'Invalid email' }],
  [{ date_of_birth: '1302202100' }, { date_of_birth: 'Please enter a complete date' }],
  // Without its last digit, 1 650 555 0178 looks like the second.
  ...['415-555', '165-055-5017', '41555501321', '+52 55 1234 5678'].map(
    (phone): [Partial<ContactValues>, object] => [
      { primary_phone: phone },
      { primary_phone: 'Required number format 999-999-9999' },
    ],
  ),
  [{ primary_phone: '415-555-0132', address_2: '' }, {}],
])('%j is refused with %j', (typed, errors) => {
  // The second argument is what the form opened with. The stored +44 number passes because it is
  // unchanged, whereas a newly typed "+52 55 1234 5678" is refused.
  expect(findContactErrors({ ...opened, ...typed }, opened)).toEqual(errors)
})
