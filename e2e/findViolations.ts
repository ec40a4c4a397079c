import axe from 'axe-core'
import type { Page } from 'playwright-core'

/** The design asks for these colours (text on background) although their contrast is low. No other pair is excused. */
const ALLOWED_COLOURS = [
  // Labels of buttons: primary, success, warning, danger, and the same without a background; "none" without one.
  '#ffffff on #23afff',
  '#ffffff on #00ac47',
  '#ffffff on #ff9500',
  '#ffffff on #e64238',
  '#23afff on #ffffff',
  '#00ac47 on #ffffff',
  '#ff9500 on #ffffff',
  '#e64238 on #ffffff',
  '#d6d9dd on #ffffff',
  // The chosen one of joined radios.
  '#ffffff on #8c949d',
  // Texts: light and subdued.
  '#8c949d on #ffffff',
  '#737981 on #ffffff',
  // The same on the grey of a page.
  '#8c949d on #f9fafb',
  '#737981 on #f9fafb',
  // Buttons that look like empty search fields.
  '#a8aeb6 on #ffffff',
  // Whether a blood meter is paired.
  '#00ac47 on #c7edd2',
  '#e64238 on #fdd7dc',
  '#e64238 on #f9fafb', // an error in a row of a list
  // A link in an error notice.
  '#226ead on #fdd7dc',
  // In the tables of lab results: a link, and the unit of a value that is marked.
  '#5484a4 on #ffffff',
  '#737981 on #fdd7dc',
  // What a card of the care team points out.
  '#009c7a on #ffffff',
  // The success banner, which is slightly transparent, over a white screen.
  '#e8f2f0 on #1a8266',
]

const RULES = {
  // The navigation shell has no landmarks yet.
  region: { enabled: false },
  // In the gallery the samples' headings stand between its own.
  'heading-order': { enabled: false },
}

const runAxe = async (page: Page) => {
  const { violations } = await page.evaluate(
    rules => (globalThis as unknown as { axe: typeof axe }).axe.run({ rules }),
    RULES,
  )
  const found = violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const { fgColor, bgColor } = any[0]?.data ?? {}
      const colours = fgColor ? ` ${fgColor} on ${bgColor}` : ''
      if (ALLOWED_COLOURS.includes(colours.trim())) return []
      return `${id}:${colours} ${html.replace(/ class="[^"]*"/g, '')}`
    }),
  )
  return [...new Set(found)]
}

/** The layer for alerts covers the whole app. While it is empty, it would keep axe from judging any colour below it. */
const showEmptyLayers = (page: Page, isShown: boolean) =>
  page.evaluate(
    display => {
      for (const layer of document.querySelectorAll<HTMLElement>('#root > * > *'))
        if (!layer.textContent.trim()) layer.style.display = display
    },
    isShown ? '' : 'none',
  )

/** The accessibility rules that a page breaks. What is gone after half a second was part of an animation. */
export const findViolations = async (page: Page) => {
  await page.evaluate(axe.source)
  await showEmptyLayers(page, false)
  try {
    return await findLasting(page)
  } finally {
    await showEmptyLayers(page, true)
  }
}

const findLasting = async (page: Page) => {
  const found = await runAxe(page)
  if (!found.length) return []
  await page.waitForTimeout(500)
  const remaining = await runAxe(page)
  return found.filter(violation => remaining.includes(violation))
}
