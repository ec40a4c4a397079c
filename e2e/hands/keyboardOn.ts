import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'

export const isFocused = (target: Locator) => target.evaluate(element => element === document.activeElement)

/** From here on Tab goes into this area. */
export const startIn = (area: Locator) =>
  area.evaluate(element => {
    element.tabIndex = -1
    element.focus()
  })

/** Everything is done with the keyboard: Tab leads to a control, keys use it. */
export const keyboardOn = (page: Page) => ({
  reach: async (target: Locator, ...keys: string[]) => {
    await target.waitFor()
    for (let steps = 0; !(await isFocused(target)); steps++) {
      assert.ok(steps < 60, `Tab doesn't reach ${target}`)
      await page.keyboard.press('Tab')
    }
    for (const key of keys) await page.keyboard.press(key)
  },
  type: (text: string) => page.keyboard.type(text),
})
