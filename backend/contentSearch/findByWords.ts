const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? []

/**
 * The items that have every word of the query, or a word that begins with it. `textsOf` gives the texts of an item, the
 * most important first: the fewer of them hold all the words, the further up the item stands.
 */
export const findByWords = <Item>(items: Item[], query: string, textsOf: (item: Item) => string[]) => {
  const asked = wordsOf(query)
  const placeOf = (texts: string[]) =>
    texts.findIndex((_, index) => {
      const words = wordsOf(texts.slice(0, index + 1).join(' '))
      return asked.every(each => words.some(word => word.startsWith(each)))
    })
  return items
    .map(item => ({ item, place: placeOf(textsOf(item)) }))
    .filter(({ place }) => place >= 0)
    .sort((first, second) => first.place - second.place)
}
