import { type HostInstance, type ViewProps } from 'react-native'

/**
 * Scrolls until all of a view is in sight, and `spaceBelow` it. Of a view that is too high for that, the beginning is in sight
 * then.
 */
export const showWhole = (view: HostInstance | null, spaceBelow = 0) => {
  const element = view as unknown as HTMLElement | null
  if (!element) return
  element.style.scrollMarginBottom = `${spaceBelow}px`
  element.scrollIntoView({ block: 'nearest' })
}

/** Does nothing: browsers themselves keep a focused text field above the keyboard. */
export const keepFieldsAboveKeyboard = () => {}

/** Moves the focus to a field of a form. The browser scrolls to it. */
export const focusField = (field: { focus: () => void }) => field.focus()

/** Returns the outermost element whose content begins with this one. Its top includes the space above that content. */
const withSpaceAbove = (element: HTMLElement): HTMLElement => {
  const { parentElement } = element
  const isFirstChild = parentElement?.firstElementChild === element
  const isInScrollView = !!parentElement && /auto|scroll/.test(getComputedStyle(parentElement).overflowY)
  return isFirstChild && !isInScrollView ? withSpaceAbove(parentElement) : element
}

/**
 * Scrolls to the element with this id: as far as needed ("nearest"), or until it is at the top, with the space above it ("start").
 */
export const scrollIntoView = (id: string, place: 'nearest' | 'start' = 'nearest') => {
  const element = document.getElementById(id)
  if (!element) return
  const target = place === 'start' ? withSpaceAbove(element) : element
  // Its result isn't returned: in newer browsers that is a promise, and effects that call this function would return it to React.
  target.scrollIntoView({ block: place })
}

/**
 * To be called when a browser has scrolled to the element that has just received the focus. Scrolls further if that is so near to the
 * top that its label may be out of sight.
 */
export const showLabelOfFocus = () => {
  const { activeElement } = document
  if (activeElement && activeElement.getBoundingClientRect().top < window.innerHeight / 4)
    activeElement.scrollIntoView({ block: 'center' })
}

export const scrollToPageTop = () => window.scrollTo(0, 0)

const revealItem = ({ target }: { target: HTMLElement }) => {
  // Only for a focus that was moved by keys. If the item moved away during a press, the press would miss it.
  if (target.matches(':focus-visible')) target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
}

/**
 * The properties of a horizontal scroll view that scrolls to a focused item as a whole. Browsers by themselves may leave half of it
 * out of sight.
 */
export const revealOnFocusProps = {
  // React Native's types don't know the event of a browser.
  onFocus: revealItem,
} as unknown as ViewProps
