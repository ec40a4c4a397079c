import { type HostInstance, Keyboard, type ScrollView, TextInput, type ViewProps } from 'react-native'
import { hasMotion } from '../animationDuration/hasMotion'
import { isIOS } from '../name'

type Column = HostInstance & ScrollView

const isColumn = (view: HostInstance): view is Column => {
  if (!('getScrollResponder' in view)) return false
  // The chat, for one, lies in pages that scroll to the side. React Native's types lack the properties.
  const { props } = (view as Column).getScrollResponder() as unknown as ScrollView
  return !props.horizontal
}

/** Where a view is in the column that scrolls around it, and how much of that the keyboard leaves in sight. */
const placeInColumn = (view: HostInstance) => {
  let column = view.parentElement as HostInstance | null
  while (column && !isColumn(column)) column = column.parentElement as HostInstance | null
  if (!column) return undefined
  const { scrollTop, scrollTo } = column
  const { top, bottom } = column.getBoundingClientRect()
  const rect = view.getBoundingClientRect()
  return {
    start: rect.top - top,
    end: rect.bottom - top,
    height: Math.min(bottom, Keyboard.metrics()?.screenY || bottom) - top,
    scrollBy: (distance: number) => scrollTo({ y: scrollTop + distance, animated: hasMotion() }),
  }
}

/**
 * From now on, each text field is in sight as a whole once the keyboard has opened. An iPhone itself only scrolls to the
 * line with the cursor. Android needs no help: it does so when the page gets lower.
 */
export const keepFieldsInSight = () => {
  if (!isIOS()) return
  Keyboard.addListener('keyboardDidShow', () => {
    const field = TextInput.State.currentlyFocusedInput() as HostInstance | null
    const place = field && placeInColumn(field)
    if (!place) return
    // Of a field that is too high for the column, the beginning stays in sight, or what the phone has scrolled to.
    const distance = Math.min(place.end - place.height, place.start)
    if (distance > 0) place.scrollBy(distance)
  })
}

/** Leads to a field of a form. Phones only give the focus to text fields, so the column scrolls to any other one. */
export const focusField = (field: { focus: () => void }) => {
  const view = field as HostInstance
  const hasFocus = () => view === TextInput.State.currentlyFocusedInput()
  // To a text field that gets the focus the phone scrolls by itself, but not to one that has it already.
  const hadFocus = hasFocus()
  field.focus()
  const place = hasFocus() && !hadFocus ? undefined : placeInColumn(view)
  if (!place) return
  const { start, end, height, scrollBy } = place
  // The question stands above it.
  const isInSight = start > height / 4 && end < height
  if (!isInSight) scrollBy((start + end - height) / 2)
}

/**
 * Scrolls to the element with this id: as far as needed, or until it stands at the top. Only browsers need it, where
 * arrow keys move through lists and a page takes the place of another.
 */
export const scrollIntoView = (_id: string, _place?: 'nearest' | 'start') => {}

/** Scrolls on if what has the focus is so near the top that its label may be out of sight. */
export const showLabelOfFocus = () => {}

/** Scrolls the whole page to its beginning. On phones only views within a screen scroll. */
export const scrollToPageTop = () => {}

/** For a row that scrolls to the side: browsers leave what gets the focus there half out of sight. */
export const showsFocusWhole: ViewProps = {}
