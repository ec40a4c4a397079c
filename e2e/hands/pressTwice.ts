import type { Locator } from 'playwright-core'
import { REST_MS } from '../pressLikePeople'

/** Shorter than a person needs to see that something new has come. */
const SECOND_PRESS_MS = 150

/** Presses twice at the same place, as quickly as people do, whatever is there the second time. */
export const pressTwice = async (target: Locator) => {
  const page = target.page()
  await target.click({ trial: true })
  // That of the element, because that of a locator waits until no answer is on its way.
  const { x, y, width, height } = (await (await target.elementHandle())!.boundingBox())!
  const press = () => page.mouse.click(x + width / 2, y + height / 2)
  await press()
  await page.waitForTimeout(SECOND_PRESS_MS)
  await press()
  await page.waitForTimeout(REST_MS)
}
