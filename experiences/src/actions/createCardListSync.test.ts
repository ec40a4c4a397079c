/*
 * Drives the model from `createCardList` with only `getAllActions` and `markAction` mocked, so
 * that the store, the syncing and the retry limit run together as they do in the app. `start`
 * opens a list and returns a small driver around it. Requests stay pending until a test settles
 * them through that driver, which lets a test choose what happens while a load or a completion is
 * under way. Most driver methods return the driver, so steps can be chained in the order in which
 * they happen. Timers are fake and are never moved forward, so sending is triggered by leaving the
 * foreground, by closing, or by an answer that arrives.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { AppState } from 'react-native'
import { type CardListHost } from './CardListHost'
import { getCompletedIds, getCurrentStep, isBusy, isCardShown, keyOf } from './cardListState'
import { createCardList } from './createCardList'
import { getAllActions } from './getAllActions'
import { markAction, type MarkActionResult } from './markAction'
import { type ActionListEntry, actionsOf, type SingleAction } from './SingleAction'

jest.mock('./getAllActions')
jest.mock('./markAction')

const title = { id: '', defaultMessage: '' }
/**
 * `own` is spread last, so an explicit `backendId: undefined` replaces the default one. `course`
 * relies on this.
 */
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
 * A series of three steps, of which the first `done` are completed. Steps after the current one
 * have no `backendId` yet: with `done = 1`, c1 has an `endDate`, c2 is open with "backend c2", and
 * c3 is open without an id.
 */
const course = (done = 0) =>
  series(
    ...['c1', 'c2', 'c3'].map((id, index) =>
      action(id, {
        endDate: index < done ? new Date(2026, 2, 1) : undefined,
        ...(index > done && { backendId: undefined }),
      }),
    ),
  )

interface Pending<Answer> {
  resolve: (answer: Answer) => void
  reject: (error: Error) => void
}

let leaveForeground: () => void
beforeEach(() => {
  // Keeps the undo time of 2500 ms from running out during a test, which would send marked actions
  // at a moment that the test didn't choose.
  jest.useFakeTimers()
  setReportSink(() => {})
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    // Keeps the listener that `open` registers, so that a test can run `sendNow` without waiting
    // for the undo time.
    leaveForeground = () => listener('background')
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
  })
})

afterEach(() => void jest.useRealTimers())

/** Opens a list whose requests stay pending until the test answers them. */
const start = async (...entries: ActionListEntry[]) => {
  // One item for each call of `getAllActions`, in order, so its length is the number of loads
  // begun so far.
  const loads: Pending<ActionListEntry[]>[] = []
  jest
    .mocked(getAllActions)
    .mockImplementation(() => new Promise((resolve, reject) => loads.push({ resolve, reject })))
  // Keyed by the `id` of the action, in the order of sending.
  const completions = new Map<string, Pending<MarkActionResult>>()
  jest
    .mocked(markAction)
    .mockImplementation(
      (_zeltoId, sent) => new Promise((resolve, reject) => completions.set(sent!.id, { resolve, reject })),
    )
  const logViewEvent = jest.fn()
  // The client may be an empty object because the mocks ignore it, but it can't be left out:
  // `createPatientRequest` sends nothing without a client and a `zeltoId`.
  const host: CardListHost = {
    zeltoId: 'me',
    gqlClient: {} as CardListHost['gqlClient'],
    analyticsClient: { logViewEvent, logClickEvent: () => {} },
  }
  const model = createCardList({ current: host })
  const close = model.open()

  // Lets promise callbacks run to their end. Advancing by 0 ms doesn't set off the undo timer or
  // the `doneLoading` timer.
  const settlePromises = () => jest.advanceTimersByTimeAsync(0)
  const list = {
    refresh: model.refresh,
    retry: model.retry,
    // A getter, so each read of `list.state` shows the state at that moment.
    get state() {
      return { ...model.getState(), loadCount: loads.length }
    },
    load: async (...loaded: ActionListEntry[]) => {
      loads.at(-1)!.resolve(loaded)
      await settlePromises()
      return list
    },
    /** Answers an earlier load than the latest one. */
    loadLate: async (load: number, ...loaded: ActionListEntry[]) => {
      // `load` counts from 1, as `loadCount` does: load 2 is `loads[1]`.
      loads[load - 1]!.resolve(loaded)
      await settlePromises()
      return list
    },
    failToLoad: async () => {
      loads.at(-1)!.reject(new Error('Offline'))
      await settlePromises()
      return list
    },
    toggle: (id: string) => {
      model.toggleComplete(id)
      return list
    },
    send: () => {
      leaveForeground()
      return list
    },
    close,
    /** The ids of the actions whose requests are pending. */
    requestedIds: () => [...completions.keys()],
    /** The back end accepts these, and refuses the others that were sent. */
    accept: async (ids: string[], own = {}) => {
      for (const [id, { resolve, reject }] of completions)
        if (ids.includes(id)) resolve({ justMarkedId: id, refreshHH: false, ...own })
        else reject(new Error('Refused'))
      // Has to come before the wait. Once the answers are processed, `finishSending` may send
      // further actions, and clearing later would drop their pending requests.
      completions.clear()
      await settlePromises()
      return list
    },
    // Does what a card does when it has opened or closed: one call reveals one more card or, if
    // none is left, logs the views.
    settle: () => {
      model.revealNext()
      return list
    },
    shown: () => {
      const state = model.getState()
      return state.entries.filter(entry => isCardShown(state, entry)).map(keyOf)
    },
    viewed: () => logViewEvent.mock.calls.map(([, { content_id }]) => content_id),
  }
  // Without entries the first load is left pending, for tests that want to answer it themselves or
  // have it fail.
  return entries.length ? list.load(...entries) : list
}

test('the first load shows at once what is open', async () => {
  const list = await start(course(3), course(1), single('a'), series())
  // A course goes by the id of its last step, hence c3, although c2 is the step to do.
  expect(list.shown()).toEqual(['c3', 'a'])
})

test('"Done" and "Undo" send nothing', async () => {
  const list = (await start(single('a'))).toggle('a')
  expect(getCompletedIds(list.state)).toEqual(['a'])
  expect(list.shown()).toEqual(['a'])
  expect(list.toggle('a').send().state.sendingIds).toEqual([])
})

test('what is marked is sent together, and its cards close at once', async () => {
  const list = (await start(single('a'), single('b'), single('c'))).toggle('b').toggle('a').send()
  expect(list.state.sendingIds).toEqual(['b', 'a'])
  expect(list.shown()).toEqual(['c'])
  // A questionnaire may end meanwhile.
  await list.toggle('c').send().accept(['a', 'b'])
  // c was marked while a and b were on their way, so it had to wait until `finishSending` called
  // `sendMarked` again.
  expect(list.state.sendingIds).toEqual(['c'])
  // What the back end holds as complete is never sent again.
  await list.accept(['c'])
  expect(list.toggle('a').send().state.markedIds).toEqual([])
  expect(isBusy(list.state)).toBe(false)
})

test('closing the list also sends what was marked while others were being sent', async () => {
  const list = (await start(single('a'), single('b'))).toggle('a').send().toggle('b').send()
  expect(list.requestedIds()).toEqual(['a'])
  list.close()
  // b no longer waits for a, since `isClosing` lifts that rule. Its request is there as soon as
  // `close` returns, without any promise having to settle.
  expect(list.requestedIds()).toEqual(['a', 'b'])
})

test('a course goes on to its next step without a load, and after its last step with one', async () => {
  const list = (await start(course(1))).toggle('c2')
  const stepInView = () => getCurrentStep(list.state, list.state.entries[0]!)
  expect(stepInView()).toBe(1)
  // The card moves on when the sending starts, before the back end has answered.
  expect(list.send() && stepInView()).toBe(2)
  await list.accept(['c2'], { nextBackendId: 'new' })
  expect(actionsOf(list.state.entries[0]!)[2]).toMatchObject({ id: 'c3', backendId: 'new' })
  expect(list.state).toMatchObject({ loadCount: 1, isLoading: false, isNewHabitShown: false })

  await list.toggle('c3').send().accept(['c3'], { refreshHH: true })
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: true, isNewHabitShown: true })
  await list.load(series(action('d1')))
  expect(list.shown()).toEqual([])
  expect(list.settle().shown()).toEqual(['d1'])
})

test('a load that fails is tried once more before the person hears of it', async () => {
  const list = await (await start()).failToLoad()
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: true, isErrorShown: false })
  await list.failToLoad()
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: false, isErrorShown: true })
  list.retry()
  expect(list.state).toMatchObject({ loadCount: 3, isLoading: true, isErrorShown: false })

  // From here on the cards appear one after another.
  await list.load(single('a'), single('b'))
  // The load that succeeds is the third one, and `load` fills `revealedKeys` only for the very
  // first.
  expect(list.shown()).toEqual([])
  expect(list.settle().shown()).toEqual(['a'])
  expect(list.settle().shown()).toEqual(['a', 'b'])
})

test('the known cards stay on show when they can not be loaded anew', async () => {
  const list = (await start(single('a'))).settle()
  // The second round starts with the error still on show: unlike `retry`, `refresh` leaves it
  // there until a load succeeds.
  for (const isErrorShown of [false, true]) {
    list.refresh()
    expect(list.state).toMatchObject({ isErrorShown, isLoading: true })
    await list.failToLoad()
    await list.failToLoad()
    expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false })
    expect(list.shown()).toEqual(['a'])
  }
  list.refresh()
  await list.load(single('a'))
  expect(list.state.isErrorShown).toBe(false)
})

test('a completion that could not be sent is kept until the back end has it', async () => {
  const list = (await start(single('a'), single('b'), course())).toggle('a').toggle('b').toggle('c1').send()
  // The requests for b and c1 fail, so both are marked again, and `startOver` empties the list
  // before it loads.
  await list.accept(['a'])
  expect(list.state).toMatchObject({ entries: [], isLoading: true, isErrorShown: false })
  // What the server has completed in spite of the failure isn't sent again.
  await list.load(single('b'), course(1))
  expect(list.state.sendingIds).toEqual(['b'])

  // The second failure is told. The card is there again, and can be undone.
  await list.accept([])
  // `startOver` has also emptied `revealedKeys`, so each of the two cards needs a call of its own.
  list.settle().settle()
  // The load in between succeeded, but it didn't call `allowRetry` because b was still marked.
  // That makes this the second failure in a row.
  expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false, markedIds: ['b'] })
  expect(list.shown()).toEqual(['b', 'c3'])

  list.retry()
  await list.load(single('b'))
  expect(list.state.sendingIds).toEqual(['b'])
  await list.accept(['b'])
  expect(list.state).toMatchObject({ isErrorShown: false, markedIds: [], sendingIds: [] })
})

test('a refresh keeps what is marked, and knows what was completed meanwhile', async () => {
  const list = (await start(single('a'), single('b'))).toggle('a')
  list.refresh()
  expect(list.state.loadCount).toBe(2)
  list.refresh()
  expect(list.state.loadCount).toBe(2)
  // The app leaves the foreground while it is loading.
  expect(list.send().state.sendingIds).toEqual(['a'])
  // The answer may be older than the completion, so the list is loaded again.
  await list.accept(['a'])
  expect(list.state).toMatchObject({ loadCount: 3, isLoading: true })
  await list.loadLate(2, single('a'))
  // Load 3 has superseded load 2, so the late answer, in which a is still open, is dropped.
  expect(list.shown()).toEqual(['b'])
  await list.load(single('b'))
  expect(list.shown()).toEqual(['b'])
})

test('a refresh that comes while the list is busy is made up for, once', async () => {
  const list = await start()
  list.refresh()
  list.refresh()
  // This answer may be older than the change that the refresh is for.
  await list.load(single('a'), single('b'))
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: true })
  await list.load(single('a'))
  // Two refreshes cost one extra load: they set the same flag, and `load` clears it when it
  // begins.
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: false })

  list.toggle('a').send().refresh()
  await list.accept(['a'])
  expect(list.state).toMatchObject({ loadCount: 3, isLoading: true })
  await list.load()
  expect(list.state).toMatchObject({ loadCount: 3, isLoading: false })
})

test('each action is viewed once, and again after a refresh', async () => {
  const list = await start(course(1), single('a'))
  expect(list.viewed()).toEqual([])
  // Only the first step without an `endDate` counts as viewed in a course, so c3 isn't logged.
  expect(list.settle().viewed()).toEqual(['c2', 'a'])
  expect(list.settle().viewed()).toEqual(['c2', 'a'])
  list.refresh()
  // The new load is still pending here. `refresh` clears `viewedIds` at once and keeps the known
  // cards, so they are logged again without an answer.
  expect(list.settle().viewed()).toEqual(['c2', 'a', 'c2', 'a'])
})

test('what is completed while the list is empty is kept until it is loaded', async () => {
  const list = await (await start()).failToLoad()
  expect(list.toggle('a').toggle('gone').send().state.sendingIds).toEqual([])
  await list.load(single('a'), single('b'))
  // "gone" isn't among the loaded actions, so `load` drops it from the marked ones and sends a
  // alone.
  expect(list.state).toMatchObject({ sendingIds: ['a'], markedIds: [] })
})

test('a list that could not be loaded during a sending is loaded after it', async () => {
  const list = (await start(single('a'), single('b'))).toggle('a')
  list.refresh()
  await list.send().failToLoad()
  await list.failToLoad()
  expect(list.state).toMatchObject({ isErrorShown: true, isLoading: false })
  await list.accept(['a'])
  // `finishSending` reads `isErrorShown` before it clears it, and takes a shown error as a sign
  // that the list is outdated.
  expect(list.state).toMatchObject({ isErrorShown: false, isLoading: true })
})

test('what follows a questionnaire in a course is known after a load', async () => {
  // The answer has no `nextBackendId`, just as `markAction` gives none for a questionnaire. c2 was
  // loaded without a `backendId`, so a load has to supply it.
  const list = await (await start(course())).toggle('c1').send().accept(['c1'])
  expect(list.state).toMatchObject({ loadCount: 2, isLoading: true })
})
