import type { Page } from 'playwright-core'
import { waitForFrames } from './waitForFrames'

/** The parts of React's own record of a component or an element that are read here. */
interface Fiber {
  return?: Fiber
  child?: Fiber
  sibling?: Fiber
  stateNode: unknown
  memoizedProps?: { allowFontScaling?: boolean; maxFontSizeMultiplier?: number }
  memoizedState?: Hook
}
interface Hook {
  memoizedState?: { fontScale?: number }
  queue?: { dispatch?: (value: object) => void }
  next?: Hook
}

/** Gives a new font size to all components that have asked for it (`useWindowDimensions`). */
const tellComponents = (page: Page, scale: number) =>
  page.evaluate(fontScale => {
    const root = document.querySelector('#root')!
    const key = Object.keys(root).find(name => name.startsWith('__reactContainer$'))!
    const { stateNode } = (root as unknown as Record<string, Fiber>)[key]!
    const fibers = [(stateNode as { current: Fiber }).current]
    for (const { child, sibling, memoizedState } of fibers) {
      for (const next of [child, sibling]) if (next) fibers.push(next)
      for (let hook = memoizedState; hook; hook = hook.next)
        if (hook.memoizedState?.fontScale) hook.queue?.dispatch?.({ ...hook.memoizedState, fontScale })
    }
  }, scale)

/** Enlarges the texts that are on show now, with their lines, and leaves the space around them as it is. */
const growTexts = (page: Page, scale: number) =>
  page.evaluate(fontScale => {
    const id = 'grown-texts'
    // Without the rules of an earlier call the texts have their normal size.
    document.getElementById(id)?.remove()
    const rules = [...document.querySelectorAll('[dir=auto], [dir=auto] *')].map((text, index) => {
      const key = Object.keys(text).find(name => name.startsWith('__reactFiber$'))!
      let fiber = (text as unknown as Record<string, Fiber | undefined>)[key]
      let limit: number | undefined
      // The properties of the text component, or of the one around it. They end at the next element that is no text.
      while (fiber && !limit) {
        const { stateNode, memoizedProps } = fiber
        if (stateNode instanceof Element && !stateNode.closest('[dir=auto]')) break
        limit = memoizedProps?.allowFontScaling === false ? 1 : memoizedProps?.maxFontSizeMultiplier
        fiber = fiber.return
      }
      const factor = Math.min(fontScale, limit ?? fontScale)
      const style = getComputedStyle(text)
      const sizes = ['font-size', 'line-height', 'letter-spacing'].map(name => {
        const size = parseFloat(style.getPropertyValue(name))
        return size ? `${name}: ${size * factor}px !important;` : ''
      })
      text.setAttribute('data-grown', `${index}`)
      return `[data-grown="${index}"] { ${sizes.join('')} }`
    })
    const sheet = document.createElement('style')
    sheet.id = id
    sheet.textContent = rules.join('\n')
    if (fontScale !== 1) document.head.append(sheet)
  }, scale)

/** Enlarges what the phone itself writes in larger letters: its dialogs, and web pages. */
const growSystemTexts = (page: Page, scale: number) =>
  Promise.all(
    page.frames().map(frame =>
      frame.evaluate(
        ([root, fontScale]) => {
          const texts = [...document.querySelectorAll<HTMLElement>(`${root} *`)]
          for (const text of texts) text.style.fontSize = text.dataset.ownSize ?? text.style.fontSize
          if (fontScale === 1) return
          // All sizes are read before the first one changes, because others may follow from it.
          const sizes = texts.map(text => parseFloat(getComputedStyle(text).fontSize))
          for (const [index, text] of texts.entries()) {
            text.dataset.ownSize ??= text.style.fontSize
            text.style.fontSize = `${sizes[index]! * fontScale}px`
          }
        },
        [frame === page.mainFrame() ? '.system-dialog' : 'body', scale] as const,
      ),
    ),
  )

/**
 * Shows the app as a phone does on which texts are so much larger: each grows up to its own `maxFontSizeMultiplier`, and
 * not at all with `allowFontScaling={false}`. A browser knows neither, so both are read from the properties that React
 * keeps for each element.
 */
export const setFontScale = async (page: Page, scale: number) => {
  // The page hears of a new window size only with its next frame. Then it would take back what it is told here.
  await waitForFrames(page, 1)
  // Fields that grow with their text measure it as soon as they are told.
  await growTexts(page, scale)
  await growSystemTexts(page, scale)
  // Larger texts can bring others: the labels of a chart follow from the size of the first one. And a busy page hears of a new window size
  // later, so it is told again.
  for (let round = 0; round < 3; round++) {
    await tellComponents(page, scale)
    await growTexts(page, scale)
    await page.waitForTimeout(100)
  }
}
