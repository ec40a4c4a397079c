import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import type { Locator, Response } from 'playwright-core'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { openFromMenu } from './hands/openFromMenu'
import { staffOn } from './hands/staffOn'
import { journey, wordsOf } from './journey'

const size = { width: 1280, height: 800 }

/** Types a text and chooses the first option by keys, all before the browser has drawn the options for that text. */
const chooseAtOnce = (field: Locator, typedText: string) =>
  field.evaluate(async (element, text) => {
    const input = element as HTMLInputElement
    input.focus()
    // React hears of a new text only if it comes past its own setter.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, text)
    input.dispatchEvent(new InputEvent('input', { bubbles: true }))
    for (const key of ['ArrowDown', 'Enter']) {
      // React draws what a key has changed as soon as this code waits, and the options later.
      await Promise.resolve()
      input.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }))
    }
  }, typedText)

journey(
  'staff find one of two people with the same birthday, and never see somebody else’s header',
  async ({ page, look, spoil }) => {
    const { logIn, field, press, button } = staffOn(page)
    const people = page.getByRole('listitem')
    await logIn()
    await press('Lookup')
    await page.getByText('Please specify either Date of Birth or Zelto ID').waitFor()
    // Applicants have no page yet, but their insurance has. Copied IDs bring blanks along, and marks that nobody sees.
    await field('Zelto ID').fill(' 00000000-\u200B0000-4000-8000-000000002001\u200B')
    await press('Lookup')
    await page.getByRole('link', { name: 'Taylor Hill' }).click()
    await page.getByRole('heading', { name: 'Taylor Hill' }).waitFor()
    await field('Insurance Member Id').waitFor()
    await page.goBack()
    await field('Date of Birth').fill('11022958')
    await press('Lookup')
    await page.getByText('Please enter a complete date').waitFor()
    await field('Date of Birth').fill('11021958')
    // An earlier search that is late doesn't count.
    await spoil({ path: '/identity/users', delayMs: 1500, times: 1 })
    await field('Date of Birth').press('Enter')
    await page.waitForTimeout(600)
    // Phones add a blank to a name that they complete.
    await field('First Name').fill('cas ')
    await field('First Name').press('Enter')
    await people.filter({ hasText: 'Casey Brook' }).waitFor()
    await page.waitForTimeout(1200)
    assert.equal(await people.count(), 1)
    await field('First Name').fill('')
    await press('Lookup')
    await people.nth(1).waitFor()
    await look('patient lookup')
    // During the next search, nobody can press the people of the last one.
    await spoil({ path: '/identity/users', delayMs: 1500, times: 1 })
    await press('Lookup')
    await people.first().waitFor({ state: 'detached' })
    // Nor once another text stands there, which a late answer isn't about.
    await field('Last Name').fill('Lake, Jordan')
    await page.waitForTimeout(2000)
    assert.equal(await people.count(), 0)
    await field('Last Name').press('Enter')
    await people.first().waitFor()
    await field('Date of Birth').fill('1102')
    await people.first().waitFor({ state: 'detached' })
    await field('Date of Birth').fill('11021958')
    await field('Date of Birth').press('Enter')
    await page.getByRole('link', { name: 'Jordan Lake' }).click()
    await page.getByRole('heading', { name: 'Jordan Lake', level: 1 }).waitFor()
    await page.getByText('395 days').waitFor()
    await look('patient page')
    await press('Show less')
    await button('Show more').waitFor()
    await page.getByRole('link', { name: 'Insurance' }).click()
    await page.getByRole('heading', { name: 'Patient coverage' }).waitFor()
    await page.goBack()
    await page.getByRole('heading', { name: 'Jordan Lake', level: 1 }).waitFor()

    await page.route('**/graphql', async route => {
      const answer = await route.fetch()
      const body = (await answer.text()).replaceAll('"id":"1001"', '"id":"1002"')
      await route.fulfill({ response: answer, body })
    })
    await page.reload()
    await page.getByText('Patient Details Could Not Be Retrieved. Please Try Again').waitFor()
    assert.equal(await page.getByText('Jordan Lake').count(), 0)
    await page.unrouteAll({ behavior: 'wait' })
  },
  { portal: '/staff/lookup', size },
)

journey('what a patient logs is in the overview, and what staff enter is in the app', async hands => {
  const { page, logIn, seeToday, openPortal, textOf } = hands
  await logIn('diabetes')
  await seeToday()
  const portal = await openPortal('/staff/user_detail/1002', { size })
  const staff = staffOn(portal.page)
  const glucose = portal.page.getByRole('row', { name: /^BG/ })
  await staff.logIn()
  await glucose.waitFor()
  const before = await glucose.textContent()
  await page
    .getByRole('button', { name: textOf(messages.glucose) })
    .first()
    .click()
  await page.locator('input:focus').fill('250')
  await page.getByText(wordsOf('Fasting')).click()
  await Promise.all([
    page.waitForResponse(/\/glucose$/),
    page.getByRole('button', { name: wordsOf('Save') }).click(),
  ])
  await leaveAndReturn(portal.page)
  await glucose.getByText('250').waitFor()
  assert.notEqual(await glucose.textContent(), before)

  // The login ends, and a call from before the next one is refused only after it.
  const isLateRefusal = (answer: Response) =>
    answer.status() === 401 && !!answer.request().postData()?.includes('PatientDetailsAndFlags')
  await portal.spoil({
    path: '/graphql',
    operation: 'PatientDetailsAndFlags',
    status: 401,
    delayMs: 2000,
    times: 1,
  })
  await portal.page.context().clearCookies()
  await Promise.all([
    portal.page.waitForResponse(isLateRefusal),
    leaveAndReturn(portal.page).then(() => staff.logIn()),
  ])
  await portal.page.waitForTimeout(300)
  assert.equal(await staff.button('staff').count(), 0)

  // A trait is added once, however often it is chosen, and stands in the header at once.
  const { callsTo } = portal
  const header = portal.page.getByText('Vegan', { exact: true })
  const traits = portal.page.getByRole('combobox', { name: 'Traits' })
  await traits.fill('VEG')
  await portal.page.getByRole('option', { name: 'Vegan' }).dblclick()
  await header.nth(1).waitFor()
  const operations = (await callsTo('POST', '/graphql')).map(({ body }) => body as { operationName: string })
  assert.equal(operations.filter(({ operationName }) => operationName === 'CreatePatientFlag').length, 1)

  // The trait was added, but the answer with the new list got lost.
  await portal.spoil({ path: '/graphql', operation: 'PatientDetailsAndFlags', status: 500, times: 1 })
  await traits.fill('halal')
  await portal.page.getByRole('option', { name: 'Halal' }).click()
  await portal.page.getByText('Traits Could Not Be Retrieved. Please Try Again').waitFor()
  await chooseAtOnce(traits, 'hala')
  await portal.page.getByText('Halal', { exact: true }).nth(1).waitFor()
  const additions = (await callsTo('POST', '/graphql')).filter(({ body }) =>
    JSON.stringify(body).includes('"Halal"'),
  )
  assert.equal(additions.length, 1)

  // Two are dismissed before the page hears what is left of them.
  await portal.page.route('**/graphql', async route => {
    const response = await route.fetch()
    if (route.request().postData()!.includes('PatientDetailsAndFlags')) await portal.page.waitForTimeout(800)
    await route.fulfill({ response })
  })
  const dismiss = staff.button('Dismiss')
  await Promise.all([portal.page.waitForResponse('**/graphql'), dismiss.first().click()])
  await dismiss.nth(1).click()
  await dismiss.nth(1).waitFor({ state: 'detached' })
  await portal.page.unrouteAll({ behavior: 'wait' })

  await portal.page.getByRole('link', { name: 'Contact' }).click()
  await staff.field('Phone Number').fill('415555')
  await staff.press('Save')
  await portal.page.getByText('Required').waitFor()
  await staff.field('Phone Number').fill('4155550199')
  await staff.field('Email Address').fill('reversal@example.com')
  await staff.press('Save')
  await portal.page.getByText(/another account has this email address/).waitFor()
  // A copied address brings a blank along.
  await staff.field('Email Address').fill('casey@example.com ')
  await portal.look('patient contact')
  // At once it would count as the second press of a double one.
  await portal.page.waitForTimeout(DOUBLE_PRESS_MS)
  await staff.button('Save').dblclick()
  const savedNotice = portal.page.getByText('The contact was saved.')
  await savedNotice.waitFor()
  await page.reload()
  await logIn('casey')
  await openFromMenu(page, 'My Profile')
  await page.getByText('4155550199').waitFor()

  // The notice goes with the next key. "Save" doesn't move, or the press on it would miss.
  const placeOfSave = await staff.button('Save').boundingBox()
  await portal.page.keyboard.press('Shift')
  await savedNotice.waitFor({ state: 'hidden' })
  assert.deepEqual(await staff.button('Save').boundingBox(), placeOfSave)
  // Nor does it come if the form has other text by then.
  await portal.spoil({ path: '/identity/users', delayMs: 1000, times: 1 })
  const isSaved = portal.page.waitForResponse(answer => answer.request().method() === 'PATCH')
  await staff.press('Save')
  await staff.field('Address 2').fill('Flat 2')
  await isSaved
  await portal.page.waitForTimeout(DOUBLE_PRESS_MS)
  assert.equal(await savedNotice.isVisible(), false)
  await staff.field('Address 2').fill('')

  // A colleague changes it while the form is open, which shows that after the next save, and can take it back.
  await portal.page.evaluate(async () => {
    const headers = { 'Content-Type': 'application/json' }
    const body = JSON.stringify({ primary_phone: '415-555-0188' })
    const zeltoId = '00000000-0000-4000-8000-000000001002'
    await fetch(`/identity/users/${zeltoId}`, { method: 'PATCH', headers, body })
  })
  await staff.press('Save')
  await portal.page.waitForFunction(() =>
    [...document.querySelectorAll('input')].some(({ value }) => value === '415-555-0188'),
  )
  // Each press selects the number as a whole, and what is typed replaces it.
  await staff.field('Phone Number').click()
  await portal.page.keyboard.type('4155550199')
  await portal.page.waitForTimeout(DOUBLE_PRESS_MS)
  await Promise.all([
    portal.page.waitForResponse(answer => answer.request().method() === 'PATCH'),
    staff.press('Save'),
  ])
  await page.reload()
  await logIn('casey')
  await openFromMenu(page, 'My Profile')
  await page.getByText('4155550199').waitFor()
})
