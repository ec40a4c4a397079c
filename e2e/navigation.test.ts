import assert from 'node:assert/strict'
import type { Page, Route } from 'playwright-core'
import { journey } from './journey'

/** Opens the app anew, in a browser that answers in its own way when it asks for the code of a session. */
const answerForCode = async (page: Page, answer: (route: Route) => unknown) => {
  await page.route(/sessionScreens/, route => void answer(route))
  // The load may last as long as the answer.
  await page.reload({ waitUntil: 'commit' })
}

journey(
  'code that was answered with a web page can be asked for again',
  async ({ seeToday, page, logIn }) => {
    let isThere = false
    await answerForCode(page, route =>
      isThere ? route.continue() : route.fulfill({ contentType: 'text/html', body: '<!DOCTYPE html>' }),
    )
    await logIn('reversal')
    const tryAgain = page.getByRole('button', { name: 'Try again' })
    await tryAgain.waitFor()
    isThere = true
    // The app fetches the code of other screens meanwhile. When it gets that, the button goes by itself.
    await Promise.race([tryAgain.click(), seeToday()])
    await seeToday()
  },
  { expected: /Unexpected token '<'|unknown module/ },
)

journey(
  'nobody waits for more than 20 seconds for code that never comes; then the whole page can be loaded anew',
  async ({ page, button, logIn }) => {
    await page.clock.install()
    await answerForCode(page, () => {})
    await logIn('reversal')
    await page.getByRole('progressbar').waitFor()
    await page.clock.fastForward(20_000)
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByRole('progressbar').waitFor()
    await page.clock.fastForward(20_000)
    await button('Log in').waitFor()
  },
)

journey('the keyboard goes from tab to tab, and opens one', async ({ seeToday, page, logIn }) => {
  await logIn('reversal')
  await seeToday()
  const focused = () => page.locator(':focus').textContent()
  // The history has tabs of its own.
  const bar = page.getByRole('tablist').filter({ hasText: 'Today' })
  const selected = () => bar.getByRole('tab', { selected: true }).textContent()
  await page.getByRole('tab', { name: 'Today' }).focus()
  for (const [key, tab] of [
    ['ArrowLeft', 'Community'],
    ['ArrowRight', 'Today'],
    ['End', 'Community'],
    ['Home', 'Today'],
    ['ArrowRight', 'History'],
  ] as const) {
    await page.keyboard.press(key)
    assert.deepEqual([await focused(), await selected()], [tab, 'Today'])
  }
  await page.keyboard.press('Space')
  assert.equal(await selected(), 'History')
  // The bar is one stop: the next one lies outside it.
  await page.keyboard.press('Tab')
  assert.equal(await bar.locator(':focus').count(), 0)

  // A tab that was never chosen has its icon offline, too.
  await page.context().setOffline(true)
  await page.getByRole('tab', { name: 'Community' }).click()
  const icon = bar.getByRole('tab', { selected: true }).locator('img').filter({ visible: true })
  assert.ok(await icon.evaluate((image: HTMLImageElement) => image.naturalWidth))
})

journey('a screen reader says the name of each screen that opens', async ({ seeToday, page, logIn }) => {
  const session = await page.context().newCDPSession(page)
  // The words stand where only the browser finds them.
  const said = async () => {
    const { nodes } = await session.send('Accessibility.getFullAXTree')
    const statuses = nodes.filter(({ role }) => role?.value === 'status').flatMap(({ childIds }) => childIds)
    return nodes.filter(({ nodeId }) => statuses.includes(nodeId)).map(({ name }) => name?.value)
  }
  const hear = async (name: string) => {
    await page.waitForFunction(title => document.title === title, `${name} - Zelto`)
    assert.ok((await said()).includes(name), `${name} isn't said`)
  }
  await hear('Login')
  await logIn('reversal')
  await seeToday()
  await page.getByRole('button', { name: 'Blood Glucose' }).first().click()
  await hear('Blood Glucose')
  await page.goBack()
  await page.getByRole('tab', { name: 'History' }).click()
  await hear('History')
})
