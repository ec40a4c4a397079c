import { type TextInput } from 'react-native'

/** Selects the whole text of a field if it has the focus, so that the next key replaces it. */
export const selectText = (field: TextInput | null, _text: string) =>
  // The field only knows that it has the focus once its listeners were called.
  setTimeout(() => {
    // In a browser, the field is its HTML element.
    if (field?.isFocused()) (field as unknown as HTMLInputElement).select()
  })
