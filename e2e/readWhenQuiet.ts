import assert from 'node:assert/strict'
import { wait } from '@zelto/utils/wait'
import type { BrowserContext, Locator, Page } from 'playwright-core'

/** What the local back end says of the calls to it (`startBackend`). */
export type ReadLine = () => { received: number; underWay: string[] }

/** Only a page that goes on calling takes so long. */
const LONGEST_MS = 2 * 60_000

/** The back ends behind the pages that journeys have opened. */
const lines = new WeakMap<BrowserContext, ReadLine>()

/**
 * Has the page send a call and get its answer. By then it has got all earlier answers, too, and the back end what the page had sent
 * before, however busy the machine is.
 */
const sendCall = (page: Page) =>
  page.evaluate(() =>
    fetch('/', { method: 'HEAD' }).then(
      () => {},
      // Without a network nothing else is on its way either.
      () => {},
    ),
  )

const isQuiet = async (page: Page, readLine: ReadLine) => {
  const { received, underWay } = readLine()
  if (underWay.length) return false
  // While the first answer is on its way, the page reads what came before it. While the second one is, whatever it asks for next
  // reaches the back end.
  for (const _ of ['first', 'second']) await sendCall(page)
  return readLine().received === received
}

/** Waits until the page has all answers to what it has asked so far, and to what follows from them. */
export const untilQuiet = async (page: Page) => {
  const readLine = lines.get(page.context())
  if (!readLine) return
  const end = performance.now() + LONGEST_MS
  // A page that is being loaded gives no answer.
  while (!(await isQuiet(page, readLine).catch(() => page.isClosed()))) {
    assert.ok(performance.now() < end, `The line doesn't get quiet: ${readLine().underWay.join(', ')}`)
    await wait(5)
  }
}

/** All ways in which journeys read something that is on show by then. What they wait for may come between two answers. */
const READS = [
  'all',
  'allInnerTexts',
  'allTextContents',
  'boundingBox',
  'count',
  'evaluate',
  'evaluateAll',
  'getAttribute',
  'innerText',
  'inputValue',
  'isChecked',
  'isDisabled',
  'isEnabled',
  'isHidden',
  'isVisible',
  'textContent',
] as const
type Read = (this: Locator, ...values: unknown[]) => Promise<unknown>

const SECOND = 1000

/** Moves the page's clock only while no answer is on its way: answers take as long as before, so they would come too late. */
const moveClockWhenQuiet = (page: Page) => {
  const { clock } = page
  const { runFor, fastForward } = clock
  clock.runFor = async time => {
    assert.equal(typeof time, 'number')
    await untilQuiet(page)
    for (let left = Number(time); left > 0; left -= SECOND) {
      await runFor.call(clock, Math.min(left, SECOND))
      await untilQuiet(page)
    }
  }
  // Like a phone that has slept.
  clock.fastForward = async time => {
    await untilQuiet(page)
    await fastForward.call(clock, time)
    await untilQuiet(page)
  }
}

let areWaiting = false

/** To be called for each new page that has a back end. */
export const readWhenQuiet = (page: Page, readLine: ReadLine) => {
  lines.set(page.context(), readLine)
  moveClockWhenQuiet(page)
  if (areWaiting) return
  areWaiting = true
  const locators = Object.getPrototypeOf(page.locator('body')) as Record<string, Read>
  for (const name of READS) {
    const read = locators[name]!
    locators[name] = async function (...values) {
      await untilQuiet(this.page())
      return read.apply(this, values)
    }
  }
}
