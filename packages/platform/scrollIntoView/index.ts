import { type ViewProps } from 'react-native'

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
