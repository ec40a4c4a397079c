import type { SimulatedMeter } from '@zelto/platform/bloodMeter/simulated/createSimulatedMeter'
import { messages } from '@zelto/translations/messages'
import type { MeterReadingsRequest } from '@zelto/wire/meter'
import type { Page } from 'playwright-core'
import { type Text, wordsOf } from '../journey'

/** The meter's screens drop a second press that comes sooner. */
const GUARD_MS = 1000

/** The simulated blood meter, and the screens of the app that use it. */
export const handsOnMeter = (page: Page) => {
  const press = async (name: Text) => {
    await page
      .getByRole('button', { name: wordsOf(name) })
      .first()
      .click()
    await page.waitForTimeout(GUARD_MS)
  }
  const see = (text: Text, values?: Record<string, string>) => page.getByText(wordsOf(text, values)).waitFor()
  /** Does something with the meter that the browser simulates. */
  const meter = <Name extends keyof SimulatedMeter>(
    name: Name,
    ...values: Parameters<SimulatedMeter[Name]>
  ) =>
    page.evaluate(
      `simulatedMeter.${name}(${values.map(value => JSON.stringify(value)).join()})`,
    ) as Promise<void>
  /** Waits for the first sync, which runs by itself and sends nothing. */
  const seeFirstSync = async () => {
    await page.getByText(/: (just now|ahora mismo)$/).waitFor()
    await page.getByRole('button', { name: wordsOf(messages.syncMeter), disabled: false }).waitFor()
  }
  return {
    press,
    see,
    seeFirstSync,
    meter,
    pair: async () => {
      await press(messages.pairMeter)
      await press(messages.confirm)
      await see(messages.meterSuccessTitle)
    },
    confirmReset: async () => {
      await press(messages.resetMeter)
      await see(messages.resettingMeterHistorySuccessTitle)
      await press(messages.done)
    },
    finishFirstSync: async () => {
      await press(messages.done)
      await seeFirstSync()
    },
  }
}

/** The values that reached the back end. */
export const valuesIn = (calls: { body?: unknown }[]) =>
  calls.flatMap(({ body }) => (body as MeterReadingsRequest).readings.map(({ value }) => value))
