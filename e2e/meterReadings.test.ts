/*
 * Follows readings from a meter through the app to the back end while the network is gone, a form
 * is open, the session ends or a value is low. Each journey logs in and pairs the meter before it
 * syncs. Syncs are started by a button, or by the app itself once the pairing is closed or the
 * person returns, and two journeys end by comparing the values that were posted.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { handsOnMeter, valuesIn } from './hands/handsOnMeter'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { journey, wordsOf } from './journey'

journey(
  'readings that were synced without a network arrive once it is back',
  async ({ page, logIn, look, callsTo }) => {
    const { press, see, meter, pair, finishFirstSync } = handsOnMeter(page)
    await logIn('diabetes')
    await pair()
    await finishFirstSync()
    await page.context().setOffline(true)
    for (const value of [101, 102]) {
      await meter('takeReading', value)
      await press(messages.syncMeter)
      await see(messages.syncOfflineTitle)
      // Once is enough: the second round would take a picture of the same name.
      if (value === 101) await look('Readings synced without a network')
      await press(messages.close)
    }
    await page.context().setOffline(false)
    await see(messages.meterSyncSuccessTitlePlural, { num: '2' })
    // Both values, in the order they were measured and once each: a reading sent again after the
    // network is back would make the list longer.
    assert.deepEqual(valuesIn(await callsTo('POST', '/api/v3/biomarkers')), [101, 102])
  },
)

journey(
  'the result of an automatic sync waits until a form is closed, and is there again after the session has ended',
  async ({ page, button, logIn, textOf, spoil, mend }) => {
    const { see, meter, pair, finishFirstSync } = handsOnMeter(page)
    await logIn('diabetes')
    await pair()
    await finishFirstSync()
    await meter('takeReading', 310)
    await page
      .getByRole('button', { name: textOf(messages.weight) })
      .first()
      .click()
    const weight = page.locator('input:focus')
    await weight.fill('199')
    // Listening begins before the sync can start, or a quick answer would be missed.
    const synced = page.waitForResponse(response => response.url().endsWith('/api/v3/biomarkers'))
    await leaveAndReturn(page)
    await synced
    // Gives a result that does not wait the time to open, before the form is checked.
    await page.waitForTimeout(1000)
    assert.equal(await weight.inputValue(), '199')
    await page.getByRole('button', { name: wordsOf(messages.cancel) }).click()
    await see(messages.meterSyncSafetyFeedbackLandingDescription)

    // With the refresh of the token refused as well, the app cannot renew the session and has to
    // ask for a login.
    for (const path of ['/api/v1/chat', '/api/v1/refresh_token']) await spoil({ path, status: 401 })
    await leaveAndReturn(page)
    await button('Log in').waitFor()
    await mend()
    await logIn('diabetes')
    await see(messages.meterSyncSafetyFeedbackLandingDescription)
  },
)

journey('a low value from the meter brings guidance first', async ({ page, logIn, look, callsTo }) => {
  const { press, see, meter, pair } = handsOnMeter(page)
  /** If a sync that the app has begun takes longer, guidance opens before its result, and then gives way to that. */
  const syncByItself = async (begin: () => Promise<unknown>) => {
    const isSynced = page.waitForResponse(response => response.url().endsWith('/api/v3/biomarkers'))
    await begin()
    await isSynced
    await page.waitForTimeout(1000)
  }
  const goThroughGuidance = async () => {
    await see(messages.dmocUnder70Prompt)
    await look('Guidance on a low value')
    await press(messages.next)
    await see(messages.syncedReadings)
  }
  await logIn('diabetes')
  await pair()
  // Measured before the first sync, which begins as soon as the pairing is closed.
  await meter('takeReading', 52)
  await syncByItself(() => press(messages.done))
  await goThroughGuidance()
  await press(messages.done)

  await meter('takeReading', 62)
  await press(messages.syncMeter)
  await goThroughGuidance()

  // The last result is still open.
  await meter('takeReading', 48)
  await syncByItself(() => leaveAndReturn(page))
  await goThroughGuidance()
  await press(messages.done)
  await see(messages.syncMeter)
  // By hand or by itself, each sync sent its own reading once, in the order measured.
  assert.deepEqual(valuesIn(await callsTo('POST', '/api/v3/biomarkers')), [52, 62, 48])
})
