/** Of elements with the same key the last one stays. */
export const keyBy = <Item, Key extends PropertyKey>(list: readonly Item[], key: (item: Item) => Key) =>
  Object.fromEntries(list.map(item => [key(item), item])) as Record<Key, Item>

type FalseLike = null | undefined | false | 0 | 0n | ''

export const compact = <Item>(list: readonly Item[]) =>
  list.filter((item): item is Exclude<Item, FalseLike> => !!item)

/** Groups of the given size; the last may be shorter. */
export const chunk = <Item>(list: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  )

/** Of elements with the same key the first one stays. */
export const uniqueBy = <Item>(list: readonly Item[], key: (item: Item) => unknown) => {
  const seen = new Set<unknown>()
  return list.filter(item => !seen.has(key(item)) && seen.add(key(item)))
}
