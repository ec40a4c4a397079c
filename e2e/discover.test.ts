import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { type Page, type Request } from 'playwright-core'
import { journey, wordsOf } from './journey'

const MEALS = /^(Meals for every day|Comidas para todos los días)$/
const openTab = (page: Page, name: string) => page.getByRole('tab', { name: wordsOf(name) }).click()

journey(
  'a patient looks through the collections, and comes back to where they were',
  async ({ page, logIn, look, spoil, textOf }) => {
    await logIn('diabetes')
    await openTab(page, 'Discover')
    const seeAll = page.getByRole('button', { name: wordsOf('See all') })
    await seeAll.first().waitFor()
    await look('Discover')

    await seeAll.first().click()
    await page.getByRole('tab', { name: MEALS, selected: true }).waitFor()
    const last = page.getByRole('heading', { name: /^(Cauliflower soup|Sopa de coliflor)/ })
    await page.mouse.move(160, 400)
    await page.mouse.wheel(0, 100_000)
    await last.waitFor()
    await look('A collection')
    const topOf = async () => (await last.boundingBox())!.y
    const top = await topOf()
    await spoil({ path: '/graphql', operation: 'GetAllBookmarks', status: 503, times: 1 })
    await openTab(page, 'Bookmarks')
    await page.getByText(wordsOf(messages.contentFetchErrorMessage)).waitFor()
    await look('Bookmarks that could not be loaded')
    await page.getByRole('button', { name: wordsOf('Try Again') }).click()
    await page.getByText(wordsOf(messages.noBookmarks)).waitFor()
    await look('No bookmarks')
    await page.getByRole('tab', { name: MEALS }).click()
    await last.waitFor()
    assert.ok(Math.abs((await topOf()) - top) < 2)
    await last.click()
    await page.getByRole('heading', { name: textOf('Ingredients') }).waitFor()
  },
)

journey(
  'Discover loads at the next visit what a bad line has kept back',
  async ({ page, logIn, spoil, mend }) => {
    await spoil({ path: '/api/v1/collections', drop: true })
    await logIn('diabetes')
    await openTab(page, 'Discover')
    await page.getByText(wordsOf(messages.discoverNotLoaded)).waitFor()
    await openTab(page, 'Today')
    await mend()
    await openTab(page, 'Discover')
    await page.getByRole('tab', { name: MEALS }).waitFor()
  },
)

journey(
  'a patient searches in both languages, with slow answers and over a bad line',
  async ({ page, logIn, look }) => {
    await logIn('spanish')
    await page.getByRole('button', { name: wordsOf('Close') }).click()
    await openTab(page, 'Discover')
    const field = page.getByPlaceholder(wordsOf(messages.searchAllCategories))
    await field.click()
    await page.getByRole('button', { name: wordsOf('Breakfast') }).click()
    const found = page.getByRole('status').filter({ hasText: /^\d+ result(ado)?s?$/ })
    await found.waitFor()
    await look('What a search has found')
    await page.getByRole('heading', { name: 'Three breakfasts without bread' }).waitFor()

    const search = async (text: string) => {
      const sent = page.waitForRequest(request => !!request.postData()?.includes(`"${text}"`))
      await field.fill(text)
      await sent
    }
    let answerOlder = () => {}
    await page.route('**/1/indexes/**', async route => {
      if (route.request().postData()!.includes('"soup"'))
        await new Promise<void>(resolve => {
          answerOlder = resolve
        })
      await route.continue().catch(() => {})
    })
    const isOlder = (request: Request) => !!request.postData()?.includes('"soup"')
    // The search gives up by itself what takes too long.
    const older = Promise.any([
      page.waitForEvent('requestfinished', isOlder),
      page.waitForEvent('requestfailed', isOlder),
    ])
    await search('soup')
    await search('muffin')
    const muffins = page.getByRole('heading', { name: 'Egg muffins with spinach' })
    await muffins.waitFor()
    answerOlder()
    await older
    await page.waitForTimeout(200)
    assert.ok(await muffins.isVisible())

    await page.unrouteAll()
    await page.route('**/1/indexes/**', route => route.abort())
    await search('keto')
    await page
      .getByRole('alert')
      .filter({ hasText: wordsOf(messages.apiError) })
      .waitFor()
    await page.getByText(wordsOf(messages.tryPopularSearches)).waitFor()
    assert.equal(await page.getByText(wordsOf(messages.noSearchResults)).count(), 0)
    await page.unrouteAll()
    await field.fill('')
    await search('keto')
    await found.waitFor()
  },
)
