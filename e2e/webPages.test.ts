/*
 * Journeys through the web pages that the app shows within itself: the community, the resource
 * centre, and pages reached by a link. They work on two levels, `page` for the app around and
 * `webPage` for the content inside. One checks that typed text survives a renewal of the token and
 * a visit elsewhere. Another follows many ways out of the programme and then searches the record
 * of the outside server for tokens. The last has a page load again after a failure.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Call } from '../backend/server/calls'
import { journey, wordsOf } from './journey'

journey('a half-written post outlives a renewal of the token', async hands => {
  const { page, logIn, seeToday, look, callsTo, webPage } = hands
  // The clock has to be replaced before the log-in, so that the timers which the app sets from
  // then on follow it.
  await page.clock.install()
  await logIn('reversal')
  await seeToday()
  const community = page.getByRole('tab', { name: wordsOf('Community') })
  await community.click()
  const field = webPage.getByRole('textbox')
  await field.fill('Does anybody swim')
  await look('community')

  // The token lasts an hour, and the app looks after it every 45 minutes.
  await page.clock.fastForward('01:31:00')
  // The 91 minutes go beyond the hour of the first token. `fastForward` fires a due timer at most
  // once, so the check asks for some renewal, not for two.
  assert.ok((await callsTo('POST', '/api/v1/refresh_token')).length)
  assert.equal(await field.inputValue(), 'Does anybody swim')
  // Typing goes on at the end of the text. `fill` would replace it and hide whether the page had
  // been loaded anew.
  await field.press('End')
  await field.pressSequentially(' in winter?')
  // Only the new token is valid now.
  await webPage.getByRole('button').click()
  await webPage.getByText('Does anybody swim in winter?').first().waitFor()

  await field.fill('And another thing')
  await webPage.locator('a[href="/care-plan"]').click()
  // The press must have led out of the community before the tab is opened again, or the kept text
  // would prove nothing.
  await webPage.locator('a[href="/care-plan"]').waitFor({ state: 'hidden' })
  await community.click()
  // The wait for the new tab starts before the click, which could otherwise open it unnoticed.
  const [tab] = await Promise.all([
    page.context().waitForEvent('page'),
    webPage.locator('a[href$="/elsewhere"]').click(),
  ])
  assert.match(tab.url(), /elsewhere$/)
  assert.equal(await field.inputValue(), 'And another thing')
})

journey('no token of a session ever leaves the programme', async hands => {
  const { page, logIn, look, read, outside, webPage } = hands
  const followLink = async (path: string) => {
    // In a browser the path of the page is the link that has opened the app.
    await page.goto(new URL(path, page.url()).href)
    // Loading the app at a path ends the session in it, so each link brings a new log-in, and with
    // it a new token to look for.
    await logIn('reversal')
  }
  const heading = (name: string) => webPage.getByRole('heading', { name: wordsOf(name) })
  const opensTab = async (open: () => Promise<unknown>) => {
    const [tab] = await Promise.all([page.context().waitForEvent('page'), open()])
    // The tab is closed only after it has loaded, so that its request has reached the server and
    // stands in the record.
    await tab.waitForLoadState()
    await tab.close()
  }

  await followLink('/resources')
  await heading('Resource Center').waitFor()
  await look('resource centre')
  await page.getByRole('button', { name: wordsOf('Menu of the Resource Center') }).click()
  await webPage.locator('nav a').nth(1).click()
  await heading('Resource Center').waitFor({ state: 'hidden' })
  // A page of the website that leads on to another site.
  await opensTab(() => webPage.locator('a[href="/resources/partner"]').click())
  // Not every browser shows the file in its tab.
  const [file] = await Promise.all([
    page.context().waitForEvent('response', answer => answer.url().endsWith('.pdf')),
    page.context().waitForEvent('page'),
    webPage.locator('main a[href$=".pdf"]').click(),
  ])
  assert.ok(file.ok())
  await page.getByRole('button', { name: wordsOf('Back') }).click()
  await heading('Resource Center').waitFor()

  await followLink('/food-guide')
  await heading('Food Guide').waitFor()
  await look('page of the website')
  await webPage.locator('a[href="/terms"]').click()
  await heading('Food Guide').waitFor({ state: 'hidden' })

  // This video stands on a server outside.
  await followLink('/discover/content/measure-your-glucose')
  await page.getByRole('button', { name: wordsOf(messages.playVideo) }).click()
  await page.locator('video').waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: wordsOf('Close') }).click()

  await page.getByRole('tab', { name: wordsOf('Community') }).click()
  const toElsewhere = webPage.locator('a[href$="/elsewhere"]')
  // The address becomes the value of a parameter below, so its own special characters have to be
  // escaped.
  const elsewhere = encodeURIComponent((await toElsewhere.getAttribute('href'))!)
  await opensTab(() => toElsewhere.click())

  // Here nobody presses a link: following the path and logging in is enough to open the tab.
  await opensTab(() => followLink(`/zelto_webview?url=${elsewhere}&label=Zelto`))
  await opensTab(() => followLink(`/webview?url=${elsewhere}&injectedJavaScript=x`))
  // The address handed over is not opened. The help page is shown in its place.
  await followLink(`/zendesk?forwardedUrl=${elsewhere}`)
  await heading('How can we help?').waitFor()

  const tokens = new Set(
    (await read<Call[]>('requests')).map(({ headers }) => headers.authorization as string),
  )
  // Calls without the header add `undefined` to the set, which `includes` would search for as a
  // word.
  tokens.delete(undefined!)
  assert.ok(tokens.size >= 5, 'each login has a token')
  const calls = await outside.read<Call[]>('requests')
  // The search below would also succeed on an empty record, so the visits outside are proved
  // first.
  assert.ok(calls.filter(({ path }) => path === '/elsewhere').length >= 4)
  // The whole record is searched as text, so a token would be found in a path or body as well as
  // in a header.
  for (const token of tokens) assert.ok(!JSON.stringify(calls).includes(token))
})

journey('a community that could not be loaded is there once the person comes back', async hands => {
  const { page, logIn, seeToday, look, spoil, webPage } = hands
  await spoil({ path: '/community/', status: 503, times: 1 })
  await logIn('reversal')
  await seeToday()
  const community = page.getByRole('tab', { name: wordsOf('Community') })
  await community.click()
  await page.getByText("We couldn't load this page :(").waitFor()
  await look('web page that could not be loaded')
  // There is no button to press here: leaving the tab and coming back is what loads the page
  // again.
  await page.getByRole('tab', { name: wordsOf('Today') }).click()
  await community.click()
  await webPage.getByRole('textbox').waitFor()
})
