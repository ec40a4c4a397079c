/*
 * Drives the form as staff do, by typing, pressing "Save" and coming back to the tab, then looks
 * at the texts shown, the callbacks and what reached the client. The client is a plain object with
 * `get` and `patch`, and the warning before closing is replaced by a mock that the tests can
 * question. Tests that wait for loads and saves run on fake timers. In the last test the steps
 * build on each other: each starts from the record, the typed texts and the flags that the
 * previous one left, so they can't be reordered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { controlAppState } from '@zelto/platform/appState/testing'
import { designTokens } from '@zelto/tokens/designTokens'
import { type IdentityUser } from '@zelto/wire/identity'
import { ContactEdit } from './ContactEdit'

/**
 * Holds the check that the form registered last, so a test can ask at any moment whether closing
 * would bring a warning. Jest moves `jest.mock` above the imports and lets its factory use outer
 * variables only if their names begin with `mock`.
 */
let mockAsksBeforeClose = () => false
jest.mock('@zelto/platform/closeWarning', () => ({
  warnBeforeClose: (isNeeded: () => boolean) => {
    mockAsksBeforeClose = isNeeded
    return () => {}
  },
}))

const home = { address_1: '1 Mill Road', city: 'Denver', province: 'CO', postal_code: '80202' }
const patient = {
  zelto_id: 'z1',
  first_name: 'Jordan',
  last_name: 'Lake',
  // Saves leave out the blank. That alone doesn't mean that staff have changed the name.
  usual_name: 'Jo ',
  date_of_birth: '1958-11-02',
  primary_phone: '415-555-0111',
  primary_email: { address: 'jordan@example.com' },
  addresses: [{ ...home, type: 'shipping' }],
}

// A save first loads the record again, to merge the typed text with it. Without a usable record,
// it has to end in `onError` and send no patch.
test('nothing is sent as long as nobody knows what the patient has corrected meanwhile', async () => {
  jest.useFakeTimers()
  const get = jest.fn<Promise<unknown>, [string]>()
  const patch = jest.fn(async () => ({}))
  const told: string[] = []
  render(
    <ZeltoContext theme={designTokens.base} client={{ get, patch } as unknown as RestClient}>
      <ContactEdit
        patient={patient}
        onSuccess={() => told.push('saved')}
        onError={() => told.push('not saved')}
      />
    </ZeltoContext>,
  )
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
    // At once the next press would count as the second one of a double press.
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
  fireEvent.changeText(screen.getByDisplayValue('Lake'), 'Lakes')
  get.mockRejectedValueOnce(new Error('GET /identity/users: 500'))
  await save()
  // An answer with another patient's record counts as a failed load too.
  get.mockResolvedValueOnce([{ ...patient, zelto_id: 'z2' }])
  await save()
  expect([told, patch.mock.calls]).toEqual([['not saved', 'not saved'], []])

  // Staff have typed only the last name. The other two values, changed by somebody else since the
  // form opened, must go out as they are now stored, not as the form first showed them.
  get.mockResolvedValueOnce([{ ...patient, usual_name: 'Joey', primary_phone: '415-555-0199' }])
  await save()
  expect(told).toHaveLength(3)
  expect(patch).toHaveBeenCalledWith(
    '/identity/users/z1',
    expect.objectContaining({ last_name: 'Lakes', usual_name: 'Joey', primary_phone: '415-555-0199' }),
  )
  jest.useRealTimers()
})

test('what was typed for one patient doesn’t stand in the form of the next', () => {
  const formOf = (zelto_id: string) => (
    <ZeltoContext theme={designTokens.base}>
      <ContactEdit patient={{ ...patient, zelto_id }} />
    </ZeltoContext>
  )
  const { rerender } = render(formOf('z1'))
  fireEvent.changeText(screen.getByDisplayValue('Lake'), 'Lakes')
  // The two patients differ only in their id. The new id changes the `key` of the form, so React
  // mounts a fresh one, which starts from "Lake" again.
  rerender(formOf('z2'))
  expect(screen.getByDisplayValue('Lake')).toBeTruthy()
})

test('a return to the tab shows what others have changed, but neither over typed text nor from before a save', async () => {
  jest.useFakeTimers()
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const become = controlAppState()
  const returnToTab = () => act(() => ['background', 'active'].forEach(state => become(state as 'active')))

  const addresses = [{ ...home, address_2: 'Flat 1', type: 'shipping' }]
  // The home address differs from the shipping address, so the tick for "same address" starts out
  // empty. The last step relies on that.
  const primary_address = { ...home, address_1: '9 Elm Street', type: 'home' }
  // Plays the record in the back end: `get` reads it, `patch` writes to it, and the test assigns
  // to it for changes by others.
  let stored: IdentityUser = { ...patient, usual_name: 'Jo', addresses, primary_address }
  let delayMs = 0
  let isAnswerLost = false
  let isRefused = false
  const get = async () => {
    // Both are taken at the call, before the wait. A slow load thus answers with the record as it
    // was when the load began, even if a save has changed it since.
    const [answer, ms] = [[stored], delayMs]
    await new Promise(resolve => setTimeout(resolve, ms))
    return answer
  }
  const patch = async (_path: string, change: object) => {
    // A refusal throws before the record changes, a lost answer after it. The form has to treat
    // the two differently, because only the second may have stored something.
    if (isRefused) throw Object.assign(new Error('PATCH /identity/users: 422'), { status: 422 })
    stored = { ...stored, ...change }
    await new Promise(resolve => setTimeout(resolve, 100))
    if (isAnswerLost) throw new Error('No line')
    return {}
  }
  const onSuccess = jest.fn()
  render(
    <ZeltoContext theme={designTokens.base} client={{ get, patch } as unknown as RestClient}>
      <ContactEdit patient={stored} onSuccess={onSuccess} />
    </ZeltoContext>,
  )
  const type = (text: string, next: string) => fireEvent.changeText(screen.getByDisplayValue(text), next)
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  expect(mockAsksBeforeClose()).toBe(false)

  type('Lake', 'Lakes')
  // Others change the last name, which staff are editing, and remove "Flat 1", which they aren't.
  // The return must keep the first as typed and show the second.
  stored = { ...stored, last_name: 'Laker', addresses: patient.addresses }
  returnToTab()
  await pass(10)
  expect(screen.queryByDisplayValue('Flat 1')).toBeNull()
  expect(screen.getByDisplayValue('Lakes')).toBeTruthy()
  expect(mockAsksBeforeClose()).toBe(true)
  // Who takes a text back has changed nothing.
  type('Lakes', 'Lake')
  expect(mockAsksBeforeClose()).toBe(false)
  // With "Lake" typed back, the field counts as untouched, so this load may fill in "Laker".
  returnToTab()
  await pass(10)
  type('Laker', 'Lakes')

  // Line by line, the address that staff type and a new one would become a third, at which nobody lives.
  type('1 Mill Road', '2 Hill Road')
  stored = { ...stored, addresses: [{ ...home, address_1: '3 Bay Road', city: 'Boulder', type: 'shipping' }] }
  returnToTab()
  await pass(10)
  expect(screen.getByDisplayValue('Denver')).toBeTruthy()
  stored = { ...stored, addresses: patient.addresses }
  type('2 Hill Road', '1 Mill Road')

  // This load brings the name from before the save, which ends first.
  delayMs = 500
  // This load has read "Laker" and answers after 500 ms. The save below loads at once and needs
  // 100 ms for its patch, so it ends first, and the late "Laker" must not replace "Lakes".
  returnToTab()
  delayMs = 0
  save()
  await pass(1500)
  expect(screen.getByDisplayValue('Lakes')).toBeTruthy()
  expect(onSuccess).toHaveBeenLastCalledWith({}, { hasUnsavedText: false })
  expect(mockAsksBeforeClose()).toBe(false)

  type('Lakes', 'Lake')
  save()
  // After 50 ms the patch, which takes 100, is still under way, so "Joey" is typed during the save
  // and isn't part of it.
  await pass(50)
  type('Jo', 'Joey')
  await pass(1500)
  expect(onSuccess).toHaveBeenLastCalledWith({}, { hasUnsavedText: true })
  expect(mockAsksBeforeClose()).toBe(true)
  // An emptied field equals one that never had a text.
  type('Joey', 'Jo')
  const addressLine = screen.getByLabelText('Address 2')
  fireEvent.changeText(addressLine, 'Flat 2')
  expect(mockAsksBeforeClose()).toBe(true)
  fireEvent.changeText(addressLine, '')
  expect(mockAsksBeforeClose()).toBe(false)

  // A refused save has stored nothing, so the form goes on showing what others change.
  isRefused = true
  type('jordan@example.com', 'taken@example.com')
  save()
  await pass(1500)
  stored = { ...stored, primary_phone: '415-555-0199' }
  returnToTab()
  await pass(10)
  expect(screen.getByDisplayValue('415-555-0199')).toBeTruthy()
  type('taken@example.com', 'jordan@example.com')
  isRefused = false

  // What staff have taken back after a save without an answer isn't a change by others.
  isAnswerLost = true
  type('Lake', 'Hill')
  // The patch stores "Hill", but the form only sees an error. When the next load brings "Hill",
  // the form has to recognise its own text and keep the "Lake" typed since.
  save()
  await pass(1500)
  type('Hill', 'Lake')
  returnToTab()
  await pass(10)
  expect(screen.getByDisplayValue('Lake')).toBeTruthy()

  // A home address that such a save has replaced comes back if staff take out the tick.
  const homeTick = screen.getByRole('checkbox')
  // Ticking makes the shipping address the home address, so "1 Mill Road" overwrites "9 Elm
  // Street" in the record. The form must still know the old one to put it back once the tick is
  // gone.
  fireEvent.press(homeTick)
  save()
  await pass(1500)
  expect(stored.primary_address).toHaveProperty('address_1', '1 Mill Road')
  returnToTab()
  await pass(10)
  fireEvent.press(homeTick)
  save()
  await pass(1500)
  expect(stored.primary_address).toHaveProperty('address_1', '9 Elm Street')
  jest.useRealTimers()
})
