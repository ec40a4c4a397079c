/*
 * Plays the life of a blood meter with a made-up one: pairing, syncing, correcting a reading and
 * emptying a full memory. `handsOnMeter(page)` gives the steps on the page and `meter`, which
 * changes the state of the device behind it. A reading taken with `meter` shows up in the app only
 * after a sync, so the order of the two matters.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { handsOnMeter } from './hands/handsOnMeter'
import { setFontScale } from './hands/setFontScale'
import { journey, wordsOf } from './journey'

journey(
  'a patient pairs a blood meter, syncs two readings and corrects one of them',
  async ({ page, logIn, look, callsTo }) => {
    const { press, see, meter, pair, finishFirstSync } = handsOnMeter(page)
    await logIn('reversal')
    await pair()
    await look('Meter paired')
    await finishFirstSync()
    await look('Today with a meter')
    // The first sync finds no readings and must not send an empty list or anything else.
    assert.deepEqual(await callsTo('POST', '/api/v3/biomarkers'), [])

    await meter('takeReading', 112)
    await meter('takeReading', 1.4, 'ketone')
    await press(messages.syncMeter)
    await see(messages.meterSyncSuccessTitlePlural, { num: '2' })
    // The choice belongs to the glucose reading of 112, which the history then has to show as
    // "After Meal BG".
    await page.getByRole('radio', { name: 'After Meal' }).click()
    await look('Readings of the meter')
    await page
      .getByRole('link', { name: wordsOf(messages.meterSyncSuccessDescriptionGlucoseReadingTypes) })
      .click()
    await see(messages.glucoseReadingTypesTitle)
    await look('Types of glucose readings')
    await press(messages.close)
    await press(messages.viewDailyHistory)
    // The pattern is tied to the start of the text, so a `div` around several entries counts only
    // if this one comes first in it.
    const corrected = page.locator('div', { hasText: /^After Meal BG\s*112/ }).first()
    await corrected.waitFor()
    await look('History by day')

    // After the reload the app has to load the history anew, so the correction must have been
    // stored and not just shown.
    await page.reload()
    await logIn('reversal')
    await page.getByRole('tab', { name: wordsOf(messages.history) }).click()
    await corrected.waitFor()
  },
)

journey('with the largest texts a low window shows the serial number, too', async ({ page, logIn, look }) => {
  await logIn('diabetes')
  await handsOnMeter(page).press(messages.pairMeter)
  const serial = page.getByRole('alert').getByText(/^\(21\) \d+$/)
  await serial.waitFor()
  await look('Serial number of a meter')
  await page.setViewportSize({ width: 320, height: 568 })
  await setFontScale(page, 2)
  // Both boxes are measured in the same layout, after the window and the texts have changed.
  const [number, confirm] = await Promise.all(
    [serial, page.getByRole('button', { name: wordsOf(messages.confirm) })].map(item => item.boundingBox()),
  )
  // The number must begin inside the window and end above the button: at 100 with a height of 60
  // it passes if the button starts at 160, but not at 159.
  assert.ok(number!.y > 0 && number!.y + number!.height <= confirm!.y, `It stands at ${number!.y}`)
})

journey('a full meter is emptied in two steps', async ({ page, logIn, look }) => {
  const { press, see, meter, pair, confirmReset } = handsOnMeter(page)
  await logIn('spanish')
  await press(messages.close)
  await pair()
  // The count is set after the pairing and before "Done", which then leads to the warning instead
  // of Today.
  await meter('setRecordCount', 950)
  await press(messages.done)
  await see(messages.meterConnectedApproachingLimitTitle)
  await look('Meter nearly full')
  await press(messages.seeNextSteps)
  await look('Last readings before the meter is emptied')
  await press(messages.next)
  await confirmReset()
  await see(messages.syncMeter)
})

journey('developers see a sync without any meter', async ({ page, logIn, look }) => {
  const { press, see } = handsOnMeter(page)
  await page.goto('/test_zelto_meter')
  await logIn('reversal')
  await page.getByRole('checkbox').click()
  await press(messages.takeReadingTest)
  await see(messages.testReadingsCount, { count: '1' })
  await look('A made-up reading of the meter')
  await press(messages.syncMeterTest)
  await see(messages.meterSyncSuccessTitleSingular, { num: '1' })
})
