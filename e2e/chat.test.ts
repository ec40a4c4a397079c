import assert from 'node:assert/strict'
import { mock } from 'node:test'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

const CHAT = '/api/v1/chat'
const DIALOG = '/api/v1/chat/assistant/conversation/dialog'

/** A black point. */
const PHOTO = {
  name: 'lunch.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==',
    'base64',
  ),
}

const chatOn = (page: Page) => {
  const input = page.getByTestId('message-input')
  const bubble = (text: string) => page.getByTestId('chat-bubble').filter({ hasText: text })
  const press = (name: Parameters<typeof wordsOf>[0]) =>
    page.getByRole('button', { name: wordsOf(name) }).click()
  const choosePhoto = async (open: () => Promise<void>) => {
    const chooser = page.waitForEvent('filechooser')
    await open()
    await (await chooser).setFiles(PHOTO)
  }
  return {
    input,
    bubble,
    press,
    choosePhoto,
    openTab: (name: Parameters<typeof wordsOf>[0]) => page.getByRole('tab', { name: wordsOf(name) }).click(),
    write: async (text: string) => {
      await input.fill(text)
      await page.getByTestId('send-button').click()
    },
    sendPhoto: () =>
      choosePhoto(async () => {
        await page.getByTestId('camera-button').click()
        await press(messages.imagePickerChoosePhoto)
      }),
    returnToApp: async () => {
      for (const state of ['hidden', 'visible']) {
        await page.evaluate(value => {
          Object.defineProperty(document, 'visibilityState', { value, configurable: true })
          document.dispatchEvent(new Event('visibilitychange'))
        }, state)
        await page.waitForTimeout(100)
      }
    },
  }
}

journey('a question is answered, and a dot tells of what comes later', async ({ page, logIn, look }) => {
  const { input, bubble, openTab, write, returnToApp } = chatOn(page)
  await logIn('reversal')
  await openTab(messages.coaching)
  await input.waitFor()
  await look('The chat')
  const coach = page.getByTestId('chat-bubble').last()
  const before = await coach.textContent()
  await write('I would like to sleep better')
  await bubble('I would like to sleep better').first().waitFor()
  assert.equal(await input.inputValue(), '')
  assert.ok(await input.evaluate(element => element === document.activeElement))
  await page.waitForFunction(
    text => [...document.querySelectorAll('[data-testid=chat-bubble]')].at(-1)!.textContent !== text,
    before,
  )

  await openTab(messages.today)
  // The back end, which runs in this process, gets to the time of the coach's second line.
  mock.timers.enable({ apis: ['Date'], now: Date.now() + 25_000 })
  await returnToApp()
  const dot = page.getByTestId('coaching-tab-button-dot')
  await dot.waitFor()
  await openTab(messages.coaching)
  await dot.waitFor({ state: 'detached' })
  mock.timers.reset()
})

/** Notes in the page whether a text of the chat is ever there twice, or is missing between others that are there. */
const WATCH_CHAT = `
  globalThis.flaws = []
  let before = []
  const look = () => {
    const now = [...document.querySelectorAll('[data-testid=chat-bubble]')]
      .map(({ textContent }) => textContent)
      .filter(text => text.startsWith('Question'))
    for (const text of now) if (now.indexOf(text) !== now.lastIndexOf(text)) flaws.push(text + ' twice')
    // Those at the top may be behind "Load Older".
    const firstLeft = before.findIndex(text => now.includes(text))
    for (const text of before.slice(firstLeft)) if (firstLeft >= 0 && !now.includes(text)) flaws.push(text + ' missing')
    before = now
  }
  new MutationObserver(look).observe(document.body, { subtree: true, childList: true, characterData: true })`

journey(
  'on a bad line each message arrives once, and is never shown twice',
  async ({ page, logIn, spoil, mend }) => {
    const { input, openTab, press, write, sendPhoto } = chatOn(page)
    await page.clock.install()
    await logIn('reversal')
    await openTab(messages.coaching)
    await input.waitFor()
    // Nothing scrolls out of this window, so every message is in the page.
    await page.setViewportSize({ width: 390, height: 12_000 })
    await page.evaluate(WATCH_CHAT)

    const faults = [{ drop: true }, { status: 503 }, { delayMs: 12_000 }, { stall: true }]
    for (let number = 0; number < 30; number++) {
      const method = number % 3 ? 'POST' : 'GET'
      await spoil({ path: CHAT, method, times: 1, ...faults[number % faults.length] })
      await write(`Question ${number}.`)
      if (number % 6 === 0) await sendPhoto()
      if (number % 10 === 9) await page.clock.runFor(12_000)
    }
    await mend()
    for (let round = 0; round < 5; round++) await page.clock.runFor(16_000)
    assert.deepEqual(await page.evaluate('flaws'), [])

    const older = page.getByRole('button', { name: wordsOf(messages.chatLoadOlder) })
    while (await older.isVisible()) await press(messages.chatLoadOlder)
    const texts = await page.getByTestId('chat-bubble').allTextContents()
    const questions = texts.filter(text => text.startsWith('Question'))
    assert.deepEqual(questions.length, 30)
  },
)
