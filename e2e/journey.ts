import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import type { Page } from 'playwright-core'
import { startBackend } from '../backend/backend'
import type { Call, Fault } from '../backend/calls'
import { SAMPLE_PASSWORD } from '../backend/people'
import { openSite } from './browser'

let site: Awaited<ReturnType<typeof openSite>>
before(async () => {
  site = await openSite('app')
})
after(() => site?.close())

type Backend = Awaited<ReturnType<typeof startBackend>>

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`)

/** Finds a message in either language, so that a journey can be made in both. */
export const wordsOf = (message: MessageDescriptor, values?: Record<string, string>) =>
  new RegExp(
    `^(${['en', 'es'].map(language => escaped(intlFor(language).formatMessage(message, values))).join('|')})$`,
  )

/** The app in the hands of a person, and the back end behind it. */
const handsOn = (page: Page, { websiteUrl }: Backend) => {
  const ask = async (path: string, fault?: Fault) => {
    const answer = await fetch(`${websiteUrl}/_dev/${path}`, {
      method: fault ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json' },
      body: fault && JSON.stringify(fault),
    })
    assert.ok(answer.ok, `/_dev/${path} answers with ${answer.status}`)
    return answer
  }
  return {
    page,
    /** A button of the app's own kind, which is called "… button". */
    button: (label: string) =>
      page.getByRole('button', { name: wordsOf(messages.accessibilityButtonLabel, { label }) }),
    tabs: () => page.getByRole('tab').allTextContents(),
    /** Fills in the login form and sends it. */
    logIn: async (account: string, password = SAMPLE_PASSWORD) => {
      await page.getByRole('textbox', { name: 'Email' }).fill(`${account}@example.com`)
      await page.getByRole('textbox', { name: 'Password' }).fill(password)
      await page.keyboard.press('Enter')
    },
    /** Has the back end answer the next calls to a path in its own way. */
    spoil: (fault: Fault) => ask('faults', fault),
    mend: () => fetch(`${websiteUrl}/_dev/faults`, { method: 'DELETE' }),
    callsTo: async (method: string, path: string) => {
      const calls = (await (await ask('requests')).json()) as Call[]
      return calls.filter(call => call.method === method && call.path === path)
    },
  }
}

/**
 * A test in the exported app. Each has a new page and a back end of its own, whose ports are free ones, so that journeys
 * run beside `npm start`. It fails on any error in the page, but for what the browser says of a refused call: `expected`
 * names others.
 */
export const journey = (
  name: string,
  go: (hands: ReturnType<typeof handsOn>) => Promise<void>,
  { expected = /^Failed to load resource/ } = {},
) =>
  test(name, async () => {
    const backend = await startBackend({ websitePort: 0, enrollmentPort: 0 })
    try {
      const { page, close } = await site.openPage(
        {
          URL_ENVIRONMENT: 'LOCALHOST',
          WEBSITE_URL: backend.websiteUrl,
          ENROLLMENT_URL: backend.enrollmentUrl,
        },
        expected,
      )
      await go(handsOn(page, backend))
      await close()
    } finally {
      await backend.close()
    }
  })
