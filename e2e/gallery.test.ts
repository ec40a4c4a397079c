import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import { openSite } from './browser'

let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery')
})
after(() => gallery?.close())

const LANGUAGES = ['en', 'es']
const SIZES = ['normal', 'largest']

test('every page of the gallery shows its samples, and nothing sticks out of the page', async () => {
  const { page, close } = await gallery.openPage()
  const titles = await page.getByRole('menu').getByRole('link').allTextContents()
  assert.ok(titles.length > 5)
  const wide: string[] = []
  for (const title of titles) {
    await page.getByRole('menu').getByRole('link', { name: title, exact: true }).click()
    await page.getByRole('heading', { name: title, exact: true }).waitFor()
    for (const language of LANGUAGES)
      for (const size of SIZES) {
        await page.getByRole('link', { name: language, exact: true }).click()
        await page.getByRole('link', { name: size, exact: true }).click()
        const samples = page.locator('#samples > *')
        assert.ok((await samples.count()) > 0, `${title} has no samples`)
        const found = await page.evaluate(() =>
          [...document.querySelectorAll('#samples *')]
            .filter(element => element.getBoundingClientRect().right > innerWidth + 1)
            .map(element => element.textContent),
        )
        if (found.length) wide.push(`${title}, ${language}, ${size}: ${found[0]}`)
      }
  }
  assert.deepEqual(wide, [])
  await close()
})
