// Measures the chat on a slow processor. SLOWDOWN tells how many times as slowly the processor works: 4 is about an old phone.
import { wait } from '@zelto/utils/wait'
import type { ChatPageResponse } from '@zelto/wire/chat'
import type { Page } from 'playwright-core'
import { logIn, measureRounds, openMeasuredPage, slowDown } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

const MESSAGES = 1000
const MINUTE_MS = 60_000

/** Long enough for the page to be open before its messages come, and for a text to be there before its answer. */
const ANSWER_MS = 6000
/** How long a person looks at a page before they do something. */
const PAUSE_MS = 1500

/** How long a finger stays on a button. */
const TAP_MS = 80

const CHAT = /\/api\/v1\/chat$/

const delayChat = (page: Page) =>
  page.route(CHAT, async route => {
    await wait(ANSWER_MS)
    await route.fallback()
  })

/** From now on the newest page has very many messages: copies of those that there are. */
const lengthenChat = (page: Page) =>
  page.route(CHAT, async route => {
    if (route.request().method() !== 'GET') return route.fallback()
    const response = await route.fetch()
    const answer = (await response.json()) as ChatPageResponse
    const oldest = Date.parse(answer.messages.at(-1)!.sent_on)
    const copies = Array.from({ length: MESSAGES - answer.messages.length }, (_, index) => ({
      ...answer.messages[index % answer.messages.length]!,
      id: -index - 1,
      sent_on: new Date(oldest - (index + 1) * MINUTE_MS).toISOString(),
    }))
    await route.fulfill({ response, json: { ...answer, messages: [...answer.messages, ...copies] } })
  })

/** Whether a bubble that fits is in the window. */
const SEE_BUBBLE = `
  const seeBubble = fits => [...document.querySelectorAll('[data-testid=chat-bubble]')].some(bubble => {
    const { top, bottom } = bubble.getBoundingClientRect()
    return fits(bubble.textContent) && top >= 0 && bottom <= innerHeight
  })`

const INPUT = '[data-testid=message-input]'
const TEXT = 'Howareyou'

const measure = async () => {
  const { page, takenTime, close } = await openMeasuredPage('app', '')
  await delayChat(page)
  await logIn(page)
  await page.getByRole('tab', { name: 'Coaching' }).click()
  await slowDown(page, SLOWDOWN)
  await page.evaluate(`
    ${SEE_BUBBLE}
    const arrival = () => performance.getEntriesByType('resource')
      .find(({ name }) => name.endsWith('/api/v1/chat')).responseEnd
    takeTime(() => seeBubble(() => true), arrival)`)
  const opening = await takenTime()

  await lengthenChat(page)
  await page.getByRole('tab', { name: 'Today' }).click()
  await page.getByRole('tab', { name: 'Coaching' }).click()
  await page.waitForTimeout(ANSWER_MS + PAUSE_MS)
  await page.locator(INPUT).click()
  const typing: number[] = []
  for (const letter of TEXT) {
    await page.evaluate(`
      const input = document.querySelector('${INPUT}')
      const before = input.value
      takeTimeFrom('keydown', () => input.value !== before)`)
    await page.keyboard.press(letter)
    typing.push(await takenTime())
  }

  await page.waitForTimeout(PAUSE_MS)
  await page.evaluate(`
    ${SEE_BUBBLE}
    takeTimeFrom('pointerup', () => seeBubble(text => text === '${TEXT}'))`)
  await page.getByTestId('send-button').click({ delay: TAP_MS })
  const sending = await takenTime()
  await close()
  return { opening: [opening], typing, sending: [sending] }
}

const LIMITS = [
  { kind: 'opening', name: 'From the arrival of the messages to the chat', limitMs: 200 },
  { kind: 'typing', name: `From a key to its letter, below ${MESSAGES} messages`, limitMs: 50 },
  { kind: 'sending', name: 'From the press on "Send" to the message in the chat', limitMs: 100 },
] as const

void measureRounds(measure, LIMITS)
