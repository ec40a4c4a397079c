import assert from 'node:assert/strict'
import type { SimulatedMeter } from '@zelto/platform/bloodMeter/createSimulatedMeter'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

const READINGS = '/api/v3/biomarkers'

/** Does something with the meter that the browser simulates. */
const useMeter = <Name extends keyof SimulatedMeter>(
  page: Page,
  name: Name,
  ...values: Parameters<SimulatedMeter[Name]>
) =>
  page.evaluate(
    ([method, given]) =>
      (globalThis as unknown as { simulatedMeter: Record<string, (...all: unknown[]) => void> })
        .simulatedMeter[method]!(...given),
    [name, values] as [string, unknown[]],
  )

const press = (page: Page, name: Parameters<typeof wordsOf>[0]) =>
  page.getByRole('button', { name: wordsOf(name) }).click()

/** Pairs the meter, from Today, and waits until it is idle again. */
const pair = async (page: Page) => {
  await press(page, messages.pairMeter)
  await press(page, messages.confirm)
  await page.getByText(wordsOf(messages.meterSuccessTitle)).waitFor()
  await press(page, messages.done)
}

/** The first sync after the pairing runs by itself. */
const seeFirstSync = (page: Page) => page.getByText('Last sync: just now').waitFor()

journey(
  'a patient pairs a blood meter, syncs two readings and corrects one of them',
  async ({ page, logIn, look, callsTo }) => {
    await logIn('diabetes')
    await press(page, messages.pairMeter)
    await page.getByText('(21) 40718301').waitFor()
    await look('Serial number of the meter')
    await press(page, messages.confirm)
    await page.getByText(wordsOf(messages.meterSuccessTitle)).waitFor()
    await look('Meter paired')
    await press(page, messages.done)
    await seeFirstSync(page)
    assert.deepEqual(await callsTo('POST', READINGS), [])

    await useMeter(page, 'takeReading', 112)
    await useMeter(page, 'takeReading', 1.4, 'ketone')
    await press(page, messages.syncMeter)
    await page.getByText(wordsOf(messages.meterSyncSuccessTitlePlural, { num: '2' })).waitFor()
    await page.getByRole('radio', { name: wordsOf(messages.glucoseAfterMeal) }).click()
    await look('Readings of the meter')
    await press(page, messages.viewDailyHistory)
    await page.getByText('After Meal BG').first().waitFor()
    await look('History by day')
  },
)
