import { createContext, type RefObject } from 'react'
import { observable } from '../navigation/observable'

/**
 * The view of a heading: one of React Native or an element of a browser. Both have these properties. The test renderer's views
 * don't, so headings have no order and no text in unit tests.
 */
export interface HeadingView {
  textContent?: string | null
  /** `never`, because the types of React Native and of browsers demand a view of their own kind. */
  compareDocumentPosition?: (other: never) => number
}

interface Heading {
  view: RefObject<HeadingView | null>
  /** Called when the heading becomes the first one on its screen, and when another one takes its place. */
  onFirstChange: (isFirst: boolean) => void
}

/** The names of the screens that have a heading, by the screens' keys. */
export const screenNames = observable<Record<string, string>>({})

/** `Node.DOCUMENT_POSITION_FOLLOWING`, which phones don't define. */
const FOLLOWING = 4

const isBefore = ({ view }: Heading, other: Heading) => {
  const positionOfOther = view.current?.compareDocumentPosition?.(other.view.current as never) ?? 0
  return (positionOfOther & FOLLOWING) !== 0
}

const findFirst = (headings: Iterable<Heading>) => {
  let first: Heading | undefined
  for (const heading of headings) if (!first || isBefore(heading, first)) first = heading
  return first
}

/**
 * Finds the first heading of a screen, and keeps its text as the screen's name in `screenNames`. The headings are no React state:
 * a change renders only the heading that becomes or was the first one, and the components that use `screenNames`.
 */
export const createScreenHeadings = (screenKey: string) => {
  const headings = new Set<Heading>()
  let first: Heading | undefined

  const updateName = () => {
    const name = first?.view.current?.textContent?.replace(/\s+/g, ' ') ?? ''
    const { [screenKey]: previousName = '', ...otherNames } = screenNames.get()
    if (name === previousName) return
    screenNames.set(name ? { ...otherNames, [screenKey]: name } : otherNames)
  }

  const replaceFirst = (heading: Heading | undefined) => {
    first?.onFirstChange(false)
    first = heading
    heading?.onFirstChange(true)
    updateName()
  }

  return {
    /** Adds a heading that is on the screen now. Returns a function that removes it. */
    add: (heading: Heading) => {
      headings.add(heading)
      if (!first || isBefore(heading, first)) replaceFirst(heading)
      return () => {
        headings.delete(heading)
        if (heading === first) replaceFirst(findFirst(headings))
      }
    },
    /** To be called when the text of a heading may have changed. */
    updateName,
  }
}

/** The headings of the screen around a component. Undefined outside of screens, as in the gallery. */
export const ScreenHeadingsContext = createContext<ReturnType<typeof createScreenHeadings> | undefined>(
  undefined,
)
