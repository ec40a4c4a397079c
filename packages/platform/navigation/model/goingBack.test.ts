/*
 * Compares swiping back with closing a screen when the stack has changed in between. Both
 * functions get the same immutable state, so neither result affects the other.
 */
import { createStack } from './createItem'
import { afterSwipeBack, withoutScreen } from './goingBack'
import { EMPTY_STATE, type StackItem } from './items'

const stack = (...ids: string[]) =>
  createStack({ stack: { children: ids.map(id => ({ component: { id, name: id } })) } })
const idsOn = ({ children }: StackItem) => children.map(({ id }) => id).join()

// After the label come the ids before, the id to remove, and the ids left by `afterSwipeBack` and
// by `withoutScreen`. For `a,b,c` and `b`, the former filters out one screen, and the latter cuts
// the stack at index 1.
test.each([
  ['the top screen', 'a,b', 'b', 'a', 'a'],
  ['a screen above which another one has opened meanwhile', 'a,b,c', 'b', 'a,c', 'a'],
  ['a screen below which the first one was removed meanwhile', 'b,c', 'b', 'c', 'b,c'],
  ['the only screen', 'b', 'b', 'b', 'b'],
])(
  'a swipe removes only what was swiped, and closing a screen all above it: %s',
  (_, before, id, ...after) => {
    const root = stack(...before.split(','))
    const { key } = root.children.find(screen => screen.id === id)!
    const state = { ...EMPTY_STATE, root }
    const results = [afterSwipeBack, withoutScreen].map(close => idsOn(close(state, key).root as StackItem))
    expect(results).toEqual(after)
  },
)

test('a swiped modal leaves the one that has opened above it meanwhile', () => {
  const modals = [stack('journey'), stack('guidance')]
  expect(afterSwipeBack({ ...EMPTY_STATE, modals }, modals[0]!.key).modals).toEqual([modals[1]])
})
