/*
 * Drives whole forms through the rendered screen to test the questions that depend on a reply: the
 * check of an address, the choice between two versions of insurance data, and the search for a
 * doctor. A test calls `start` with its pages and first answers, then acts by the labels and roles
 * a person would meet. Requests stay open in a shared list until the test resolves or rejects them
 * by index, which lets replies come late or in the wrong order. The results are read from the
 * screen and from the values passed to `onSubmit`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { useState } from 'react'
import { DynamicForm } from './DynamicForm'

/**
 * Runs a change and lets the promises and state updates that follow from it finish. Without an
 * argument it only waits, as after the first render. An assertion made without it could still see
 * the old screen.
 */
const settle = (change = () => {}) =>
  act(async () => {
    change()
  })
const press = (name: string) => settle(() => fireEvent.press(screen.getByRole('button', { name })))
const choose = (name: string) => settle(() => fireEvent.press(screen.getByRole('radio', { name })))
const type = (label: string, text: string) =>
  settle(() => fireEvent.changeText(screen.getByLabelText(label), text))

/** Requests to the portal wait for a test to end them. */
const requests: { resolve: (body: unknown) => void; reject: (error: Error) => void }[] = []
/**
 * One mock serves get, post and patch, so an assertion on it tells the path and body but not the
 * method.
 */
const ask = jest.fn(
  (_path: string, _body?: unknown) =>
    new Promise<unknown>((resolve, reject) => void requests.push({ resolve, reject })),
)
/**
 * The index counts the requests since the start of the test. If the form hasn't made that request
 * yet, the lookup throws and the test fails.
 */
const answer = (index: number, body: unknown) => settle(() => requests[index]!.resolve(body))
const refuse = (index: number) => settle(() => requests[index]!.reject(new Error('Out of order')))

const text = (key: string, label: string): DynamicFormQuestionSchema => ({ key, type: 'text', label })
/**
 * Such a question is required, so a submit without an answer shows "Required" and doesn't reach
 * `onSubmit`.
 */
const asking = (key: string, kind: string, label: string | null = null): DynamicFormQuestionSchema => ({
  key,
  type: kind,
  label,
  validation: [{ type: 'required', label: 'required' }],
})

/** Shows a page for each list of questions. */
const start = async (pages: DynamicFormQuestionSchema[][], initialValues: object, locale = 'en') => {
  const onSubmit = jest.fn(async (_values: object) => {})
  // Plays the part of the screen around the form. It keeps only the page number and passes the
  // same first answers on each render, so what a test sees after Back comes from what the form
  // itself remembers.
  const Host = () => {
    const [page, setPage] = useState(0)
    return (
      <ZeltoContext
        theme={designTokens.base}
        locale={locale}
        enrollmentClient={{ get: ask, post: ask, patch: ask }}
      >
        <DynamicForm
          schema={{
            heading: 'yourRoviviProfile',
            pages: pages.map(questions => ({ sections: [{ questions }] })),
          }}
          page={page}
          initialValues={{ ...initialValues }}
          onGoBack={() => setPage(page - 1)}
          onSubmit={async (values, isLastPage) => {
            // The page changes only after this promise ends. A test can hold it open to see how
            // the form behaves while it is sending.
            await onSubmit(values)
            if (!isLastPage) setPage(page + 1)
          }}
        />
      </ZeltoContext>
    )
  }
  render(<Host />)
  await settle()
  return onSubmit
}

beforeEach(() => {
  // The mock's closure pushes to this same array, so it is emptied in place. Otherwise index 0
  // would be a request of an earlier test.
  requests.length = 0
  ask.mockClear()
})

/**
 * The apostrophe, braces and tag have a meaning in message syntax. They must come out unchanged
 * when the address is put into a text.
 */
const STREET = `12 O'Hara {Lane} <b>`
const address = (city: string, postal_code: string) => ({
  address_1: STREET,
  address_2: '',
  city,
  province: 'CA',
  postal_code,
})
/**
 * The same address as `address('San Fransisco', '94105')`, under the names that the form uses. The
 * city is misspelled so that a suggestion has something to correct.
 */
const entered = {
  shippingAddress1: STREET,
  shippingCity: 'San Fransisco',
  shippingState: 'CA',
  shippingZip: '94105',
}
const addressPages = [[text('shippingCity', 'city')], [asking('checked', 'addressValidation')]]

// The city field is on the same page as the question, so the effect of each choice can be read
// from it at once.
test('a suggested address is chosen in advance, and each choice writes the fields of the form', async () => {
  const onSubmit = await start(
    [[asking('checked', 'addressValidation'), text('shippingCity', 'city')]],
    entered,
  )
  expect(ask).toHaveBeenCalledWith('api/v1/address-validation', address('San Fransisco', '94105'))
  await answer(0, {
    original: address('San Fransisco', '94105'),
    suggested: address('San Francisco', '94105'),
  })
  const suggested = screen.getByRole('radio', { name: 'Suggested address:' })
  expect(suggested).toBeChecked()
  expect(suggested).toHaveProp('accessibilityHint', `${STREET}\nSan Francisco, CA\n94105`)
  // Only what differs is a text of its own.
  expect(screen.getByText('San Francisco')).toBeTruthy()
  // A string has to match the whole text of an element. The zip code is on the screen as part of a
  // longer text, so it isn't found alone.
  expect(screen.queryByText('94105')).toBeNull()
  expect(screen.getByLabelText('City')).toHaveDisplayValue('San Francisco')

  await choose('Original address:')
  expect(screen.getByLabelText('City')).toHaveDisplayValue('San Fransisco')
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith({ ...entered, shippingAddress2: '', checked: 'original' })
})

// Each row has the two entered lines, the suggested first line and the expected choice. "12 MILL
// ST" has lost the "Apt 4B" of the first row, so the original is chosen. "12 53RD ST APT 4B" still
// has the unit and differs only in spelling, so the suggestion is chosen.
test.each([
  ['12 Mill Street Apt 4B', '', '12 MILL ST', 'Original'],
  ['12 Mill St #4B', '', '12 MILL ST APT', 'Original'],
  ['12 Mill St Apt B', '', '12 MILL ST', 'Original'],
  ['P. O. Box 12', '', 'PO BOX 12', 'Suggested'],
  ['12 Mill Street', 'Apt 4B', '12 MILL ST', 'Suggested'],
  ['12 53 St., Apt.4B', '', '12 53RD ST APT 4B', 'Suggested'],
])('of "%s %s" and "%s" the one with all parts is chosen in advance', async (...lines) => {
  const [address_1, address_2, suggested, chosen] = lines
  await start(addressPages.slice(1), { ...entered, shippingAddress1: address_1, shippingAddress2: address_2 })
  const original = { ...address('Reno', '89501'), address_1, address_2 }
  // City, state and zip code are the same on both sides, so only the street lines can decide the
  // choice.
  await answer(0, { original, suggested: { ...original, address_1: suggested, address_2: '' } })
  expect(screen.getByRole('radio', { name: `${chosen} address:` })).toBeChecked()
})

test('after Back the question is about the new address, and has no answer until that was checked', async () => {
  const onSubmit = await start(addressPages, entered)
  await press('Next')
  const reno = { original: address('Reno', '89501'), suggested: address('RENO ', '89501') }
  await answer(0, reno)
  // Leaves two requests open: 1 for Elko and 2 for Reno, which is the current city.
  for (const city of ['Elko', 'Reno']) {
    await press('Back')
    await type('City', city)
    await press('Next')
  }
  // Each Next was recorded as a submit too. They are cleared so that the next assertion is about
  // the last page alone.
  onSubmit.mockClear()
  // This reply is about Elko, but the form now has Reno. It must not count as an answer, so the
  // submit is stopped with "Required".
  await answer(1, { original: address('Elko', '89801'), suggested: address('Elko', '89801') })
  await press('Submit')
  expect(onSubmit).not.toHaveBeenCalled()
  expect(screen.getByText('Required')).toBeTruthy()

  await answer(2, { ...reno, suggested: address('RENO ', '94105') })
  expect(screen.getAllByRole('radio')).toHaveLength(1)
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ checked: 'original', shippingCity: 'Reno' }),
  )
})

test.each(['address_1', 'city', 'province', 'postal_code'])(
  'an address without "%s" is not suggested',
  async part => {
    const onSubmit = await start(addressPages.slice(1), entered)
    const original = address('San Fransisco', '94105')
    // The city differs as well, which is enough for a suggestion in the first test. That there is
    // one option here is thus due to the part that is null.
    await answer(0, { original, suggested: { ...address('San Francisco', '94105'), [part]: null } })
    expect(screen.getAllByRole('radio')).toHaveLength(1)
    await press('Submit')
    expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ ...entered, checked: 'original' }))
  },
)

test('an address that could not be checked stays as it was entered', async () => {
  const onSubmit = await start(addressPages.slice(1), entered)
  await refuse(0)
  expect(screen.getByText(/^We encountered an error validating your address/)).toBeTruthy()
  expect(screen.getByRole('radio', { name: 'Original address:' })).toBeChecked()
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ ...entered, checked: 'original' }))
})

// `userFirstName` must be gone after the choice, while `eligibilityResponse` stays, since the
// options are built from it again after Back. The matcher treats a key with the value undefined
// like an absent one, so answers emptied that way pass.
test('insurance data takes the place of all answers, but the question can be shown again', async () => {
  const person = { firstName: 'Ana', lastName: 'Hill', memberId: 'A-77' }
  const eligibilityResponse = {
    originalInformation: person,
    suggestedInformation: { ...person, memberId: 'A-78' },
    discrepancies: ['member_id'],
  }
  const pages = [[asking('insurance', 'insuranceValidation')], [text('city', 'city')]]
  const onSubmit = await start(pages, { eligibilityResponse, userFirstName: 'Anna' })
  expect(screen.getByRole('radio', { name: 'Suggested information:' })).toBeChecked()
  expect(screen.getByText('A-78')).toBeTruthy()
  await choose('Original information:')
  await press('Next')
  expect(onSubmit).toHaveBeenCalledWith({ ...person, eligibilityResponse, insurance: 'original' })
  await press('Back')
  expect(screen.getAllByRole('radio')).toHaveLength(2)
})

test('what the insurance leaves out stays as it was entered', async () => {
  const originalInformation = { firstName: 'Anna', insuranceCarrier: 'Example Health', memberId: 'A-77' }
  const pages = [[asking('insurance', 'insuranceValidation')]]
  const open = (suggestedInformation: object) =>
    start(pages, {
      eligibilityResponse: {
        originalInformation,
        suggestedInformation,
        discrepancies: ['first_name', 'insurance_carrier', 'member_id'],
      },
    })
  // The three fields are all named as discrepancies, but the insurer gives a value only for the
  // first name. The plan and the member ID are therefore filled from the entered data and don't
  // stand out.
  const onSubmit = await open({ firstName: 'Ana', insuranceCarrier: null })
  expect(screen.getByRole('radio', { name: 'Suggested information:' })).toHaveProp(
    'accessibilityHint',
    expect.stringMatching(/First Name: Ana\n.*Insurance Plan: Example Health\n.*Member ID: A-77/s),
  )
  // Only what differs is a text of its own.
  expect(screen.getByText('Ana')).toBeTruthy()
  expect(screen.queryByText('A-77')).toBeNull()
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ ...originalInformation, firstName: 'Ana' }))
  // The library cleans up by itself only between tests, so the first form is taken down before a
  // second one is rendered.
  screen.unmount()

  await open({ memberId: '' })
  expect(screen.getAllByRole('radio')).toHaveLength(1)
})

test.each([
  ['en', /Gender: female/],
  ['es', /Género: femenino/],
])('what the insurance knows is told in the language "%s"', async (locale, text) => {
  const eligibilityResponse = { originalInformation: { gender: 'female' } }
  await start([[asking('insurance', 'insuranceValidation')]], { eligibilityResponse }, locale)
  expect(screen.getByText(text)).toBeTruthy()
})

// The question is required, yet nobody can choose. The form gets past the check because
// "suggested" is filled in as its answer.
test('without an answer on the insurance there is nothing to choose, and the form goes on', async () => {
  const onSubmit = await start([[asking('insurance', 'insuranceValidation')]], { city: 'Reno' })
  expect(screen.queryAllByRole('radio')).toEqual([])
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith({ city: 'Reno', insurance: 'suggested' })
})

describe('the search for a doctor', () => {
  const searchPage = [[asking('doctor', 'pcpSearch', 'searchProviderText')]]
  const doctor = (firstName: string) => ({
    firstName,
    lastName: 'Smith',
    address: { city: 'Reno' },
    npi: '7',
  })
  // The search waits for a pause in typing, and moving the clock by 300 ms gets past it. The
  // asynchronous variant also lets promises run between the timers.
  const search = async (name: string) => {
    await type('Search within 25 miles of 94105', name)
    await act(() => jest.advanceTimersByTimeAsync(300))
  }
  const isLoading = () => !!screen.queryByLabelText(/^Loading/)

  // The clock is replaced before the form is rendered, so the timers that the form starts are
  // under the control of the test.
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('shows how the search for the current name stands, whichever ends first', async () => {
    await start(searchPage, { postalZip: '94105' })
    // No time passes before the next name is typed, so "s" never leads to a request.
    await type('Search within 25 miles of 94105', 's')
    await search('smi')
    await search('smith & co')
    expect(ask.mock.calls).toEqual([
      ['/physicians?search=smi&postal_code=94105&limit=3'],
      ['/physicians?search=smith+%26+co&postal_code=94105&limit=3'],
    ])
    // The reply belongs to "smi", but the field has "smith & co", whose request is still open. The
    // form must go on loading.
    await answer(0, { data: [doctor('Ana')] })
    expect(isLoading()).toBe(true)
    await refuse(1)
    expect(isLoading()).toBe(false)
    expect(screen.getByText('No providers were found')).toBeTruthy()
    expect(screen.getByText(/^We encountered an error/)).toBeTruthy()

    // The earlier reply was kept, so the name is shown without a third request.
    await search('smi')
    expect(screen.getByText('Ana Smith')).toBeTruthy()
    expect(screen.queryByText(/^We encountered an error/)).toBeNull()
    expect(ask).toHaveBeenCalledTimes(2)
    // A search that failed is tried again.
    await search('smith & co')
    expect(isLoading()).toBe(true)
    await press('Clear search')
    expect(isLoading()).toBe(false)
  })

  test('says that nobody was found also if the list is left out', async () => {
    await start(searchPage, { postalZip: '94105' })
    await search('smith')
    await answer(0, {})
    expect(screen.getByText('No providers were found')).toBeTruthy()
  })

  test('a pick sends the page once, and so does the wish to enter the details', async () => {
    const onSubmit = await start(searchPage, { postalZip: '94105' })
    await press('Submit')
    expect(screen.getByText('Required')).toBeTruthy()
    await search('smith')
    await answer(0, { data: [doctor('Ana'), doctor('Ben')] })
    // The promise constructor runs at once, so `end` is already its resolver when the doctor is
    // pressed. Only the next submit hangs; later ones end by themselves.
    let end = () => {}
    onSubmit.mockReturnValueOnce(new Promise(resolve => (end = resolve)))
    // Both presses fall into one `act`, before the screen can show that the first one is being
    // sent.
    await settle(() => {
      fireEvent.press(screen.getByText('Ben Smith'))
      fireEvent.press(screen.getByText('Ben Smith'))
    })
    // The submit is still open here, so a press on another doctor must be ignored too.
    await settle(() => fireEvent.press(screen.getByText('Ana Smith')))
    expect(onSubmit.mock.calls).toEqual([
      [{ postalZip: '94105', providerName: 'smith', doctor: doctor('Ben') }],
    ])
    await settle(() => end())
    // Ending the submit isn't enough: the time in which a second press is ignored has to pass as
    // well.
    await settle(() => jest.advanceTimersByTime(DOUBLE_PRESS_MS))
    await press('+ Add provider details manually')
    // An empty record counts as an answer to the required question, so the page can be sent
    // without a chosen doctor.
    expect(onSubmit).toHaveBeenLastCalledWith({ postalZip: '94105', providerName: 'smith', doctor: {} })
  })
})
