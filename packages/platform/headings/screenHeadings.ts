import { createContext, type RefObject } from 'react'
import { observable } from '../navigation/observable'

/** What both a phone's views and a browser's elements can tell. Those of unit tests can't. */
export interface HeadingView {
  textContent?: string | null
  compareDocumentPosition?: (other: never) => number
}

interface Heading {
  view: RefObject<HeadingView | null>
  setFirst: (isFirst: boolean) => void
}

/** The name of each screen, by the screen's key. */
export const screenNames = observable<Record<string, string>>({})

const FOLLOWING = 4

const isBefore = ({ view }: Heading, other: Heading) =>
  !!((view.current?.compareDocumentPosition?.(other.view.current as never) ?? 0) & FOLLOWING)

/** Finds the first heading of a screen, and names the screen by it. The screen itself isn't drawn again. */
export const createScreenHeadings = (screenKey: string) => {
  const headings = new Set<Heading>()
  let first: Heading | undefined

  const readName = () => {
    const name = first?.view.current?.textContent?.replace(/\s+/g, ' ') ?? ''
    const { [screenKey]: before = '', ...others } = screenNames.get()
    if (name !== before) screenNames.set(name ? { ...others, [screenKey]: name } : others)
  }
  const choose = (next: Heading | undefined) => {
    first?.setFirst(false)
    first = next
    next?.setFirst(true)
    readName()
  }
  return {
    /** Gives a function that removes the heading. */
    add: (heading: Heading) => {
      headings.add(heading)
      if (!first || isBefore(heading, first)) choose(heading)
      return () => {
        headings.delete(heading)
        if (heading !== first) return
        const [any, ...others] = headings
        choose(others.reduce((found, each) => (found && isBefore(each, found) ? each : found), any))
      }
    },
    /** To be called when a heading may have other words. */
    readName,
  }
}

/** The headings of the surrounding screen. The gallery and the web portals have none. */
export const ScreenHeadingsContext = createContext<ReturnType<typeof createScreenHeadings> | undefined>(
  undefined,
)
