/*
 * Runs the hook without a table and checks the order of the rows and the identity of the icon
 * component. The rows are chosen so that a simpler sort would fail: one name begins with an
 * accented letter, one age is missing and two rows have the same `isNew`.
 */
import { act, renderHook } from '@testing-library/react-native'
import { boolComparators, numberComparators, stringComparators } from '../../hooks/comparators'
import { useSortableTable } from './useSortableTable'

interface Person {
  name: string
  age?: number
  isNew: boolean
}
const PEOPLE: Person[] = [
  { name: 'Zoe', age: 40, isNew: false },
  { name: 'ángel', isNew: true },
  { name: 'Bea', age: 9, isNew: false },
]
const sorts = { name: stringComparators, age: numberComparators, isNew: boolComparators }

test('each press on a heading sorts the rows, and the same one turns them round', () => {
  const { result } = renderHook(() => useSortableTable({ data: PEOPLE, initialSortedBy: 'name', sorts }))
  // Reads `result.current` anew on each call, because a sort makes the hook return a new object.
  const names = () => result.current.sortedData.map(({ name }) => name).join(' ')
  const sortBy = (key: keyof Person) => {
    act(() => result.current.updateSort(key))
    return names()
  }
  // Compared by character code, "ángel" would come after "Zoe".
  expect(names()).toBe('ángel Bea Zoe')
  expect(sortBy('name')).toBe('Zoe Bea ángel')
  // Whoever has no age comes last in both directions.
  expect([sortBy('age'), sortBy('age')]).toEqual(['Bea Zoe ángel', 'Zoe Bea ángel'])
  // Equal rows keep the order of the data.
  expect([sortBy('isNew'), sortBy('isNew')]).toEqual(['Zoe Bea ángel', 'ángel Zoe Bea'])
})

test('rows that are lists are sorted by their first column, too', () => {
  const data: [string, number][] = [
    ['Zoe', 40],
    ['Bea', 9],
  ]
  // The key of the first column is 0, which is falsy: a check for truthiness would take it for no
  // sort at all and leave Zoe first.
  const { result } = renderHook(() =>
    useSortableTable({ data, initialSortedBy: 0, sorts: [stringComparators, numberComparators] }),
  )
  expect(result.current.sortedData.map(([name]) => name)).toEqual(['Bea', 'Zoe'])
})

test('the icon stays the same component until the sort changes', () => {
  const { result, rerender } = renderHook(() => useSortableTable({ data: PEOPLE, sorts }))
  const { SortIcon } = result.current
  // A new component type would make React unmount and mount the icon in each heading, so a render
  // without a change of sort has to keep it.
  rerender({})
  expect(result.current.SortIcon).toBe(SortIcon)
  act(() => result.current.updateSort('age'))
  expect(result.current.SortIcon).not.toBe(SortIcon)
})
