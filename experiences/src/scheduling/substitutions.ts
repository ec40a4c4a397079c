/** Returns the placeholders of a text, such as "{{name}}", in their order. */
export const retrieveSubstitutions = (text: string): string[] => text.match(/{{\w+}}/g) ?? []

/** Replaces the first occurrence of a placeholder by its value. A placeholder without a value stays in the text. */
export const replaceSubstitution = (
  text: string,
  placeholder: string,
  values: Partial<Record<string, string>>,
) => {
  const value = values[placeholder.slice(2, -2)]
  return value === undefined ? text : text.replace(placeholder, () => value)
}

export const replaceSubstitutions = (
  text: string,
  placeholders: string[],
  values: Partial<Record<string, string>>,
) => placeholders.reduce((replaced, placeholder) => replaceSubstitution(replaced, placeholder, values), text)
