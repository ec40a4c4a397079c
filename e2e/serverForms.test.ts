/*
 * Drives sample forms of the exported gallery as an applicant would, and compares what each hands
 * on in the end. The tests share one gallery site, opened before them and closed after, while
 * `openForm` gives each test a page of its own together with actions that are limited to one
 * sample. Locators are looked up anew at each use, so one like `names` stays usable after rows are
 * removed or pages change. `sent` reads JSON that the form shows after its last step, so it
 * belongs after the final press.
 */
import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import type { Locator } from 'playwright-core'
import { openSite } from './browser'

let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery')
})
// If the site failed to open, `gallery` is still undefined; the question mark keeps that first
// error from being followed by a second one.
after(() => gallery?.close())

/** One of the gallery's forms, in the hands of an applicant. */
const openForm = async (sample: string) => {
  const { page, close } = await gallery.openPage()
  // `void` makes the callback return nothing, so the assigned text isn't carried back to the test.
  // A changed hash switches the page without loading it again.
  await page.evaluate(() => void (location.hash = 'page=healthProfile'))
  const form = page.locator('.samples > div', { hasText: sample }).locator('.sample')
  await form.waitFor()
  const radio = (question: RegExp, name: string) =>
    form.getByRole('radiogroup', { name: question }).getByRole('radio', { name, exact: true })
  return {
    page,
    form,
    close,
    radio,
    field: (name: string | RegExp) => form.getByRole('textbox', { name }),
    press: (name: string) => form.getByRole('button', { name, exact: true }).click(),
    choose: (question: RegExp, name: string) => radio(question, name).click(),
    line: (name: string) => form.getByRole('radio', { name }).click(),
    see: (heading: string) => form.getByRole('heading', { name: heading, exact: true }).waitFor(),
    // Matches only if the field itself is the focused element. Waiting, instead of asserting at
    // once, allows for a focus that is set shortly after the page has changed.
    seeFocus: (field: Locator) => field.and(page.locator(':focus')).waitFor(),
    errors: () => form.getByRole('alert').allTextContents(),
    /** What the form has handed on in the end. */
    sent: async () => JSON.parse((await form.getByTestId('sent').textContent())!) as Record<string, any>,
  }
}

const valuesOf = (fields: Locator) =>
  fields.evaluateAll(all => all.map(field => (field as HTMLInputElement).value))

test('a half-filled health profile keeps every answer on the way through its eleven pages', async () => {
  const { form, close, radio, field, press, choose, see, seeFocus, errors, sent } =
    await openForm('eleven pages')
  await see('Blood Sugar History')
  assert.ok(await radio(/diagnosed/, 'I was diagnosed by routine labs and didn’t have symptoms').isChecked())
  assert.ok(await radio(/hospital/, 'No').isChecked())
  await press('Next')
  await see('Common Medical Conditions')
  assert.ok(await form.getByRole('checkbox', { name: 'Sleep apnea (OSA)' }).isChecked())
  await press('Next')

  await see('Surgeries')
  // The box is measured from the top of the viewport. A scroll position kept from the page before
  // would put the heading above 0.
  const start = (await form.getByRole('heading', { name: 'Surgeries' }).boundingBox())!
  assert.ok(start.y >= 0 && start.y < 400, 'A new page is shown from its beginning')
  assert.ok(await radio(/surgeries/, 'Yes').isChecked())
  const names = field('Surgery name or short description')
  const years = field('What year was this surgery?')
  await press('Add additional surgery')
  // The form starts with two surgeries, so the added one has index 2, and the focus has to go to
  // its first field.
  await seeFocus(names.nth(2))
  await names.nth(2).fill('Wisdom teeth')
  await years.nth(2).fill('2025')
  await press('Next')
  assert.deepEqual(await errors(), ['Invalid year'])
  await seeFocus(years.nth(2))
  // The rows move up: the surgery with the refused year goes from index 2 to index 1. Its text and
  // its error have to move with it, which the checks on `years.nth(1)` prove.
  await form.getByRole('button', { name: 'Remove' }).first().click()
  assert.deepEqual(await valuesOf(names), ['New left knee', 'Wisdom teeth'])
  assert.deepEqual(await errors(), ['Invalid year'])
  assert.equal(await years.nth(1).getAttribute('aria-invalid'), 'true')
  // The year is still invalid here: an error stops Next, but not Back, and the rows have to
  // survive the way there and back.
  await press('Back')
  await see('Common Medical Conditions')
  await press('Next')
  await see('Surgeries')
  assert.deepEqual(await valuesOf(names), ['New left knee', 'Wisdom teeth'])
  await years.nth(1).fill('2020')
  await press('Next')

  await see('Alcohol & Tobacco Use')
  await choose(/tobacco/, 'I have never smoked or used tobacco')
  await press('Next')
  await see('Family Rovivi History')
  assert.equal(await field("Father's age (or age at death)").inputValue(), '78')
  await press('Next')
  await see('Allergies')
  await choose(/foods/, 'No')
  await choose(/medications/, 'No')
  await press('Next')
  await see('Current Medications')
  await choose(/medications/, 'Yes')
  const dose = field(/^Dose/)
  const heightOfDose = async () => (await dose.boundingBox())!.height
  // Measured while the field is empty, as the height of one line. If that were 40, the long text
  // would have to bring the field above 56.
  const heightOfLine = await heightOfDose()
  await dose.pressSequentially('12 units before breakfast, 6 units before dinner')
  // Enter must not put a line break into the field, although it grows over several lines.
  await dose.press('Enter')
  assert.equal(await dose.inputValue(), '12 units before breakfast, 6 units before dinner')
  assert.ok((await heightOfDose()) > 1.4 * heightOfLine, 'The field grows with its text')
  // Nothing but the dose was filled in. Answering No makes the unfinished medication irrelevant,
  // so Next may leave the page.
  await choose(/medications/, 'No')
  await press('Next')
  await see('Provider Contact Information')
  await choose(/provider/, 'Yes')
  await field(/^Fax/).fill('555')
  await press('Next')
  assert.deepEqual(await errors(), ['Required number format 999-999-9999'])
  // The fax number `555` was refused a moment ago; with No it no longer counts, and `hasPcp` is
  // sent as `'false'`.
  await choose(/provider/, 'No')
  await press('Next')
  await field('Address').fill('12 Mill Road')
  await field('City').fill('Boulder')
  await form.getByRole('combobox', { name: 'State' }).selectOption({ label: 'Colorado' })
  await field('Zip Code').fill('80301')
  await press('Next')
  await see('Address Verification')
  await form.getByRole('radio', { name: /Original/ }).waitFor()
  await press('Next')
  await see('Additional Information')
  await press('Submit')

  const { surgeries, haveSurgeries, smokingHabits, commonMedicalConditionsOpt, shippingCity, hasPcp } =
    await sent()
  // The year that the test left alone is expected as a number, the one it typed as text. The
  // removed surgery must not be sent at all.
  assert.deepEqual(surgeries, [
    { name: 'New left knee', performedOn: 2016 },
    { name: 'Wisdom teeth', performedOn: '2020' },
  ])
  assert.deepEqual(
    { haveSurgeries, smokingHabits, commonMedicalConditionsOpt, shippingCity, hasPcp },
    {
      haveSurgeries: 'true',
      smokingHabits: 'never_used',
      commonMedicalConditionsOpt: ['high_blood_pressure', 'osa'],
      shippingCity: 'Boulder',
      hasPcp: 'false',
    },
  )
  await close()
})

test('a press counts although it makes the field before it show an error, which moves what is pressed', async () => {
  const { form, close, field, radio, errors } = await openForm('eleven pages')
  const age = field(/^Approximately how old/)
  await age.fill('forty')
  const answer = radio(/hospital/, 'Yes')
  // The button is held for 80 ms near the upper edge of the answer. Pressing takes the focus from
  // the age, whose error then appears and shifts the answer, so the release may no longer hit it;
  // the answer has to be chosen all the same.
  await answer.click({ position: { x: 40, y: 4 }, delay: 80 })
  assert.ok(await answer.isChecked())
  assert.deepEqual(await errors(), ['Please enter a whole number'])
  // A text that is dragged away ends the press, too.
  await age.selectText()
  // With the text selected first, a drag that starts inside it moves the text instead of making a
  // new selection.
  await age.dragTo(answer, { sourcePosition: { x: 24, y: 20 } })
  await age.fill('')
  await form.getByText('Required', { exact: true }).waitFor()
  await close()
})

test('a refused submit says so, loses nothing, and is sent again by the next press', async () => {
  const { form, close, field, press, line, see, seeFocus, errors } = await openForm('eleven pages')
  const age = field(/^Approximately how old/)
  await age.fill('48')
  await line('Refuse all')
  await press('Next')
  await form.getByText(/^We have encountered an unexpected error/).waitFor()
  // The focus has to be on Next again, so that a person at the keyboard can repeat the step right
  // away.
  await seeFocus(form.getByRole('button', { name: 'Next', exact: true }))
  assert.equal(await age.inputValue(), '48')
  await line('A slow line')
  // The second click comes while the first is still under way on the slow line. The two must count
  // as one step: Back later has to reach the age from the second page, which it wouldn't from the
  // third.
  await form.getByRole('button', { name: 'Next', exact: true }).dblclick()
  assert.deepEqual(await errors(), [])
  await see('Common Medical Conditions')
  await press('Back')
  assert.equal(await age.inputValue(), '48')
  await close()
})

test('a doctor is found by a name that is typed quickly, or added by hand', async () => {
  const { page, form, close, field, press, see, errors, sent } = await openForm('finds a doctor')
  await field('Zip Code').fill('94105')
  await press('Next')
  const name = field('Search within 25 miles of 94105')
  // The keys follow each other within 10 ms, so what is shown in the end must belong to the whole
  // name and not to a part of it.
  await name.pressSequentially('smyth', { delay: 10 })
  await form.getByText('No providers were found').waitFor()
  await name.fill('')
  await name.pressSequentially('smith', { delay: 10 })
  const results = form.getByRole('button', { name: /Smith/ })
  await results.first().waitFor()
  // The text is read before the choice is made, because the list is left as soon as a doctor is
  // picked.
  const picked = (await results.first().textContent())!
  await results.first().focus()
  await page.keyboard.press('Enter')
  await see('Please note:')
  await press('Back')
  assert.equal(await name.inputValue(), 'smith')
  await press('+ Add provider details manually')
  await see('Please note:')
  await press('Submit')
  const { physician, providerName } = await sent()
  // A doctor was picked before going back. Adding one by hand has to drop that choice, while the
  // name typed into the search is kept as `providerName`.
  assert.deepEqual(physician, {})
  assert.equal(providerName, 'smith')
  assert.match(picked, /Smith/)
  assert.deepEqual(await errors(), [])
  await close()
})

test('an address is checked each time that it is confirmed', async () => {
  const { form, close, field, press, line, sent } = await openForm('address checked')
  const city = field('City')
  // Braces could be taken for a placeholder when the address is put into a message; further down
  // they have to appear as typed.
  await field('Address').fill('12 {Mill} Road')
  await city.fill('San Fransisco')
  await form.getByRole('combobox', { name: 'State' }).selectOption({ label: 'California' })
  await field('Zip Code').fill('94105')
  await press('Next')
  const suggested = form.getByRole('radio', { name: /Suggested/ })
  await suggested.waitFor()
  assert.ok(await suggested.isChecked())
  await form.getByText('12 {Mill} Road').first().waitFor()
  await press('Back')
  assert.equal(await city.inputValue(), 'San Fransisco')
  await city.fill('San Francisco')
  // The next check has to last long enough for Submit to be pressed while it runs. Were the
  // earlier answer still valid, the form would send the suggestion made for the misspelled city.
  await line('A slow line')
  await press('Next')
  // As long as the new address is being checked, the old answer doesn't count.
  await press('Submit')
  await form.getByRole('radio', { name: /Original/ }).waitFor()
  assert.equal(await suggested.count(), 0)
  await press('Submit')
  const { shippingAddress, shippingCity } = await sent()
  // `shippingAddress` tells which of the offered addresses was chosen, not its text.
  assert.deepEqual([shippingAddress, shippingCity], ['original', 'San Francisco'])
  await close()
})
