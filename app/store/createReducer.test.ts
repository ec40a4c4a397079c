import { ActionType } from './actionTypes'
import { createReducer } from './createReducer'
import { creator, setter } from './creator'

interface State {
  count: number
  name: string | null
}
const initial: State = { count: 0, name: null }
const add = creator(ActionType.ALERT_SUCCESS, (by: number) => ({ by }))
const clear = creator(ActionType.LOGOUT)
const setName = setter<string>(ActionType.SET_ZELTO_ID)

test('a slice changes the fields that are given, and nothing for other actions', () => {
  const reduce = createReducer(initial, mergeOn => {
    mergeOn(add, ({ by }, state) => (by ? { count: state.count + by } : state))
    mergeOn([clear, setName], () => ({ name: null }))
  })
  const state = reduce({ count: 1, name: 'a' }, add(2))
  expect(state).toEqual({ count: 3, name: 'a' })
  expect(reduce(state, setName('b'))).toEqual({ count: 3, name: null })
  for (const action of [add(0), { type: 'other' }]) expect(reduce(state, action)).toBe(state)
})

// The compiler checks this test: it reports each `@ts-expect-error` whose next line has no error.
test('two changes for one action are a mistake, and the compiler finds the others', () => {
  expect(() =>
    createReducer(initial, mergeOn => {
      mergeOn(clear, () => ({ count: 0 }))
      mergeOn(clear, () => ({ name: null }))
    }),
  ).toThrow('LOGOUT')

  createReducer(initial, mergeOn => {
    // @ts-expect-error a field of the action that it doesn't have
    mergeOn(add, ({ amount }) => ({ count: amount }))
    // @ts-expect-error a field that the slice doesn't have
    mergeOn(setName, ({ payload }) => ({ nmae: payload }))
  })
  createReducer(initial, mergeOn => {
    // @ts-expect-error a value of another type
    mergeOn(add, ({ by }) => ({ name: by }))
    // @ts-expect-error a value that may be absent
    mergeOn(setName, () => ({ count: [1].at(0) }))
    // @ts-expect-error a type in place of a creator
    mergeOn(ActionType.AUTH_REQUEST, () => ({ count: 0 }))
  })
  // @ts-expect-error a type that isn't in the table
  creator('ALERT_SUCESS')
  // @ts-expect-error a creator without its value
  setName()
  // @ts-expect-error a creator with a value of another type
  add('1')
})
