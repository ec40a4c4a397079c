import { type View } from 'react-native'

const FIELDS = 'input, textarea, button, [tabindex="0"]'

/** Focuses the first element in a view that the Tab key can reach. */
export const focusFirstField = (view: View | null) => {
  const element = view as unknown as HTMLElement | null
  const fields = [...(element?.querySelectorAll<HTMLElement>(FIELDS) ?? [])]
  fields.find(field => field.tabIndex >= 0 && !field.matches(':disabled'))?.focus()
}
