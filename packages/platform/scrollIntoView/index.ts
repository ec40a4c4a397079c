import { type HostInstance, Keyboard, TextInput, type ViewProps } from 'react-native'
import { isIOS } from '../name'
import { placeInScrollView } from './placeInScrollView'

/** The room that the error text below a field needs. It has to be in sight, too. */
const SPACE_FOR_ERROR = 40

const focusedTextField = () => TextInput.State.currentlyFocusedInput() as HostInstance | null

/**
 * Scrolls down until all of a view is in sight, and `spaceBelow` it. Of a view that is too high for that, the beginning stays in
 * sight.
 */
export const showWhole = (view: HostInstance | null, spaceBelow = 0) => {
  const place = view && placeInScrollView(view)
  if (!place) return
  const hiddenHeight = place.bottom + spaceBelow - place.visibleHeight
  const distance = Math.min(hiddenHeight, place.top)
  if (distance > 0) place.scrollBy(distance)
}

/**
 * To be called once. From then on, each opening of the keyboard scrolls the focused text field above it as a whole, with its
 * error. iOS itself only scrolls to the line with the cursor. Android needs no help: it makes the page lower, and scrolls by
 * itself.
 */
export const keepFieldsAboveKeyboard = () => {
  if (!isIOS()) return
  Keyboard.addListener('keyboardDidShow', () => showWhole(focusedTextField(), SPACE_FOR_ERROR))
}

/**
 * Moves the focus to a field of a form, and scrolls to it. Phones give the focus only to text fields, so all other fields are
 * just scrolled to.
 */
export const focusField = (field: { focus: () => void }) => {
  const view = field as HostInstance
  const hadFocus = view === focusedTextField()
  field.focus()
  const hasReceivedFocus = !hadFocus && view === focusedTextField()
  // The phone itself scrolls to a text field that receives the focus.
  if (hasReceivedFocus) return

  const place = placeInScrollView(view)
  if (!place) return
  const { top, bottom, visibleHeight } = place
  // The field's question stands above it, and has to be visible, too.
  const spaceForQuestion = visibleHeight / 4
  if (top > spaceForQuestion && bottom + SPACE_FOR_ERROR <= visibleHeight) return
  // The field's center goes to the center of the visible part, unless the field is so high that no space for the question would be left.
  const distanceToCenter = (top + bottom) / 2 - visibleHeight / 2
  const farthestDistance = top - spaceForQuestion
  place.scrollBy(Math.min(distanceToCenter, farthestDistance))
}

// The rest is only needed in a browser (index.web.ts), where arrow keys move through lists, and the whole page can scroll.

/** Scrolls to the element with this id: as far as needed, or until it is at the top. */
export const scrollIntoView = (_id: string, _place?: 'nearest' | 'start') => {}

/**
 * To be called when a browser has scrolled to the element that has just received the focus. Scrolls further if that is so near to the
 * top that its label may be out of sight.
 */
export const showLabelOfFocus = () => {}

export const scrollToPageTop = () => {}

/** The properties of a horizontal scroll view that scrolls to a focused item as a whole. */
export const revealOnFocusProps: ViewProps = {}
