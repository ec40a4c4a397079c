import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { chatOn } from './hands/chatOn'
import { isFocused } from './hands/keyboardOn'
import { journey, wordsOf } from './journey'

const CHAT = '/api/v1/chat'
const DIALOG = '/api/v1/chat/assistant/conversation/dialog'

journey('a question is answered, and a dot tells of what comes later', async ({ page, logIn, look }) => {
  const { input, bubble, bubbles, openTab, write, readSecondLine } = chatOn(page)
  await logIn('reversal')
  await openTab(messages.coaching)
  await bubbles.last().waitFor()
  await look('The chat')
  const photo = page.getByRole('button', { name: wordsOf(messages.chatPhoto) })
  // The second press of a double one doesn't close it.
  await photo.dblclick()
  await page.getByRole('button', { name: wordsOf(messages.close) }).waitFor()
  await look('A photo of the chat')
  await page.keyboard.press('Escape')
  await write('I would like to sleep better')
  await bubble('I would like to sleep better').waitFor()
  assert.equal(await input.inputValue(), '')
  assert.ok(await isFocused(input))
  const answer = page.getByTestId('chat-message').last().getByRole('img').first()
  await answer.waitFor()

  await readSecondLine(messages.coaching)
})

/** Notes in the page whether a question is ever there twice, or is missing among others that are there. */
const WATCH_QUESTIONS = `
  globalThis.flaws = []
  let before = []
  new MutationObserver(() => {
    const now = [...document.querySelectorAll('[data-testid=chat-bubble]')]
      .map(({ textContent }) => textContent)
      .filter(text => text.startsWith('Question'))
    // Older messages than the first one that is left are behind "Load Older".
    const left = before.slice(before.findIndex(text => now.includes(text)))
    flaws.push(
      ...now.filter((text, index) => now.indexOf(text) < index).map(text => text + ' twice'),
      ...(now.length ? left.filter(text => !now.includes(text)).map(text => text + ' missing') : []),
    )
    before = now
  }).observe(document.body, { subtree: true, childList: true, characterData: true })`

journey(
  'on a bad line each message arrives once, and is never shown twice',
  async ({ page, button, logIn, spoil, mend }) => {
    const { bubbles, openTab, write, sendPhoto } = chatOn(page)
    await page.clock.install()
    await logIn('reversal')
    await openTab(messages.coaching)
    await bubbles.last().waitFor()
    // Nothing scrolls out of this window, so all loaded messages are in the page.
    await page.setViewportSize({ width: 390, height: 15_000 })
    await page.evaluate(WATCH_QUESTIONS)

    const faults = [{ drop: true }, { status: 503 }, { delayMs: 12_000 }, { stall: true }]
    for (let number = 1; number <= 30; number++) {
      const method = number % 3 ? 'POST' : 'GET'
      await spoil({ path: CHAT, method, times: 1, ...faults[number % faults.length] })
      await write(`Question ${number}`)
      // Longer than the time in which a second press on a button counts as a double press.
      await page.clock.runFor(1500)
      if (number % 6 === 0) await sendPhoto()
      if (number % 10 === 0) await page.clock.runFor(12_000)
    }
    await mend()
    for (let round = 0; round < 6; round++) await page.clock.runFor(16_000)
    assert.deepEqual(await page.evaluate('flaws'), [])

    const older = button(messages.chatLoadOlder)
    while (await older.isVisible()) {
      await older.click()
      await page.clock.runFor(1000)
    }
    const texts = await bubbles.allTextContents()
    const numbers = texts.filter(text => /^Question \d+$/.test(text)).map(text => Number(text.slice(9)))
    assert.deepEqual(
      numbers.toSorted((a, b) => a - b),
      Array.from({ length: 30 }, (_, index) => index + 1),
    )
    // One was there before.
    assert.equal(await page.getByRole('button', { name: wordsOf(messages.chatPhoto) }).count(), 6)
  },
)

journey(
  'what could not be sent waits for its writer on a shared phone',
  async ({ page, button, logIn, logOut, spoil, mend, callsTo }) => {
    const { bubble, bubbles, openTab, press, write } = chatOn(page)
    const openChat = async (account: string) => {
      await logIn(account)
      await openTab(messages.coaching)
      await bubbles.last().waitFor()
    }
    const leave = async () => {
      await openTab(messages.today)
      await logOut()
      await button('Log in').waitFor()
    }
    await openChat('reversal')
    await spoil({ path: CHAT, method: 'POST', drop: true })
    await write('Only for my coach')
    await bubble('Only for my coach').waitFor()
    await leave()
    await openChat('diabetes')
    assert.equal(await bubble('Only for my coach').count(), 0)
    const sent = (await callsTo('POST', CHAT)).length
    await leave()

    await mend()
    await openChat('reversal')
    await bubble('Only for my coach').waitFor()
    assert.equal((await callsTo('POST', CHAT)).length, sent)
    await press(messages.chatResendOrDelete)
    await press(messages.chatResend)
    await page.getByText(wordsOf(messages.chatMessageNotSent)).waitFor({ state: 'detached' })
    assert.equal(await bubble('Only for my coach').count(), 1)
    const tokens = (await callsTo('POST', CHAT)).map(
      ({ body }) => (body as { client_token: string }).client_token,
    )
    assert.equal(new Set(tokens).size, 1)
  },
)

journey(
  'a meal that could not be sent is still in its form',
  async ({ page, logIn, look, spoil, callsTo }) => {
    const { bubbles, choosePhoto, openTab, write } = chatOn(page)
    await logIn('reversal')
    await openTab(messages.coaching)
    await bubbles.last().waitFor()
    await write('I would like to log my lunch')
    const options = page.getByTestId('optionContainer').getByRole('button')
    await look('A question of the assistant')
    await options.first().click()

    const form = page.getByRole('dialog')
    await choosePhoto(() => form.getByRole('button', { name: 'Upload from library' }).click())
    await form.getByTestId('display-image').waitFor()
    await form.getByRole('textbox').fill('Salmon salad')
    await page.goBack()
    await form.waitFor({ state: 'detached' })
    await options.first().click()
    await spoil({ path: DIALOG, status: 503, times: 1 })
    await form.getByRole('button', { name: 'Submit' }).click()
    await form.getByText(wordsOf(messages.chatMessageNotSent)).waitFor()
    await look('A meal that was not sent')
    assert.equal(await form.getByRole('textbox').inputValue(), 'Salmon salad')
    await form.getByRole('button', { name: 'Submit' }).click()
    await form.waitFor({ state: 'detached' })
    await options.first().waitFor({ state: 'detached' })
    await page.getByText(wordsOf(messages.chatMessageNotSent)).waitFor({ state: 'detached' })
    assert.equal((await callsTo('POST', DIALOG)).length, 2)
  },
)

journey('older messages leave the one being read in its place', async ({ page, button, logIn }) => {
  const { bubbles, openTab } = chatOn(page)
  await logIn('reversal')
  await openTab(messages.coaching)
  await bubbles.last().hover()
  const devTools = await page.context().newCDPSession(page)
  const slowDown = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate })
  const older = button(messages.chatLoadOlder)
  /** Where a message is, once it stands still. */
  const placeOf = async (text: string) => {
    const message = bubbles.getByText(text, { exact: true }).first()
    for (let last; ;) {
      const place = (await message.boundingBox())!.y
      if (place === last) return place
      last = place
      await page.waitForTimeout(300)
    }
  }
  // The first page comes on a very slow device, which takes long to measure the messages above the others.
  await slowDown(20)
  let pages = 1
  for (; await older.isVisible(); pages++) {
    await page.mouse.wheel(0, -10_000)
    const reading = (await bubbles.first().textContent())!
    const before = await placeOf(reading)
    await older.click()
    while ((await bubbles.first().textContent()) === reading) await page.waitForTimeout(100)
    assert.ok(Math.abs((await placeOf(reading)) - before) < 5, `Page ${pages + 1} has moved "${reading}"`)
    await slowDown(1)
  }
  // Three of the treatment, and two from before it.
  assert.equal(pages, 5)
})

journey(
  'in a browser at 400 % the chat has room for what has the focus',
  async ({ page, button, logIn, look }) => {
    const { input, bubbles, openTab } = chatOn(page)
    await logIn('reversal')
    await openTab(messages.coaching)
    await bubbles.last().waitFor()
    await input.pressSequentially('Good ')
    await page.setViewportSize({ width: 320, height: 256 })
    await page.waitForTimeout(500)
    await page.keyboard.type('morning')
    assert.equal(await input.inputValue(), 'Good morning')
    await look('Chat at 400 %')

    const older = button(messages.chatLoadOlder)
    await older.focus()
    await page.waitForTimeout(500)
    const { x, y, width, height } = (await older.boundingBox())!
    for (const part of [0.2, 0.8]) {
      const isInView = await older.evaluate(
        (element, [left, top]) => element.contains(document.elementFromPoint(left!, top!)),
        [x + width / 2, y + part * height],
      )
      assert.ok(isInView, 'The button is in view')
    }
  },
)

journey('the newest message stays in view while a small phone is turned', async ({ page, logIn }) => {
  const { bubbles, openTab } = chatOn(page)
  const upright = { width: 375, height: 664 }
  await page.setViewportSize(upright)
  await logIn('reversal')
  await openTab(messages.coaching)
  await bubbles.last().waitFor()
  for (const size of [{ width: 664, height: 375 }, upright]) {
    await page.waitForTimeout(500)
    await page.setViewportSize(size)
  }
  await page.waitForTimeout(500)
  const isInView = await bubbles.last().evaluate(bubble => {
    const { left, bottom } = bubble.getBoundingClientRect()
    return bubble.contains(document.elementFromPoint(left + 20, bottom - 5))
  })
  assert.ok(isInView)
})

journey('at night Quick Answers help, and hand over to the coach', async ({ page, logIn, look }) => {
  const { input, openTab, press } = chatOn(page)
  await logIn('spanish')
  await page.getByRole('button', { name: 'Cerrar' }).click()
  await openTab(messages.coaching)
  await openTab(messages.quickAnswers)
  await look('Quick Answers')
  await press('Suministros')
  await press('Mi pedido no ha llegado')
  await press('Hace más de una semana')
  await page.getByText('Escribir a mi equipo de atención').waitFor()
  await look('A troubleshooting session')
  await press('Escribir a mi equipo de atención')
  await page.waitForFunction(
    () => document.querySelector<HTMLTextAreaElement>('[data-testid=message-input]')?.value,
  )
  assert.equal(await input.inputValue(), '{From Quick Answers} Mi pedido no ha llegado')
})
