import { type ViewProps } from 'react-native'

/** Only phones need it: browsers keep the text that is typed in sight. */
export const keepFieldsInSight = () => {}

/** Leads to a field of a form. Browsers also scroll to what gets the focus. */
export const focusField = (field: { focus: () => void }) => field.focus()

/** The outermost element in the same scroll view that begins with this one, and so has the space above it. */
const withSpaceAbove = (element: HTMLElement): HTMLElement => {
  const { parentElement } = element
  const isFirst = parentElement?.firstElementChild === element
  const isInScrollView = !!parentElement && /auto|scroll/.test(getComputedStyle(parentElement).overflowY)
  return isFirst && !isInScrollView ? withSpaceAbove(parentElement) : element
}

/**
 * Scrolls to the element with this id: as far as needed, or until it stands at the top with the space above it. Only
 * browsers need it, where arrow keys move through lists and a page takes the place of another.
 */
export const scrollIntoView = (id: string, place: 'nearest' | 'start' = 'nearest') => {
  const element = document.getElementById(id)
  // Newer browsers give a promise, which an effect must not pass on.
  if (element) (place === 'start' ? withSpaceAbove(element) : element).scrollIntoView({ block: place })
}

/** Scrolls on if what has the focus is so near the top that its label may be out of sight. */
export const showLabelOfFocus = () => {
  const { activeElement } = document
  if (activeElement && activeElement.getBoundingClientRect().top < window.innerHeight / 4)
    activeElement.scrollIntoView({ block: 'center' })
}

export const scrollToPageTop = () => window.scrollTo(0, 0)

/** For a row that scrolls to the side: browsers leave what gets the focus there half out of sight. */
export const showsFocusWhole = {
  onFocus: ({ target }: { target: HTMLElement }) => {
    // A press would otherwise miss what moves away under it.
    if (target.matches(':focus-visible')) target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  },
} as unknown as ViewProps
