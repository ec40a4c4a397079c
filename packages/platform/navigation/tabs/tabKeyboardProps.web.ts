import type { KeyboardEvent } from 'react'
import type { TabKeyboardProps } from '../sharedTypes'

const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
  const { key, altKey, metaKey, currentTarget } = event
  // With Alt, or Command on a Mac, keys are the browser's: an arrow goes back or forward a page.
  if (altKey || metaKey) return
  const tabs = [...currentTarget.parentElement!.children] as HTMLElement[]
  const index = tabs.indexOf(currentTarget)
  const targets: Record<string, number> = { ArrowLeft: index - 1, ArrowRight: index + 1, Home: 0, End: -1 }
  const next = targets[key]
  // From the last tab the arrows lead to the first one, and back: `at` counts a negative index from the end.
  if (next !== undefined) tabs.at(next % tabs.length)!.focus()
  else if (key === ' ') currentTarget.click()
  else return
  event.preventDefault()
}

/**
 * The Tab key stops only once at the tab bar. There the arrow keys move the focus from tab to tab, and Enter or Space
 * opens the focused one.
 */
export const tabKeyboardProps: TabKeyboardProps = isSelected => ({ tabIndex: isSelected ? 0 : -1, onKeyDown })
