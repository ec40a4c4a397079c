// Measures the chat with many messages on a slow processor. SLOWDOWN tells how many times as slowly the processor works: 4
// is about an old phone.
import type { ChatPageAnswer } from '@zelto/wire/chat'
import type { Page } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/people'
import { measureRounds, openMeasuredPage } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

const MESSAGES = 1000
const MINUTE_MS = 60_000

/** How long a person looks at a page before they do something. */
const PAUSE_MS = 1500

/** Has the chat's first page come late, with very many messages: copies of those that there are. */
const lengthenChat = (page: Page, isDelayed: () => boolean) =>
  page.route(/\/api\/v1\/chat$/, async route => {
    if (route.request().method() !== 'GET') return route.fallback()
    const response = await route.fetch()
    const answer = (await response.json()) as ChatPageAnswer
    const oldest = answer.messages.at(-1)!
    const copies = Array.from({ length: MESSAGES - answer.messages.length }, (_, index) => ({
      ...answer.messages[index % answer.messages.length]!,
      id: -index - 1,
      sent_on: new Date(Date.parse(oldest.sent_on) - (index + 1) * MINUTE_MS).toISOString(),
    }))
    if (isDelayed()) await new Promise(resolve => setTimeout(resolve, 2 * PAUSE_MS))
    await route.fulfill({ response, json: { ...answer, messages: [...answer.messages, ...copies] } })
  })

const IS_SHOWN = `
  const isShown = element => {
    const { top, bottom, height } = element.getBoundingClientRect()
    return height > 0 && top >= 0 && bottom <= innerHeight && element.checkVisibility({ opacityProperty: true })
  }
  const bubbles = () => [...document.querySelectorAll('[data-testid=chat-bubble]')]`

const INPUT = '[data-testid=message-input]'

const measure = async () => {
  const { page, takenTime, close } = await openMeasuredPage('app', '')
  let isDelayed = true
  await lengthenChat(page, () => isDelayed)
  await page.getByRole('textbox', { name: 'Email' }).fill('reversal@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(SAMPLE_PASSWORD)
  await page.keyboard.press('Enter')
  await page.getByRole('tab', { name: 'Coaching' }).click()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

  await page.evaluate(`
    ${IS_SHOWN}
    const arrival = () => performance.getEntriesByType('resource')
      .findLast(({ name }) => name.endsWith('/api/v1/chat')).responseEnd
    takeTime(() => bubbles().some(isShown), arrival)`)
  const opening = await takenTime()
  isDelayed = false

  await page.locator(INPUT).click()
  await page.waitForTimeout(PAUSE_MS)
  const typing: number[] = []
  for (const letter of 'How are you') {
    await page.evaluate(`
      const input = document.querySelector('${INPUT}')
      const before = input.value
      addEventListener(
        'keydown',
        ({ timeStamp }) => takeTime(() => input.value !== before, () => timeStamp),
        { capture: true, once: true },
      )`)
    await page.keyboard.press(letter === ' ' ? 'Space' : letter)
    typing.push(await takenTime())
  }

  await page.evaluate(`
    ${IS_SHOWN}
    addEventListener(
      'pointerdown',
      ({ timeStamp }) => takeTime(
        () => bubbles().some(bubble => bubble.textContent === 'How are you' && isShown(bubble)),
        () => timeStamp,
      ),
      { capture: true, once: true },
    )`)
  await page.getByTestId('send-button').click()
  const sending = await takenTime()
  await close()
  return { opening: [opening], typing, sending: [sending] }
}

const LIMITS = [
  { kind: 'opening', name: `From the arrival of ${MESSAGES} messages to the chat`, limitMs: 200 },
  { kind: 'typing', name: 'From a key to its letter', limitMs: 50 },
  { kind: 'sending', name: 'From the press on "Send" to the message in the chat', limitMs: 100 },
] as const

void measureRounds(measure, LIMITS)
