import { type IdentityUser } from '@zelto/wire/identity'
import {
  baseAfterMerge,
  contactChange,
  type ContactValues,
  contactValuesOf,
  mergeContact,
} from './contactValues'
import { findContactErrors } from './findContactErrors'

const home = { address_1: '1 Mill Road', city: 'Denver', province: 'CO', postal_code: '80202' }
const billing = { ...home, address_1: 'PO Box 1', type: 'billing' }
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

/** What is sent when the record has changed since it was opened, and after these saves whose answers got lost. */
const save = (
  typed: Partial<ContactValues>,
  changedSince: Partial<IdentityUser> = {},
  sent: Partial<ContactValues>[] = [],
) => {
  const record = { ...patient, ...changedSince }
  const versions = {
    base: opened,
    mine: { ...opened, ...typed },
    theirs: contactValuesOf(record),
    sent: sent.map(values => ({ ...opened, ...values })),
  }
  return contactChange(mergeContact(versions), record)
}

test('a home address stays that of the parcels, and other kinds follow', () => {
  expect(opened.isPrimary).toBe(true)
  const moved = { ...home, address_1: '2 Hill Road' }
  expect(save({ address_1: '2 Hill Road' })).toEqual({
    first_name: 'Jordan',
    last_name: 'Lake',
    date_of_birth: '1958-11-02',
    primary_phone: '+44 20 7946 0000',
    primary_email: { address: 'jordan@example.com.' },
    addresses: [{ ...moved, type: 'home' }, { ...moved, type: 'shipping' }, billing],
    primary_address: { ...moved, type: 'home' },
  })
  const apart = save({ address_1: '2 Hill Road', isPrimary: false })
  expect(apart.addresses).toEqual([{ ...home, type: 'home' }, billing, { ...moved, type: 'shipping' }])
  expect(apart).not.toHaveProperty('primary_address')
})

test('what the patient has corrected meanwhile isn’t undone', () => {
  const shipping = { ...home, address_1: '3 New Street', type: 'shipping' }
  const sent = save({ last_name: 'Lakes' }, { primary_phone: '415-555-0199', addresses: [billing, shipping] })
  expect(sent).toMatchObject({ last_name: 'Lakes', primary_phone: '415-555-0199' })
  expect(sent.addresses).toEqual([billing, shipping])
})

test('what staff type and take back while the patient stores something else leaves that stored', () => {
  const theirs = { ...opened, address_1: '3 New Street', usual_name: 'Jo', primary_phone: '415-555-0199' }
  const half = { ...opened, city: 'Denv', usual_name: 'J' }
  const base = baseAfterMerge({ base: opened, mine: half, theirs })
  const inForm = mergeContact({ base: opened, mine: half, theirs })
  const takenBack = { ...inForm, city: 'Denver', usual_name: undefined }
  expect(mergeContact({ base, mine: takenBack, theirs })).toEqual(theirs)
})

test('what was stored although its answer got lost can be taken back', () => {
  const lost = [{ primary_phone: '415-555-0111' }]
  const [old, stored, ofPatient] = [patient.primary_phone, '415-555-0111', '415-555-0199']
  expect(save({}, { primary_phone: stored }, lost)).toHaveProperty('primary_phone', old)
  expect(save({}, { primary_phone: ofPatient }, lost)).toHaveProperty('primary_phone', ofPatient)

  // The patient lives elsewhere. For a moment, parcels were to go there, too.
  const apart = { ...opened, address_1: '2 Hill Road', isPrimary: false }
  const versions = { base: apart, mine: apart, theirs: opened, sent: [{ ...opened, isPrimary: false }] }
  expect(mergeContact(versions)).toEqual(apart)
})

test('a preferred name is only sent if there is one, or was', () => {
  expect(save({})).not.toHaveProperty('usual_name')
  expect(save({ usual_name: '' })).toHaveProperty('usual_name', '')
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
  [{ primary_phone: '415-555' }, { primary_phone: 'Required' }],
  [{ primary_phone: '415-555-0132', address_2: '' }, {}],
])('%j is refused with %j', (typed, errors) => {
  expect(findContactErrors({ ...opened, ...typed }, opened)).toEqual(errors)
})
