import { type TextInput } from 'react-native'

/** Selects the whole text of a field if it has the focus, so that the next key replaces it. */
export const selectText = (field: TextInput | null, text: string) => {
  if (field?.isFocused()) field.setSelection(0, text.length)
}
