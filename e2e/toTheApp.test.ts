import assert from 'node:assert/strict'
import { createRequire } from 'node:module'
import {
  APP_DOWNLOAD_URL,
  APP_STORE_URL,
  GOOGLE_PLAY_URL,
  QR_DOWNLOAD_URL,
} from '@zelto/experiences/portalSettings'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import type jsQR from 'jsqr'
import type { Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

/**
 * Only the path is needed here, because the decoder runs in the browser as a script and not in
 * this process.
 */
const DECODER = createRequire(import.meta.url).resolve('jsqr')

/** What a phone reads when its camera is aimed at the page. */
const scan = async (page: Page) => {
  // The picture goes into the browser as text, since evaluate takes arguments that can be
  // serialized. There it is fetched as a data address and drawn on a canvas to get its pixels.
  const picture = (await page.screenshot({ fullPage: true })).toString('base64')
  // Has to come before evaluate, which finds the decoder as a global of the page.
  await page.addScriptTag({ path: DECODER })
  return page.evaluate(async address => {
    const bitmap = await createImageBitmap(await (await fetch(address)).blob())
    const { width, height } = bitmap
    const context = new OffscreenCanvas(width, height).getContext('2d')!
    context.drawImage(bitmap, 0, 0)
    const decode = (globalThis as unknown as { jsQR: typeof jsQR }).jsQR
    // Without a readable code the result is undefined, and the comparison with the expected
    // address fails.
    return decode(context.getImageData(0, 0, width, height).data, width, height)?.data
  }, `data:image/png;base64,${picture}`)
}

/** The address of a page outside the programme, where the local back end stands in for it. */
const outside = (address: string) => new RegExp(`/sites/${address.replace('https://', '')}$`)

const STORES = [
  ['Download on the Apple Store', outside(APP_STORE_URL)],
  ['Download on the Google Play Store', outside(GOOGLE_PLAY_URL)],
] as const

journey(
  'a computer leads to the app by a QR picture, and to the stores in the same window',
  async ({ page, look }) => {
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
    await press('applicant')
    await page.getByRole('heading', { name: 'Welcome, Taylor!' }).waitFor()
    assert.equal(await scan(page), QR_DOWNLOAD_URL)
    await look('download the app')
    // The clicks add up over both stores: the page must say 1 after the first badge and 2 after
    // the second.
    for (const [i, [name, store]] of STORES.entries()) {
      // An answer without content leaves the page on show, which tells how often it has heard of a click.
      await page.route(store, route => route.fulfill({ status: 204 }))
      // Listens to this page alone, so a badge that opened another window would not count.
      await Promise.all([page.waitForRequest(store), page.getByRole('link', { name }).click()])
      await page.getByText(`Clicks on store badges: ${i + 1}`, { exact: true }).waitFor()
    }
    await press('Link sent')
    await press('Resend the text link')
    await page.getByText('A text message with the link goes to the phone.').waitFor()
    await look('link to the app sent')
    await press('Enrolled')
    await page.getByRole('heading', { name: 'Congratulations, Taylor!' }).waitFor()
    await look('enrollment complete')
  },
  { portal: '/enrollment/download-app', size: { width: 1280, height: 800 } },
)

journey(
  'a phone downloads the app by a button',
  async ({ page, look }) => {
    await page.getByRole('button', { name: 'applicant' }).click()
    // Not awaited until after the click, which is what opens the popup.
    const store = page.waitForEvent('popup')
    await page.getByRole('button', { name: 'Download the app' }).click()
    await (await store).waitForURL(outside(APP_DOWNLOAD_URL))
    await look('download the app on a phone')
  },
  { portal: '/enrollment/download-app?isMobile=true&showContinue=true' },
)

journey(
  'the payment page opens the terms, which can also be read in Spanish',
  async ({ page, look }) => {
    const addresses: string[] = []
    for (const name of ['Terms of Use', 'Detailed Payment Terms']) {
      const opened = page.waitForEvent('popup')
      await page.getByRole('link', { name }).click()
      addresses.push((await opened).url())
    }
    // The order is that of the names in the loop: Terms of Use first, then Detailed Payment Terms.
    const [short, detailed] = addresses as [string, string]
    await page.goto(short)
    await page.getByRole('heading', { name: wordsOf(messages.subscriptionTerms) }).waitFor()
    await look('terms of use')
    await page.goto(detailed)
    await page.getByRole('heading', { name: wordsOf(messages.paymentTermsHeader) }).waitFor()
    await look('detailed payment terms')
    await page.goto(`${detailed}?language=es`)
    const paragraph = page.getByText(`escriba a ${SUPPORT_EMAIL}. El cambio se aplica`)
    await paragraph.getByRole('link', { name: SUPPORT_EMAIL }).waitFor()
  },
  { portal: '/#page=portalPages' },
)
