const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? []

/**
 * Finds the items whose texts contain every word of the query, at least as the beginning of a word. `textsOf` returns the texts of
 * an item, the most important one first. An item is listed first if its first text contains all words. `place` is the index of
 * the text up to which all words have been found.
 */
export const findByWords = <Item>(items: Item[], query: string, textsOf: (item: Item) => string[]) => {
  const queryWords = wordsOf(query)
  const placeOf = (texts: string[]) =>
    texts.findIndex((_, index) => {
      const words = wordsOf(texts.slice(0, index + 1).join(' '))
      return queryWords.every(queryWord => words.some(word => word.startsWith(queryWord)))
    })
  return items
    .map(item => ({ item, place: placeOf(textsOf(item)) }))
    .filter(({ place }) => place >= 0)
    .sort((first, second) => first.place - second.place)
}
