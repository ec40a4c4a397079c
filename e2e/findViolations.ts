import axe from 'axe-core'
import type { Page } from 'playwright-core'

/**
 * White labels on the brand's bright blue, or the reverse, are too pale. The library's buttons without an `intent` have these
 * colours. Only two places still show such buttons: the samples of the gallery, and the first version of the websites' insurance
 * check, whose look is fixed.
 */
const BRIGHT_BLUE = ['#ffffff on #23afff', '#23afff on #ffffff']
const showsBrightBlue = (page: Page) => /#page=|[?&]version=1/.test(page.url())

const RULES = {
  // The navigation shell has no landmarks yet.
  region: { enabled: false },
  // In the gallery the samples' headings stand between its own.
  'heading-order': { enabled: false },
}

const runAxe = async (page: Page) => {
  const { violations } = await page.evaluate(
    // Otherwise axe also describes each element that breaks no rule.
    rules => (globalThis as unknown as { axe: typeof axe }).axe.run({ rules, resultTypes: ['violations'] }),
    RULES,
  )
  const isBrightBlueExcused = showsBrightBlue(page)
  const found = violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const { fgColor, bgColor } = any[0]?.data ?? {}
      const colours = fgColor ? ` ${fgColor} on ${bgColor}` : ''
      if (isBrightBlueExcused && BRIGHT_BLUE.includes(colours.trim())) return []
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
