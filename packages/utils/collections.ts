/** The items by their keys. Of several with the same key, the last one counts. */
export const keyBy = <Item, Key extends PropertyKey>(list: readonly Item[], key: (item: Item) => Key) =>
  Object.fromEntries(list.map(item => [key(item), item])) as Record<Key, Item>

type Falsy = null | undefined | false | 0 | 0n | ''

/** The list without its falsy items. */
export const compact = <Item>(list: readonly Item[]) =>
  list.filter((item): item is Exclude<Item, Falsy> => !!item)

/** Divides a list into groups of the given size. The last group may be smaller. */
export const chunk = <Item>(list: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  )

/** The list without duplicates. Of several items with the same key, the first one stays. */
export const uniqueBy = <Item>(list: readonly Item[], key: (item: Item) => unknown) => {
  const itemsByKey = new Map<unknown, Item>()
  for (const item of list) if (!itemsByKey.has(key(item))) itemsByKey.set(key(item), item)
  return [...itemsByKey.values()]
}
