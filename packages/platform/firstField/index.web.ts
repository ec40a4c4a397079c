import { type View } from 'react-native'

const FIELDS = 'input, textarea, button, [tabindex="0"]'

/** Moves the focus to the first thing in a view that keys can reach. */
export const focusFirstField = (view: View | null) =>
  [...((view as unknown as HTMLElement | null)?.querySelectorAll<HTMLElement>(FIELDS) ?? [])]
    .find(element => element.tabIndex >= 0 && !element.matches(':disabled'))
    ?.focus()
