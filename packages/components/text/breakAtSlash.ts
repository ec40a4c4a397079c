/**
 * Lets a line break after the slash of "Reducing/eliminating". The break is an invisible character, so use this only for
 * texts on show, not for values that are saved or compared.
 */
export const breakAtSlash = (text: string) =>
  // A formatted message with links in it is a list of elements.
  typeof text === 'string' ? text.replace(/(\p{L}{4})\/(?=\p{L}{4})/gu, '$1/\u200B') : text
