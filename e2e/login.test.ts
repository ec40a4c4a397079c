import assert from 'node:assert/strict'
import { afterEach, beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import type { Call, Fault } from '../backend/calls'
import { openApp } from './app'

let app: Awaited<ReturnType<typeof openApp>>
let page: Page
beforeEach(async () => {
  // What the browser says of a refused call; the journeys below make some.
  app = await openApp(/^Failed to load resource/)
  page = app.page
})
afterEach(() => app?.close())

const button = (name: string) => page.getByRole('button', { name: `${name} button`, exact: true })
const tabs = () => page.getByRole('tab').allTextContents()

const enter = async (email: string, password = 'Sample-1234') => {
  await page.getByRole('textbox', { name: 'Email' }).fill(`${email}@example.com`)
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await page.keyboard.press('Enter')
}

/** Has the back end answer the next calls to a path in its own way. */
const spoil = async (fault: Fault) => {
  const answer = await fetch(`${app.backend.websiteUrl}/_dev/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(fault),
  })
  assert.equal(answer.status, 204)
}

const callsTo = async (path: string) => {
  const answer = await fetch(`${app.backend.websiteUrl}/_dev/requests`)
  return ((await answer.json()) as Call[]).filter(call => call.method === 'POST' && call.path === path)
}

test('a patient logs in, stands before the tabs, and logs out', async () => {
  await enter('diabetes', 'wrong')
  await page.getByText('The email or the password is not right.').waitFor()
  await enter('diabetes')
  await button('Log out').waitFor()
  assert.deepEqual(await tabs(), ['Today', 'History', 'Coaching', 'Discover'])

  await button('Log out').click()
  await page.getByText('The Zelto app is for current patients only.').waitFor()
  assert.equal(await page.getByRole('textbox', { name: 'Password' }).inputValue(), '')
  const [call] = await callsTo('/api/v1/logout')
  assert.match(String(call?.headers.authorization), /^[\da-f]+$/)
})

test('who reads Spanish has Spanish tabs', async () => {
  await enter('spanish')
  await page.getByRole('tab', { name: 'Hoy' }).waitFor()
  assert.deepEqual(await tabs(), ['Hoy', 'Historia', 'Consejos', 'Descubrir', 'Comunidad'])
})

test('an applicant can go back to Login', async () => {
  await enter('applicant')
  await button('Log out').click()
  await button('Log in').waitFor()
})

test('a login that hangs is tried three times, the last time with a notice', async () => {
  const notice = page.getByText(/^Loading \(\d+\)$/)
  await spoil({ method: 'POST', path: '/api/v1/login', delayMs: 60_000, times: 2 })
  await spoil({ method: 'POST', path: '/api/v1/login', delayMs: 1_500, times: 1 })
  await button('Log in').waitFor()
  await page.clock.install()
  await enter('reversal')
  for (const made of [1, 2]) {
    await page.clock.fastForward(9_000)
    assert.equal((await callsTo('/api/v1/login')).length, made)
    assert.equal(await notice.isVisible(), false)
    await page.clock.fastForward(1_000)
    while ((await callsTo('/api/v1/login')).length === made) await page.clock.fastForward(1)
  }
  await notice.waitFor()
  const calls = await callsTo('/api/v1/login')
  assert.deepEqual(calls[1]!.body, calls[0]!.body)
  assert.deepEqual(calls[2]!.body, calls[0]!.body)

  await button('Log out').waitFor()
  assert.equal(await notice.isVisible(), false)
  assert.equal((await callsTo('/api/v1/login')).length, 3)
})

test('a profile that fails is asked for twice, and again when the person wants to', async () => {
  await spoil({ path: '/graphql', status: 500 })
  await enter('reversal')
  await page.getByText('There was an issue connecting.', { exact: false }).waitFor()
  assert.equal((await callsTo('/graphql')).length, 2)

  await fetch(`${app.backend.websiteUrl}/_dev/faults`, { method: 'DELETE' })
  await button('Try Again').click()
  await button('Log out').waitFor()
  assert.equal((await tabs()).length, 5)
})

test('the back button of the browser leads back to a form as it was', async () => {
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@')
  await button('Forgot Password').click()
  await page.getByText('Not available yet').waitFor()
  // What lies below is out of reach.
  assert.equal(await page.getByRole('textbox', { name: 'Email' }).count(), 0)
  await page.goBack()
  assert.equal(await page.getByRole('textbox', { name: 'Email' }).inputValue(), 'ana@')
})
