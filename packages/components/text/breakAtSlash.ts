/** Lets a line end between the words of "Reducing/eliminating". The break is a character, so values never get it. */
export const breakAtSlash = (text: string) =>
  // A text with links in it is a list.
  typeof text === 'string' ? text.replace(/(\p{L}{4})\/(?=\p{L}{4})/gu, '$1/\u200B') : text
