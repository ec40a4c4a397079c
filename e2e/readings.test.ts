/*
 * Enters readings of glucose, weight, ketones and blood pressure, and the daily log, and checks
 * what is sent and what the app says about it. `openForm` and `enter` work as a pair: the first
 * waits until a field has the focus, and the second types into that field and saves. Journeys then
 * play through lost or slow lines, refused calls, quick presses and turned phones. What reached
 * the back end is read through `callsTo` or from the request itself, with the date taken out where
 * it would differ from run to run.
 */
import assert from 'node:assert/strict'
import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { pressTwice } from './hands/pressTwice'
import { journey, wordsOf } from './journey'

const GLUCOSE = '/api/v2/glucose'
const WEIGHT = '/api/v1/weight'
const REFLECTION = '/api/v1/reflection'

const save = (page: Page) => page.getByRole('button', { name: wordsOf('Save') })
const dialogButton = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: wordsOf(name) })
/** Opens a form by the menu for readings. */
const openForm = async (page: Page, name: string) => {
  // The second press of the double click must not close the menu that the first one opens, or the
  // name below would not be found.
  await page.getByRole('button', { name: wordsOf('Add') }).dblclick()
  await page.getByRole('button', { name: wordsOf(name) }).click()
  await page.locator('input:focus').waitFor()
}
/** "62" typed into the form that is open. Its field has the focus. */
const enter = async (page: Page, value: string) => {
  await page.locator('input:focus').fill(value)
  await save(page).click()
}

journey(
  'a morning: the first tile, a number that lasts when the phone is turned, and a badge',
  async ({ page, logIn, textOf, button, look, callsTo }) => {
    await logIn('reversal')
    const tile = page.getByRole('button', { name: textOf(messages.glucose) })
    // The tile carries the progress of the day, so it is found by "0/1" here and by "1/1" at the
    // end, once the reading counts.
    await tile.filter({ hasText: '0/1' }).click()
    await page.locator('input:focus').waitFor()
    await look('Glucose form')
    await page.locator('input:focus').fill('96')
    // The tile selects this only before noon.
    await page.getByText(wordsOf('Fasting')).click()
    const upright = page.viewportSize()!
    // Swapping height and width turns the phone on its side. The number is saved in that position,
    // and the request further down shows that 96 and the chosen type came through the turn.
    await page.setViewportSize({ width: upright.height, height: upright.width })
    await save(page).click()
    await page.setViewportSize(upright)
    const next = button('Continue')
    await next.waitFor()
    await look('Achievement')
    await next.click()
    await next.waitFor({ state: 'detached' })
    await tile.filter({ hasText: '1/1' }).waitFor()

    // `others` has to be empty, so the number was sent exactly once.
    const [sent, ...others] = await callsTo('POST', GLUCOSE)
    assert.equal(others.length, 0)
    const { date, ...reading } = sent!.body as { date: string }
    assert.deepEqual(reading, { glucose: '96', measurement_time: 'FASTING' })
    // Local time with its offset from UTC, as in 2025-01-05T08:15:00-07:00. A time that ends in
    // "Z" would not pass.
    assert.match(date, /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/)
    assert.ok(Math.abs(Date.parse(date) - Date.now()) < 60_000)
  },
)

journey(
  'a dead zone: readings wait for the internet, and nobody reads about a low one again once it has arrived',
  async ({ page, logIn, textOf, look, callsTo }) => {
    await logIn('reversal')
    const tile = (title: MessageDescriptor) => page.getByRole('button', { name: textOf(title) }).first()
    // Today must be complete before the network is cut, since what isn't loaded by then can't be
    // fetched.
    await tile(messages.weight).waitFor()
    await page.context().setOffline(true)
    await tile(messages.weight).click()
    await enter(page, '199.5')
    // In the morning, the tile would select a type.
    await openForm(page, 'Blood Glucose')
    await enter(page, '62')
    // Closes the guidance for 62, which came although the reading could not be sent. That it
    // doesn't open again is checked after the reading has arrived.
    await page.getByRole('button', { name: wordsOf('Next') }).click()

    const notices = page.getByText(textOf(messages.biomarkerSaveError))
    // The second notice is awaited because two readings are kept back. Each is then looked for
    // with its own value.
    await notices.nth(1).waitFor()
    for (const reading of [`${textOf(messages.weight)} 199.5 · `, `${textOf(messages.glucose)} 62 · `])
      await page.getByText(reading).waitFor()
    await look('Readings that could not be sent')

    // Both waits have to be in place before the network returns, as the app may send the readings
    // at once.
    const haveArrived = Promise.all([GLUCOSE, WEIGHT].map(path => page.waitForResponse(`**${path}`)))
    await page.context().setOffline(false)
    await haveArrived
    await notices.first().waitFor({ state: 'detached' })
    assert.equal(await page.getByText(textOf(messages.dmocUnder70Prompt)).count(), 0)
    for (const path of [GLUCOSE, WEIGHT]) assert.equal((await callsTo('POST', path)).length, 1)
  },
)

journey(
  'a low value over a line that is slow: guidance comes all the same, and what is being typed stays',
  async ({ page, logIn, textOf, look, spoil }) => {
    await logIn('reversal')
    const open = (title: MessageDescriptor) =>
      page
        .getByRole('button', { name: textOf(title) })
        .first()
        .click()
    await open(messages.glucose)
    await page.context().setOffline(true)
    await page.locator('input:focus').fill('96')
    await page.getByText(wordsOf('Fasting')).click()
    await save(page).click()
    // What waits for the internet doesn't keep anybody from the next value.
    await page.getByText(`${textOf(messages.glucose)} 96 · `).waitFor()
    // The delay is set while the page is offline, so it also holds for the 96 that has been
    // waiting. The 45 that follows thus has no answer for seconds, and guidance can't be resting
    // on one.
    await spoil({ path: GLUCOSE, delayMs: 7000 })
    await page.context().setOffline(false)
    await open(messages.glucose)
    await page.locator('input:focus').fill('45')
    await page.getByRole('button', { name: textOf(messages.afterMeal) }).click()
    await save(page).click()
    // The weight form is opened while the 45 is under way, so the guidance comes up over a field
    // in use. The last check finds 199 there, with the focus back in it.
    await open(messages.weight)
    await page.locator('input:focus').fill('199')
    const guidance = page.getByText(textOf(messages.dmocUnder70Prompt))
    await guidance.waitFor()
    await page.getByText('45', { exact: true }).waitFor()
    // Screen readers read the parts of an alert in any order, so only a hidden text is one.
    await page.locator('body > [role=alert]').waitFor({ state: 'attached' })
    // The guidance itself must not lie inside an alert. The hidden alert at the end of the body,
    // awaited above, speaks for it.
    assert.equal(await page.getByRole('alert').filter({ has: guidance }).count(), 0)
    await look('Guidance for a value without an answer')

    // It stays also when the answer comes, which then doesn't open.
    assert.equal(await guidance.count(), 1)
    await page.getByRole('button', { name: wordsOf('Next') }).click()
    await guidance.waitFor({ state: 'detached' })
    assert.equal(await page.locator('input:focus').inputValue(), '199')
  },
)

journey(
  'a reading from an earlier day: its day and time are chosen one after the other',
  async ({ page, logIn, textOf, look }) => {
    await logIn('reversal')
    await page
      .getByRole('button', { name: textOf(messages.weight) })
      .first()
      .click()
    await page.getByRole('button', { name: textOf(messages.timeOfMeasurementLabel) }).click()
    await look('Day of a reading')
    await page.locator('input[type=date]').fill('2025-01-05')
    // Enter takes the person from the day to the time, and the next one from the time back to the
    // reading. No button is pressed in between.
    await page.keyboard.press('Enter')
    await page.locator('input[type=time]').fill('08:15')
    await page.keyboard.press('Enter')
    await page.getByRole('textbox').fill('199.5')
    const sent = page.waitForRequest(request => request.method() === 'POST' && request.url().endsWith(WEIGHT))
    await save(page).click()
    // The pattern ends before the offset, so the test holds in whichever time zone it runs.
    assert.match((await sent).postDataJSON().date, /^2025-01-05T08:15:00/)
  },
)

journey(
  'an evening: ketones and a blood pressure, and a glucose that needs care',
  async ({ page, logIn, textOf, button, look }) => {
    const open = (name: string) => openForm(page, name)
    await logIn('reversal')
    await open('Ketones')
    await look('Ketone form')
    await enter(page, '2')
    await button('Got it!').click()

    await open('Blood Pressure')
    await look('Blood pressure form')
    await page.locator('input:focus').fill('118')
    // The form has two fields: the first has the focus when it opens and takes 118, the last one
    // takes 76.
    await page.getByRole('textbox').last().fill('76')
    await save(page).click()
    await page.getByText(wordsOf(messages.bloodPressureSubmitSuccess)).waitFor()

    await open('Blood Glucose')
    await page
      .getByRole('button')
      .filter({ hasText: textOf(messages.afterMeal) })
      .click()
    await page.getByRole('textbox').fill('310')
    await save(page).click()
    await page.getByText(textOf(messages.mostRecentGlucose)).waitFor()
    await look('Messages about a reading')
    await button('Done').click()
  },
)

journey('whoever goes on pressing after "Save" closes no guidance', async ({ page, logIn }) => {
  // The clock has to be in place before the app sets its timers, or they would run on real time
  // and `runFor` would not move them.
  await page.clock.install()
  await logIn('reversal')
  await openForm(page, 'Blood Glucose')
  // The form refuses it, so that what to do opens at once.
  await enter(page, '601')
  const next = page.getByRole('button', { name: wordsOf('Next') })
  await next.waitFor()
  // Stops the page's time 300 ms from now. From here on it moves by the steps below alone, however
  // slow the machine is.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 300))
  // The place of the button is taken once and pressed by mouse. A press through the locator would
  // wait until the button can be used, while a person just goes on pressing at the same spot.
  const { x, y } = (await next.boundingBox())!
  for (const _press of [1, 2, 3]) {
    await page.mouse.click(x + 9, y + 9)
    // Presses come at 0, 800 and 1600 ms of the page's time, and the button is looked at after
    // 2400 ms. So presses that keep following each other must go on being ignored, not just the
    // first.
    await page.clock.runFor(800)
  }
  assert.ok(await next.isVisible())
})

journey(
  'five minutes later: another blood pressure replaces the first, and a weight is never saved for the next one',
  async ({ page, logIn, textOf }) => {
    const open = (name: string) => openForm(page, name)
    const typePressure = async (top: string, bottom: string) => {
      // Typing by keyboard doesn't clear a field as `fill` does. It goes wherever the focus and
      // the selection are, which is what this journey is about.
      await page.keyboard.type(top)
      await page.keyboard.press('Enter')
      await page.keyboard.type(bottom)
    }
    await logIn('reversal')
    await open('Blood Pressure')
    await typePressure('150', '100')
    // Going back to the first field has to select its number. Otherwise 138 would be added to 150
    // instead of replacing it, and the same holds for the second field after Enter.
    await page.getByRole('textbox').first().click()
    await typePressure('138', '88')
    const isSent = page.waitForRequest(request => !!request.postData()?.includes('blood_pressure_top'))
    await save(page).click()
    const { date: _date, ...sent } = (await isSent).postDataJSON()
    assert.deepEqual(sent, { blood_pressure_top: '138', blood_pressure_bottom: '88' })
    await page.getByText(wordsOf(messages.bloodPressureSubmitSuccess)).waitFor()

    await open('Weight')
    // The second weight is typed on without a pause or a press, so it runs into the first one. The
    // form must refuse the result instead of saving a mixture.
    for (const weight of ['206.5', '200.5']) await page.keyboard.type(weight)
    await save(page).click()
    await page.getByText(textOf(messages.singleDecimalPrompt)).waitFor()
    // A second press places the cursor, to correct a digit.
    const field = page.getByRole('textbox')
    for (const _press of [1, 2]) await field.click()
    await page.keyboard.press('End')
    await page.keyboard.press('Backspace')
    // A single Backspace leads back to '206.5', so of the second weight the field had taken just
    // one character.
    assert.equal(await field.inputValue(), '206.5')
  },
)

journey(
  'a number of this morning is typed over, though its field has kept the focus',
  async ({ page, logIn, textOf }) => {
    await page.clock.install()
    await logIn('reversal')
    await page
      .getByRole('button', { name: textOf(messages.glucose) })
      .first()
      .click()
    const field = page.getByRole('textbox')
    await field.fill('180')
    // Two hours pass on the page's clock while the form stays open with 180 in the focused field.
    await page.clock.fastForward('02:00:00')
    await leaveAndReturn(page)
    await field.click()
    await page.keyboard.type('48')
    // If the press had only placed the cursor, the old digits would still be there next to the new
    // ones, as in '18048'.
    assert.equal(await field.inputValue(), '48')
  },
)

journey('a slip: what looks wrong is asked about, and stays', async ({ page, logIn, look }) => {
  await logIn('reversal')
  await page.getByRole('button', { name: wordsOf('Add') }).click()
  await page.getByRole('button', { name: wordsOf('Daily Log') }).waitFor()
  await look('Menu for readings')
  await page.getByRole('button', { name: wordsOf('Blood Glucose') }).click()

  const field = page.getByRole('textbox')
  const alerted = (message: MessageDescriptor) =>
    page
      .getByRole('alert')
      .filter({ hasText: wordsOf(message, { MAX_GLUCOSE_VALUE: '600' }) })
      .waitFor()
  await enter(page, '15')
  await look('Confirmation of a low value')
  // Like Escape, the browser's back button leaves such a question open, and the form below it.
  await page.goBack()
  // The app changes the history in answer to the back button, and this takes a moment. The second
  // step back has to wait for it, or it would start from an entry that isn't settled.
  await page.waitForFunction(() => history.state?.stepsBack === 2)
  await page.goBack()
  await dialogButton(page, 'No').click()
  await dialogButton(page, 'Got it!').click()
  assert.equal(await field.inputValue(), '15')

  await field.fill('601')
  await save(page).click()
  await alerted(messages.glucoseTooHighPrompt)
  // What to do about such a value opens above the form.
  await page.getByRole('button', { name: wordsOf('Next') }).click()
  const refused = page.locator('[aria-invalid=true]')
  await refused.waitFor()
  await look('Refused value')
  await field.fill('96')
  await save(page).click()
  await alerted(messages.measurementTypeRequired)
  // The value 96 is fine and just its type is missing, so the mark on the field has to be gone
  // although an alert is up again.
  assert.equal(await refused.count(), 0)

  // The same key must not press a button of the dialog that opens.
  await page.getByRole('link', { name: wordsOf('Open support article') }).press('Enter')
  await dialogButton(page, 'Cancel').click()
  assert.equal(await field.inputValue(), '96')
})

journey(
  'a low value: a question, and guidance step by step, also after the reading and the answer were refused',
  async ({ page, logIn, textOf, button, look, spoil, callsTo }) => {
    await logIn('nonclinical')
    const tile = page.getByRole('button', { name: textOf(messages.glucose) }).first()
    // Used three times below, each time with another call spoiled: none, the answer to the
    // question, and the reading itself.
    const enterLow = async () => {
      await tile.click()
      await page.getByText(wordsOf(messages.afterMeal)).click()
      await page.getByRole('textbox').fill('62')
      await save(page).click()
    }
    const readGuidance = async () => {
      await page.getByText('2', { exact: true }).filter({ visible: true }).waitFor()
      await button('Done').click()
      await tile.waitFor()
    }
    await enterLow()
    await button('Yes').waitFor()
    await look('Question about a low value')
    const wholeScreen = page.viewportSize()!
    const question = page.getByText(textOf(messages.lowGlucosePrompt)).filter({ visible: true })
    // A handle to this one element is kept, because `waitForFunction` runs in the page and can be
    // given an element, but no locator.
    const text = (await question.elementHandle())!
    // The font size on the full screen is the measure for the sizes below: on the two flat screens
    // the letters must differ from it, on the small phone they must equal it.
    const largeLetters = await question.evaluate(element => getComputedStyle(element).fontSize)
    for (const { width, height, isBesideApp } of [
      { width: 320, height: 400, isBesideApp: true },
      // The browser of a small phone.
      { width: 375, height: 548, isBesideApp: false },
      // The larger part of a phone that lies on its side.
      { width: 533, height: 336, isBesideApp: true },
    ]) {
      await page.setViewportSize({ width, height })
      // The letters change each time. A busy page hears of its new size late.
      await page.waitForFunction(
        ([element, large, isSmaller]) => (getComputedStyle(element).fontSize !== large) === isSmaller,
        [text, largeLetters, isBesideApp] as const,
      )
      const { y, height: textHeight } = (await question.boundingBox())!
      const { y: buttonTop } = (await button('Yes').boundingBox())!
      // The lower edge of the text must not pass the upper edge of the button: text that starts at
      // 40 and is 200 high needs a button at 240 or below.
      assert.ok(y + textHeight <= buttonTop, `The whole question is in view, ${width} wide`)
    }
    await page.setViewportSize(wholeScreen)
    await button('Yes').click()
    await button('Done').waitFor()
    await look('Guidance for a low value')
    await readGuidance()

    const next = page.getByRole('button', { name: wordsOf('Next') })
    // The reading goes through and the answer "Yes" is refused once. Guidance then has to come
    // from the app itself.
    await spoil({ path: REFLECTION, status: 503, times: 1 })
    await enterLow()
    await button('Yes').click()
    await page.getByText(textOf(messages.lowBGWithSymptomsPrompt)).waitFor()
    await look('Guidance without an answer')
    await next.click()
    await tile.waitFor()

    await spoil({ path: GLUCOSE, status: 503, times: 1 })
    await enterLow()
    // What to do doesn't wait until the reading has arrived, and isn't said again after the question.
    await page.getByText(textOf(messages.dmocUnder70Prompt)).waitFor()
    await next.click()
    // Sends the reading that was refused. The question comes up after that, so it is answered
    // after the guidance this time.
    await page.getByRole('button', { name: wordsOf('Try Again') }).click()
    await button('Yes').click()
    await tile.waitFor()
    // "Yes" was pressed three times, which makes at least three calls. The exact number is left
    // open, as the refused answer may have been sent again.
    assert.ok((await callsTo('POST', REFLECTION)).length >= 3)
    assert.equal(await page.getByText(/4 glucose tabs|4 tabletas/).count(), 0)
  },
)

journey('the daily log in Spanish, with both further questions', async ({ page, logIn, look, callsTo }) => {
  await logIn('spanish')
  // The name has to match in full, so that a longer label containing the same word isn't pressed.
  // Where several buttons share it, the first is taken.
  const option = (name: string) => page.getByRole('button', { name, exact: true }).first()
  const choose = (name: string) => option(name).click()
  // The details of a goal that was met.
  await choose('Cerrar')
  await page.getByRole('button', { name: /^Síntomas/ }).click()
  // The next question comes to where the answer was, and the second press must not answer it.
  for (const mood of ['Excelente', 'Regular', 'Bueno']) await pressTwice(option(mood))
  await choose('Dolor de cabeza')
  const question = page.getByRole('group', { name: '¿Desea más información sobre su síntoma?' })
  await question.waitFor()
  await look('Daily log')
  // Without an answer to it, the log is refused. The question comes into sight.
  await page.getByRole('button', { name: 'Excelente' }).scrollIntoViewIfNeeded()
  await choose('Confirmar')
  // The observer reports the state at the start and at each change, and the promise resolves once
  // the question is on screen. If the refusal didn't scroll to it, this would wait in vain.
  await question.evaluate(
    element =>
      new Promise<void>(resolve =>
        new IntersectionObserver(([entry]) => entry!.isIntersecting && resolve()).observe(element),
      ),
  )
  await choose('Mareos')
  await page.getByText('¿Desea hablar de esto con su coach?').waitFor()
  await choose('Sí')
  await page.getByRole('textbox').fill('Desde ayer')
  await choose('Confirmar')
  await page.getByText('Su registro diario se envió correctamente.').waitFor()
  const [log] = await callsTo('POST', '/api/v1/daily_log')
  const { date: _date, ...sent } = log!.body as { date: string }
  // One "Sí" was pressed, yet both questions are in the log: true for the coach, and false for the
  // further information. Both symptoms are kept, too, though the second was added after the
  // refusal.
  assert.deepEqual(sent, {
    symptoms: { headache: '1', dizziness: '1', mood: '3' },
    other_symptoms: 'Desde ayer',
    wouldLikeCoachFollowup: true,
    wouldLikeTroubleshooting: false,
  })
})
