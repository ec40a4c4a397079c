import { type Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

// In a browser the path of the page is the link that has opened the app.
const openLink = (page: Page, path: string) => page.goto(new URL(path, page.url()).href)

journey('a link waits for the login, and the way back leads to Today', async ({ seeToday, page, logIn }) => {
  await openLink(page, '/care-plan')
  await logIn('reversal')
  await page.getByText('Not available yet').filter({ visible: true }).waitFor()
  await page.goBack()
  await page.getByText('Fewer carbs at breakfast').waitFor()
  await seeToday()
})

journey('who wants no notifications hears where to turn them on later', async ({ page, logIn, look }) => {
  await openLink(page, '/push_notification_permissions')
  await logIn('reversal')
  const cancel = page.getByRole('button', { name: wordsOf('Cancel') })
  await cancel.waitFor()
  await look('Notification permission')
  await cancel.click()
  await page.getByRole('button', { name: 'Open Settings' }).click()
  await page.getByText(wordsOf('Not available yet')).filter({ visible: true }).waitFor()
})
