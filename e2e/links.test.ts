/*
 * Opens the app by paths and checks where a person lands after logging in. A link has to outlast
 * the login form and a reload, yet be followed only once. Both journeys open the path first and
 * log in afterwards, so that the link meets the login form.
 */
import assert from 'node:assert/strict'
import { type Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

// In a browser the path of the page is the link that has opened the app.
const openLink = (page: Page, path: string) => page.goto(new URL(path, page.url()).href)
const seeNoLink = (page: Page) => page.waitForURL(({ pathname, search }) => pathname + search === '/')

journey(
  'a link waits for the login, also through a reload, and the way back leads to Today',
  async ({ seeToday, page, button, logIn }) => {
    const carePlan = page.getByRole('heading', { name: 'Care Team' })
    await openLink(page, '/care-plan?utm=1')
    await button('Forgot Password').click()
    // The address is bare again while the link still waits, so the reload below cannot get it from
    // there.
    await seeNoLink(page)
    await page.reload()
    await logIn('reversal')
    await carePlan.waitFor()
    await page.goBack()
    await page.getByText('Fewer carbs at breakfast').waitFor()
    await seeToday()
    await seeNoLink(page)

    // The next person in this tab.
    await page.reload()
    await logIn('reversal')
    await page.getByText('Fewer carbs at breakfast').waitFor()
    // A count does not wait, so the text of Today has to be there first.
    assert.equal(await carePlan.count(), 0)
  },
)

journey('who wants no notifications hears where to turn them on later', async ({ page, logIn, look }) => {
  await openLink(page, '/push_notification_permissions')
  await logIn('reversal')
  const cancel = page.getByRole('button', { name: wordsOf('Cancel') })
  await cancel.waitFor()
  await look('Notification permission')
  await cancel.click()
  await page.getByRole('button', { name: 'Open Settings' }).click()
  await page.getByRole('switch', { name: wordsOf('Receive Push Notifications') }).waitFor()
})
