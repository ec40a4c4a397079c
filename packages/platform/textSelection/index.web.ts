import { type TextInput } from 'react-native'

/** Selects the whole text of a field if it has the focus, so that the next key replaces it. */
export const selectText = (field: TextInput | null, _text: string) => {
  // In a browser, the field is its HTML element. A press that focuses it sets the cursor a moment later.
  if (field?.isFocused()) setTimeout(() => (field as unknown as HTMLInputElement).select())
}
