/*
 * Checks the rules of the card list as a plain sequence of events, without timers, network or
 * rendering. A test builds entries, lets `start` load them, and feeds events to `reduceCardList`,
 * each of which replaces the state that the next one works on. The expectations read that state
 * directly or through selectors, often as the keys of the cards on show. Nothing happens by
 * itself, so the order of the calls in a chain is what is tested.
 */
import {
  type CardListEvent,
  completedIds,
  firstCardListState,
  isBusy,
  isShown,
  keyOf,
  reduceCardList,
  stepOf,
} from './cardListState'
import { type ActionListEntry, actionsOf, type SingleAction } from './SingleAction'

const at = new Date(2026, 2, 1)
const title = { id: '', defaultMessage: '' }
const action = (id: string, own?: Partial<SingleAction>): SingleAction => ({
  id,
  contentId: id,
  backendId: `backend ${id}`,
  title,
  ...own,
})
const single = (id: string): ActionListEntry => ({ singleAction: action(id) })
const series = (...actions: SingleAction[]): ActionListEntry => ({
  actionSeries: { id: 'series', backendId: 'series', title, actions },
})
/**
 * The first `done` steps are complete, the next one can be sent, and those after it have no
 * `backendId` yet. So `course(1)` has c1 complete, c2 open with "backend c2", and c3 still waiting
 * for its id.
 */
const course = (done = 0) =>
  series(
    ...['c1', 'c2', 'c3'].map((id, index) =>
      action(id, { endDate: index < done ? at : undefined, ...(index > done && { backendId: undefined }) }),
    ),
  )

/** A list on which events happen one after another. */
const start = (...entries: ActionListEntry[]) => {
  let state = firstCardListState
  const list = {
    get state() {
      return state
    },
    on: (event: CardListEvent) => {
      state = reduceCardList(state, event)
      return list
    },
    // Takes the number of the load from the state, so this counts as the answer to the latest
    // load. A late answer has to be sent through `on` with its own number.
    load: (...loaded: ActionListEntry[]) => list.on({ type: 'loaded', load: state.load, entries: loaded }),
    failToLoad: () => list.on({ type: 'loadFailed', load: state.load }),
    toggle: (id: string) => list.on({ type: 'toggled', id }),
    send: () => list.on({ type: 'due' }),
    /** The back end has accepted these, and knows the next step. The others fail. */
    accept: (ids: string[], own = {}) =>
      list.on({ type: 'sent', at, results: ids.map(id => ({ justMarkedId: id, refreshHH: false, ...own })) }),
    settle: () => list.on({ type: 'atRest' }),
    shown: () => state.entries.filter(entry => isShown(state, entry)).map(keyOf),
  }
  return entries.length ? list.load(...entries) : list
}

// The key of a series is the id of its last step, so "c3" is the card of `course(1)`, although its
// open step is c2. The complete course has the same key but no card, and neither has the series
// without actions.
test('the first load shows at once what is open', () => {
  const list = start(course(3), course(1), single('a'), series())
  expect(list.shown()).toEqual(['c3', 'a'])
})

test('"Done" and "Undo" send nothing', () => {
  const list = start(single('a')).toggle('a')
  expect(completedIds(list.state)).toEqual(['a'])
  expect(list.shown()).toEqual(['a'])
  expect(list.toggle('a').send().state.sending).toEqual([])
})

test('what is marked is sent together, and its cards close at once', () => {
  const list = start(single('a'), single('b'), single('c')).toggle('b').toggle('a').send()
  // In the order of the presses, not of the list.
  expect(list.state.sending).toEqual(['b', 'a'])
  expect(list.shown()).toEqual(['c'])
  // A questionnaire may end meanwhile.
  list.toggle('c').send().accept(['a', 'b'])
  expect(list.state.sending).toEqual(['c'])
  // What the back end holds as complete is never sent again.
  expect(list.accept(['c']).toggle('a').send().state.marked).toEqual([])
  expect(isBusy(list.state)).toBe(false)
})

test('a course goes on to its next step without a load, and after its last step with one', () => {
  const list = start(course(1)).toggle('c2')
  const stepInView = () => stepOf(list.state, list.state.entries[0]!)
  expect(stepInView()).toBe(1)
  // `send` returns the list, which is truthy, so `&&` just runs one after the other. The card goes
  // on to index 2 before any answer has arrived.
  expect(list.send() && stepInView()).toBe(2)
  list.accept(['c2'], { nextBackendId: 'new' })
  expect(actionsOf(list.state.entries[0]!)[2]).toMatchObject({ id: 'c3', backendId: 'new' })
  expect(list.state).toMatchObject({ load: 1, isLoading: false, isNewHabitShown: false })

  list.toggle('c3').send().accept(['c3'], { refreshHH: true })
  expect(list.state).toMatchObject({ load: 2, isLoading: true, isNewHabitShown: true })
  const next = series(action('d1'))
  expect(list.load(next).shown()).toEqual([])
  expect(list.settle().shown()).toEqual(['d1'])
})

test('a load that fails is tried once more before the person hears of it', () => {
  // `failToLoad` reads the current number, so load 1 fails here and load 2 below. The second
  // failure in a row ends the loading.
  const list = start().failToLoad()
  expect(list.state).toMatchObject({ load: 2, isLoading: true, isErrorShown: false })
  expect(list.failToLoad().state).toMatchObject({ load: 2, isLoading: false, isErrorShown: true })
  list.on({ type: 'retried' })
  expect(list.state).toMatchObject({ load: 3, isLoading: true, isErrorShown: false })

  // From here on the cards appear one after another.
  list.load(single('a'), single('b'))
  expect(list.shown()).toEqual([])
  expect(list.settle().shown()).toEqual(['a'])
  expect(list.settle().shown()).toEqual(['a', 'b'])
})

test('the known cards stay on show when they can not be loaded anew', () => {
  const list = start(single('a')).settle()
  // In the first pass the refresh starts without an error, in the second the error of the first
  // pass is still there. A refresh leaves it on show, and the successful load after the loop
  // removes it.
  for (const isErrorShown of [false, true]) {
    expect(list.on({ type: 'refreshed' }).state).toMatchObject({ isErrorShown, isLoading: true })
    list.failToLoad().failToLoad()
    expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false })
    expect(list.shown()).toEqual(['a'])
  }
  expect(list.on({ type: 'refreshed' }).load(single('a')).state.isErrorShown).toBe(false)
})

test('a completion that could not be sent is kept until the back end has it', () => {
  const list = start(single('a'), single('b'), course()).toggle('a').toggle('b').toggle('c1').send()
  // b and c1 aren't among the results, so they have failed. The load that follows tells which of
  // them the server holds after all: c1, which is complete in `course(1)`, but not b.
  list.accept(['a'])
  expect(list.state).toMatchObject({ entries: [], isLoading: true, isErrorShown: false })
  // What the server has completed in spite of the failure isn't sent again.
  expect(list.load(single('b'), course(1)).state.sending).toEqual(['b'])

  // The second failure is told. The card is there again, and can be undone.
  list.accept([]).settle().settle()
  expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false, marked: ['b'] })
  expect(list.shown()).toEqual(['b', 'c3'])

  list.on({ type: 'retried' }).load(single('b'))
  expect(list.state.sending).toEqual(['b'])
  expect(list.accept(['b']).state).toMatchObject({ isErrorShown: false, marked: [], sending: [] })
})

test('a refresh keeps what is marked, and knows what was completed meanwhile', () => {
  const list = start(single('a'), single('b')).toggle('a').on({ type: 'refreshed' })
  expect(list.state.load).toBe(2)
  expect(list.on({ type: 'refreshed' }).state.load).toBe(2)
  // The app leaves the foreground while it is loading.
  expect(list.send().state.sending).toEqual(['a'])
  // The answer may be older than the completion, so the list is loaded again.
  expect(list.accept(['a']).state).toMatchObject({ load: 3, isLoading: true })
  // The number 2 is given by hand, since `load` would send 3. This late answer still lists a as
  // open; if it were taken, the completed card would come back.
  expect(list.on({ type: 'loaded', load: 2, entries: [single('a')] }).shown()).toEqual(['b'])
  expect(list.load(single('b')).shown()).toEqual(['b'])
})

test('each action is viewed once, and again after a refresh', () => {
  const list = start(course(1), single('a'))
  expect(list.state.viewed).toEqual([])
  const { state } = list.settle()
  expect(state.viewed).toEqual(['c2', 'a'])
  expect(list.settle().state).toBe(state)
  expect(list.on({ type: 'refreshed' }).state.viewed).toEqual([])
})

test('what is completed while the list is empty is kept until it is loaded', () => {
  const list = start().failToLoad()
  // Nothing is listed yet, so neither id can be sent. After the load a is sent, and "gone" is
  // dropped since no entry has it.
  expect(list.toggle('a').toggle('gone').send().state.sending).toEqual([])
  expect(list.load(single('a'), single('b')).state).toMatchObject({ sending: ['a'], marked: [] })
})

test('a list that could not be loaded during a sending is loaded after it', () => {
  const list = start(single('a'), single('b')).toggle('a').on({ type: 'refreshed' }).send()
  list.failToLoad().failToLoad()
  expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false })
  expect(list.accept(['a']).state).toMatchObject({ isErrorShown: false, isLoading: true })
})

test('what follows a questionnaire in a course is known after a load', () => {
  // `accept` passes no `nextBackendId` here, as after a questionnaire, so c2 can't be completed
  // until a load brings its id.
  const list = start(course()).toggle('c1').send().accept(['c1'])
  expect(list.state).toMatchObject({ load: 2, isLoading: true })
})
