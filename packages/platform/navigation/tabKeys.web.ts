import type { KeyboardEvent } from 'react'
import type { TabKeys } from './twins'

const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
  const { key, currentTarget } = event
  const tabs = [...currentTarget.parentElement!.children] as HTMLElement[]
  const place = tabs.indexOf(currentTarget)
  const places: Record<string, number> = { ArrowLeft: place - 1, ArrowRight: place + 1, Home: 0, End: -1 }
  const next = places[key]
  if (next !== undefined) tabs.at(next % tabs.length)!.focus()
  else if (key === ' ') currentTarget.click()
  else return
  event.preventDefault()
}

/** The bar is one stop on the way of the Tab key. The arrows go round in it and open nothing: that takes Enter or Space. */
export const tabKeys: TabKeys = isOpen => ({ tabIndex: isOpen ? 0 : -1, onKeyDown })
