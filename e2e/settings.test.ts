/*
 * Checks the settings page from both ends: what the person sees there and which calls arrive. The
 * journeys cover a switch pressed faster than it can be saved, the exchange of a paired meter
 * while a reading is still unsent, and the page for test notifications. In the first two, the
 * order of steps matters, since each builds up the state that the next one relies on.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { PushTestRequest } from '@zelto/wire/pushTest'
import { handsOnMeter, valuesIn } from './hands/handsOnMeter'
import { holdRequest } from './hands/holdRequest'
import { openFromMenu } from './hands/openFromMenu'
import { journey, wordsOf } from './journey'

const SAVE = '/api/v1/user_settings'
const SLOW_MS = 1500

journey(
  'on a slow line a switch that is pressed five times ends as the person wants it',
  async ({ page, logIn, look, spoil, callsTo }) => {
    const likes = page.getByRole('switch', { name: wordsOf('Likes on my posts and comments') })
    const saves = async (count: number) => {
      while ((await callsTo('POST', SAVE)).length < count) await page.waitForTimeout(20)
    }
    // Three saves are planned, each good for one call: slow, slow and refused with 503, slow. An
    // undefined status leaves the answer itself alone.
    for (const status of [undefined, 503, undefined])
      await spoil({ path: SAVE, method: 'POST', status, delayMs: SLOW_MS, times: 1 })
    await logIn('reversal')
    await openFromMenu(page, messages.devicesAndSettings)
    await likes.waitFor()
    await look('Settings')

    assert.ok(await likes.isChecked())
    await likes.focus()
    await page.keyboard.press('Space')
    await saves(1)
    // The hold is set up before the click, so that the request can't slip past. It is awaited only
    // after the click that causes it.
    const second = holdRequest(page, SAVE)
    await likes.click()
    await second
    // The switch started on. Presses one and two made it off and on; three to five make it off,
    // on, off while the second save is held.
    for (let press = 3; press <= 5; press++) await likes.click()
    assert.ok(!(await likes.isChecked()))
    // The second wish is refused.
    await (await second).continue()
    await saves(3)
    // The third answer takes 1500 ms. Waiting twice as long also leaves time for a surplus fourth
    // call to show up in the list below.
    await page.waitForTimeout(2 * SLOW_MS)
    assert.ok(!(await likes.isChecked()))
    // Five presses give three calls, because presses three to five are saved as one, with their
    // last value.
    assert.deepEqual(
      (await callsTo('POST', SAVE)).map(({ body }) => (body as { value: string }).value),
      ['disabled', 'enabled', 'disabled'],
    )
    // The refused save was already overtaken by a later wish, so the person must not be told of
    // it.
    assert.equal(await page.getByRole('alert').filter({ visible: true }).count(), 0)

    await page.reload()
    await logIn('reversal')
    await openFromMenu(page, messages.devicesAndSettings)
    await likes.waitFor()
    assert.ok(!(await likes.isChecked()))
  },
)

journey(
  'a new meter takes the place of the old one, whose unsent readings still arrive',
  async ({ page, logIn, look, callsTo }) => {
    const { press, see, meter, pair, seeFirstSync, confirmReset } = handsOnMeter(page)
    const serial = (number: string) => page.getByText(`(21) ${number}`).filter({ visible: true }).waitFor()
    await logIn('diabetes')
    await openFromMenu(page, messages.devicesAndSettings)
    await see(messages.meterNotPairedBoldText)
    await look('Devices and settings')
    await pair()
    await press(messages.done)
    await serial('40718301')
    await press('Back')
    await seeFirstSync()
    await page.context().setOffline(true)
    // Taken without a connection, so this reading can't be sent before the meter is forgotten. It
    // has to outlive both the reset and the forgetting.
    await meter('takeReading', 101)
    await press(messages.syncMeter)
    await see(messages.syncOfflineTitle)
    await press(messages.close)

    await openFromMenu(page, messages.devicesAndSettings)
    await press(messages.resetMeterHistory)
    await confirmReset()
    await look('Devices and settings with a meter')
    await press(messages.forgetThisDevice)
    await press(messages.forgetDevice)
    await see(messages.meterNotPairedBoldText)

    await page.context().setOffline(false)
    await see(messages.meterSyncSuccessTitleSingular, { num: '1' })
    await press(messages.done)
    assert.deepEqual(valuesIn(await callsTo('POST', '/api/v3/biomarkers')), [101])

    await meter('replaceMeter')
    await pair()
    await press(messages.done)
    // Any serial number but the old one matches: the part in `(?!…)` rules out `(21) 40718301`.
    await page
      .getByText(/^\(21\) (?!40718301)/)
      .filter({ visible: true })
      .waitFor()
  },
)

journey('developers send notifications to themselves', async ({ page, logIn, button, look, outside }) => {
  // The address is opened before logging in, and the login has to lead on to it.
  await page.goto(new URL('/test_push_notifications', page.url()).href)
  await logIn('reversal')
  await button('Coach Chat').click()
  await look('Test of notifications')
  const [call] = await outside.callsTo('POST', '/v1/push_notification/push_notifications')
  const { message, user_id } = call!.body as PushTestRequest
  assert.deepEqual([message.title, message.data.path, user_id], ['Coach Chat Test', '/chat', 1001])
})
