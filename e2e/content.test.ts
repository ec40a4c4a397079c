import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, type Text, wordsOf } from './journey'

const VEGETABLES = /^(Vegetables first|Primero las verduras)$/
const PLATE = /^(How to plan your plate|Cómo planear su plato)$/

const buttonOf = (page: Page, name: Text) => page.getByRole('button', { name: wordsOf(name) })
const titled = (page: Page, name: RegExp) => page.getByRole('heading', { name, level: 1 })
const openPath = (page: Page, path: string) => page.goto(new URL(path, page.url()).href)

const openBookmarks = async (page: Page) => {
  await page.getByRole('tab', { name: wordsOf('Discover') }).click()
  await page.getByRole('tab', { name: wordsOf(messages.bookmarksNavBarItem) }).click()
}

/** Adds the article on show to the bookmarks, and waits until its toast has come and gone. */
const bookmark = async (page: Page) => {
  const toast = page.getByText(wordsOf(messages.viewBookmarksInDiscover))
  await buttonOf(page, messages.bookmark).click()
  await toast.waitFor()
  await buttonOf(page, messages.bookmarked).waitFor()
  await toast.waitFor({ state: 'detached' })
}

journey(
  'a habit leads to its article, that one to another, and both stand under the bookmarks',
  async ({ page, logIn, look }) => {
    await logIn('reversal')
    await page.getByRole('button', { name: /^(Have vegetables with|Coma verduras en)/ }).click()
    await page.getByRole('button', { name: /^(Read how|Leer cómo)/ }).click()
    await titled(page, VEGETABLES).waitFor()
    await look('Article')
    await bookmark(page)

    const link = page.getByRole('link', { name: /^(Plan the rest|Planee el resto)/ })
    await link.scrollIntoViewIfNeeded()
    await link.focus()
    await page.keyboard.press('Enter')
    await titled(page, PLATE).waitFor()
    assert.match((await page.locator(':focus').textContent()) ?? '', PLATE)
    assert.equal(await titled(page, VEGETABLES).count(), 0)
    // The page begins at its top.
    const { y } = (await titled(page, PLATE).boundingBox())!
    assert.ok(y > 0 && y < 200, `The title stands at ${y}`)
    await bookmark(page)

    await buttonOf(page, messages.close).last().click()
    await openBookmarks(page)
    for (const title of [VEGETABLES, PLATE])
      await page.getByText(title).filter({ visible: true }).first().waitFor()
  },
)

journey('a bookmark that the server refuses turns back', async ({ page, logIn, spoil }) => {
  await spoil({ path: '/graphql', operation: 'CreateBookmark', status: 503, delayMs: 1000 })
  await openPath(page, '/discover/content/read-a-food-label')
  await logIn('reversal')
  await buttonOf(page, messages.bookmark).click()
  await buttonOf(page, messages.bookmarked).waitFor()
  await buttonOf(page, messages.bookmark).waitFor()
  assert.equal(await page.getByText(wordsOf(messages.viewBookmarksInDiscover)).count(), 0)
})

journey('an article over a bad line comes at the second try', async ({ page, logIn, look, spoil }) => {
  await spoil({ path: '/api/v1/content', status: 503, times: 1 })
  await openPath(page, '/discover/content/learn-about-zeltolife')
  await logIn('reversal')
  await page.getByText(wordsOf(messages.contentFetchErrorMessage)).waitFor()
  await look('Article that could not be loaded')
  await buttonOf(page, 'Try Again').click()
  await titled(page, /^(Seven skills|Siete habilidades)/).waitFor()
  await look('Long article')
})

journey('a table in an article shows the carbs beside the names of the foods', async ({ page, logIn }) => {
  await openPath(page, '/discover/content/read-a-food-label')
  await logIn('reversal')
  const carbs = page.getByRole('cell', { name: '24 g' })
  await carbs.waitFor()
  const { x, width } = (await carbs.boundingBox())!
  assert.ok(x + width <= page.viewportSize()!.width, `The carbs end at ${x + width}`)
})

journey('foods and recipes tell what a serving has', async ({ page, logIn, look }) => {
  await openPath(page, '/discover/content/salmon-salad')
  await logIn('reversal')
  await titled(page, /^(Salmon salad|Ensalada de salmón)/).waitFor()
  await look('Recipe')
  await buttonOf(page, messages.close).last().click()
  await openBookmarks(page)
  await page.getByRole('button', { name: /^(Avocado|Aguacate)/ }).click()
  await titled(page, /^(Avocado|Aguacate)$/).waitFor()
  await look('Food')
})
