import type { ViewProps } from 'react-native'

const SIDE_STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1 }
const STEPS: typeof SIDE_STEPS = { ...SIDE_STEPS, ArrowDown: 1, ArrowUp: -1 }

interface KeyDown {
  key: string
  currentTarget: HTMLElement
  preventDefault: () => void
}

/** For a view around elements of one role, such as radios or tabs: arrow keys go from one to the next and press it. */
export const arrowKeys = (role: string) => {
  const onKeyDown = (event: KeyDown) => {
    const step = STEPS[event.key]
    if (!step) return
    const elements = [
      ...event.currentTarget.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
    ]
    const focused = elements.indexOf(document.activeElement as HTMLElement)
    if (focused < 0) return
    event.preventDefault()
    const next = elements.at((focused + step) % elements.length)!
    next.focus()
    next.click()
  }
  return { onKeyDown } as ViewProps
}

/**
 * For a view that can be focused: the arrow keys to the sides call `onStep` with 1 or -1, and Escape calls `onEscape`. The
 * other two still scroll the page.
 */
export const arrowSteps = (onStep: (by: number) => void, onEscape: () => void) => {
  const onKeyDown = (event: KeyDown) => {
    const step = SIDE_STEPS[event.key]
    if (event.key === 'Escape') onEscape()
    if (!step) return
    event.preventDefault()
    onStep(step)
  }
  return { onKeyDown } as ViewProps
}
