/*
 * Lays out the app in windows as small as 320 by 568 and compares measured pixels. The first
 * journey checks positions: what matters has to end above the tabs or the lower edge, less the
 * status bar that a browser lacks. The second compares font sizes before and after the letters are
 * doubled. The letter scale and the window size stay as they were last set, so each step depends
 * on the ones before it.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Locator } from 'playwright-core'
import { setFontScale } from './hands/setFontScale'
import { journey, wordsOf } from './journey'

/** A browser has none. On a phone it takes so much of the height. */
const STATUS_BAR = 24

/**
 * Pixels are counted from the window's top left corner, so scrolling changes them. An element that
 * isn't visible has no box, and this throws.
 */
const edgesOf = async (element: Locator) => {
  const { x, y, width, height } = (await element.boundingBox())!
  return { left: x, top: y, right: x + width, bottom: y + height }
}

/** The edges of some words in a text. */
const edgesOfWords = (text: Locator, words: string) =>
  text.evaluate((element, sought) => {
    const nodes = document.createTreeWalker(element, NodeFilter.SHOW_TEXT)
    // The walker stops at the first text node that holds all the words. If they are split between
    // two nodes, it runs out of nodes and throws.
    while (!nodes.nextNode()!.textContent!.includes(sought));
    const range = document.createRange()
    range.setStart(nodes.currentNode, nodes.currentNode.textContent!.indexOf(sought))
    range.setEnd(nodes.currentNode, range.startOffset + sought.length)
    const { top, bottom } = range.getBoundingClientRect()
    return { top, bottom }
  }, words)

journey(
  'small phones show at once what to do, and with the largest letters no word breaks',
  async ({ page, logIn, textOf, button: appButton }) => {
    const button = (name: string) => page.getByRole('button', { name: wordsOf(name) }).first()
    await page.setViewportSize({ width: 360, height: 640 })
    // "Good afternoon" is the longest greeting.
    await page.clock.install({ time: new Date().setHours(13) })
    await logIn('reversal')
    // Both stand above the first button, and push it down.
    await button('Pair meter').waitFor()
    await page.getByText(textOf(messages.treatmentJourneyCardHelper)).waitFor()
    // Measured before both texts above are there, the button would stand too high and the check
    // could pass wrongly.
    const firstButton = await edgesOf(page.getByText('Watch', { exact: true }).first())
    const tabs = await edgesOf(page.getByRole('tablist'))
    assert.ok(firstButton.bottom + STATUS_BAR <= tabs.top, "Today's first button")

    await page.setViewportSize({ width: 320, height: 568 })
    for (const scale of [1.5, 2]) {
      await setFontScale(page, scale)
      const title = await edgesOf(page.getByRole('heading', { name: textOf(messages.biomarkerHeading) }))
      const add = await edgesOf(button('Add'))
      // In a browser a word that is too long takes this gap, on a phone it breaks.
      const GAP = 8
      // Either they stand side by side, or the button is below: a title that ends at 200 needs the
      // button to start at 208 or later.
      assert.ok(title.right + GAP <= add.left || title.bottom + GAP <= add.top, 'The title has enough room')
    }
    // The loop leaves the scale at 2, so these sizes are compared with the largest letters.
    const stageTexts = page.getByTestId('pressableTJCard').locator('[dir=auto]')
    const [captionSize, titleSize] = await stageTexts.evaluateAll(texts =>
      texts.map(text => parseFloat(getComputedStyle(text).fontSize)),
    )
    assert.ok(captionSize! < titleSize!, "The stage's name is larger than its caption")
    await setFontScale(page, 1)

    // The locator is looked up anew at each use, so it serves both entries below.
    const emergencyStep = page
      .getByText(/call 911/)
      .filter({ visible: true })
      .last()
    const enterLow = async () => {
      await page
        .getByRole('button', { name: textOf(messages.glucose) })
        .first()
        .click()
      await page.getByText(wordsOf(messages.afterMeal)).click()
      await page.getByRole('textbox').fill('45')
      await button('Save').click()
      await emergencyStep.waitFor()
      const call = await edgesOfWords(emergencyStep, 'call 911')
      // 568 is the window's height, so the words have to end at 544 or higher.
      assert.ok(call.bottom + STATUS_BAR <= 568, '"call 911" is in view')
    }
    // First the programme says what to do, then the app by itself.
    await enterLow()
    await appButton('Done').click()
    await page.context().setOffline(true)
    await enterLow()
    // For a second nobody can press anything there, but everybody can read on. Only a new screen itself ignores all touches for 0.3 seconds.
    const { top } = await edgesOf(emergencyStep)
    await page.waitForTimeout(350)
    // The wheel turns whatever is under the mouse, so it first goes to the middle of the screen.
    await page.mouse.move(160, 300)
    await page.mouse.wheel(0, 100)
    // With the 350 above this makes half a second, still within the second without presses.
    await page.waitForTimeout(150)
    assert.ok((await edgesOf(emergencyStep)).top < top, 'The guidance scrolls at once')
    await setFontScale(page, 2)
    const number = await edgesOf(page.getByText('3', { exact: true }).filter({ visible: true }))
    assert.ok(
      number.bottom <= (await edgesOfWords(emergencyStep, 'Seek')).top,
      'The number is above its text',
    )
  },
)

journey(
  'with the largest letters a refused login, and what somebody writes, are twice as large',
  async ({ page, logIn }) => {
    await page.setViewportSize({ width: 320, height: 568 })
    const sizeOf = (text: Locator) => text.evaluate(element => parseFloat(getComputedStyle(element).fontSize))
    // Expects scale 1 and restores it, so that checks can follow each other: 16 has to become
    // exactly 32.
    const checkGrowth = async (text: Locator) => {
      const size = await sizeOf(text)
      await setFontScale(page, 2)
      assert.equal(await sizeOf(text), 2 * size)
      await setFontScale(page, 1)
    }
    await logIn('reversal', 'wrong')
    await checkGrowth(page.getByTestId('error-container').locator('[dir=auto]'))
    await logIn('reversal')
    await page.getByRole('tab', { name: wordsOf(messages.coaching) }).click()
    const box = page.getByTestId('message-input')
    await box.fill('Good morning')
    await checkGrowth(box)
  },
)
