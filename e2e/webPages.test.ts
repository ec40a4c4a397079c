import assert from 'node:assert/strict'
import { journey, wordsOf } from './journey'

journey('a half-written post outlives a renewal of the token', async hands => {
  const { page, logIn, seeToday, look, callsTo } = hands
  await page.clock.install()
  await logIn('reversal')
  await seeToday()
  const community = page.getByRole('tab', { name: wordsOf('Community') })
  await community.click()
  const frame = page.frameLocator('iframe')
  const field = frame.getByRole('textbox')
  await field.fill('Does anybody swim')
  await look('community')

  // The token lasts an hour, and the app looks after it every 45 minutes.
  await page.clock.fastForward('01:31:00')
  while (!(await callsTo('POST', '/api/v1/refresh_token')).length) await page.waitForTimeout(100)
  assert.equal(await field.inputValue(), 'Does anybody swim')
  await field.press('End')
  await field.pressSequentially(' in winter?')
  // Only the new token is valid now.
  await frame.getByRole('button').click()
  await frame.getByText('Does anybody swim in winter?').first().waitFor()

  await field.fill('And another thing')
  await frame.locator('a[href="/care-plan"]').click()
  await frame.locator('a[href="/care-plan"]').waitFor({ state: 'hidden' })
  await community.click()
  const [tab] = await Promise.all([
    page.context().waitForEvent('page'),
    frame.locator('a[href$="/elsewhere"]').click(),
  ])
  assert.match(tab.url(), /elsewhere$/)
  assert.equal(await field.inputValue(), 'And another thing')
})
