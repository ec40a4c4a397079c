/*
 * Runs both parts of the health history as a person would, by pressing buttons and typing, against
 * a portal that is kept in memory. `open` renders a flow in a host whose save mock, status request
 * and refresh share one variable, `stored`, and returns the mocks for the tests to check. Time is
 * faked and moves only when `settle` or a test advances it, which the tests of double presses,
 * slow saves and the page of thanks rely on. `open` also uses up the refresh made on opening, so
 * that tests count from zero afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { callArrowHandlers } from '@zelto/platform/backButton'
import { dismissAllModals, registerComponents, showModal } from '@zelto/platform/navigation'
import { designTokens } from '@zelto/tokens/designTokens'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { formatResponse } from '@zelto/utils/keyCase'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { type ComponentProps, useState } from 'react'
import { actionContentIds } from '../contentIds'
import { EnrollmentDefaults } from '../contexts/EnrollmentContext'
import { initialSteps, StepStatus } from '../contexts/enrollmentSteps'
import { FeatureFlagDefaults } from '../contexts/FeatureFlagContext'
import { requestDefaults, RequestProvider } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { AboutYou } from './AboutYou'
import { RoviviProfile } from './RoviviProfile'

type Context = ComponentProps<typeof RoviviHistoryContext.Provider>['value']

/**
 * Makes one page for each key, with a single text question on it. So `form('city', 'zip')` has
 * "Next" on its first page and "Submit" on its second. The labels are message keys: `zip` is found
 * as "Zip Code".
 */
const form = (...keys: string[]): DynamicFormSchema => ({
  heading: 'aboutYouHeader',
  pages: keys.map(key => ({ sections: [{ questions: [{ key, type: 'text', label: key }] }] })),
})

/**
 * Has neither buttons nor questions, so here only the timer of `RoviviProfile` can end it.
 */
const thanks: DynamicFormSchema = {
  heading: 'yourRoviviProfile',
  pages: [{ heading: 'thanksForSubmittingYourInfoNoName', hideActionButtons: true, sections: [] }],
}

const settle = (change = () => {}) =>
  act(async () => {
    change()
    // Lets pending promises and short timers finish. The length matters: two presses in a row stay
    // well within the 500 ms of a double press, and a save that takes 15 ms is still under way
    // after one call.
    await jest.advanceTimersByTimeAsync(10)
  })
const press = (name: string) => settle(() => fireEvent.press(screen.getByRole('button', { name })))
const type = (label: string, text: string) =>
  settle(() => fireEvent.changeText(screen.getByLabelText(label), text))

interface Host {
  Flow?: typeof AboutYou
  history?: RoviviHistoryTask
  flag?: string
  context?: Partial<Context>
  epGet?: () => Promise<unknown>
  refresh?: jest.Mock
}

const formSchemas = { aboutYou: form('city', 'zip'), roviviProfile: form('city', 'zip') }

/** A host whose next refresh says that the history is complete as soon as that was sent. */
const open = async ({
  Flow = AboutYou,
  history = {},
  flag = 'accelerated',
  context,
  epGet,
  refresh = jest.fn(),
}: Host = {}) => {
  let stored = history
  const save = jest.fn<Promise<any>, [any]>(async body => {
    // Merges the body into what is stored: a key that isn't sent keeps its old value, while one
    // sent as null loses it.
    stored = { ...stored, ...formatResponse<RoviviHistoryTask>(body) }
    return {}
  })
  const afterSubmit = jest.fn()
  // `context` is spread after these, so a function that a test passes there replaces the mock, and
  // the returned mock then records nothing. `assignSeries` rejects by default, which shows that
  // the flow ends without it, too.
  const calls = {
    navigateTo: jest.fn(),
    retrieveAndCompleteActions: jest.fn(async () => {}),
    hasAction: async () => true,
    assignActions: jest.fn(async () => {}),
    assignSeries: jest.fn(() => Promise.reject(new Error('Offline'))),
    updateRoviviHistory: save,
  }
  const App = () => {
    const [steps, setSteps] = useState(initialSteps)
    const [roviviHistory, setRoviviHistory] = useState<RoviviHistoryTask | null>(history)
    const statusRetriever = async () => {
      // Comes first, so that a `refresh` that throws makes the retrieval reject before the steps
      // change.
      refresh()
      // The last body counts as well, because a test may replace the implementation of the save.
      // `stored` then learns nothing of what was sent.
      const isComplete = stored.isComplete || save.mock.lastCall?.[0].is_complete
      if (isComplete) setSteps({ ...steps, roviviHistory: StepStatus.COMPLETE })
    }
    const clientFeatureFlags = { ...FeatureFlagDefaults.clientFeatureFlags, streamlinedEnrollmentFlag: flag }
    const value: Context = {
      ...EnrollmentDefaults,
      ...FeatureFlagDefaults,
      applicantTasks: {},
      retrieveFormSchema: async () => {},
      retrieveEligibilityFormSchema: async () => {},
      formSchemas,
      clientFeatureFlags,
      user: { zeltoId: 'ana' },
      opsTasks: { deployment: { deploymentKey: 'employer' } },
      roviviHistory,
      setRoviviHistory,
      steps,
      setSteps,
      statusRetriever,
      ...calls,
      ...context,
    }
    return (
      <ZeltoContext theme={designTokens.base}>
        <RequestProvider
          {...requestDefaults}
          epGet={async path =>
            path === '/all-enrollment-statuses' ? { tasks: { roviviHistory: stored } } : epGet?.()
          }
          on401Exception={() => {}}
        >
          <RoviviHistoryContext.Provider value={value}>
            <Flow env="LOCALHOST" isMobile onChange={() => {}} afterSubmit={afterSubmit} />
          </RoviviHistoryContext.Provider>
        </RequestProvider>
      </ZeltoContext>
    )
  }
  render(<App />)
  await settle()
  // Opening a flow loads the status once. The mock is cleared after this check, but keeps its
  // implementation, so a test sees only later refreshes.
  expect(refresh).toHaveBeenCalledTimes(1)
  refresh.mockClear()
  return {
    ...calls,
    afterSubmit,
    refresh,
    /** What another device stores meanwhile. */
    storeElsewhere: (changed: RoviviHistoryTask) => {
      // Changes only what the portal has. The state in `App` keeps the old answers, so the form
      // can learn of the new ones only through a request.
      stored = { ...stored, ...changed }
    },
  }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('all answers go out with each page, as the portal keeps them; an emptied one takes the old one away', async () => {
  const history = { isComplete: false, city: 'Reno', homeZip: '89501', age: 47, had: true, pcp: null }
  const { updateRoviviHistory } = await open({ history })
  await type('City', '')
  await press('Next')
  await type('Zip Code', '')
  await press('Submit')
  // `homeState` and `employerId` aren't in the history above. The flow adds them, the second from
  // the deployment key of the host. `pcp` is null and therefore left out.
  const known = { homeZip: '89501', homeState: 'NV', employerId: 'employer', age: '47', had: true }
  // The portal has a city at first, so emptying it sends null. At the second save it has none any
  // more, so the key is left out, as is the zip, which was never stored. "Submit" still sends
  // `is_complete: false`, since this part isn't the last form.
  expect(updateRoviviHistory.mock.calls).toEqual([
    [{ ...known, city: null, is_complete: false }],
    [{ ...known, is_complete: false }],
  ])
})

test.each([400, 422])(
  'if an emptied answer is refused with %d, the old one stays, and shows again',
  async status => {
    const { updateRoviviHistory } = await open({ history: { city: 'Reno', homeState: 'NV' } })
    // Refuses the first attempt only. The second one reaches the normal implementation.
    updateRoviviHistory.mockRejectedValueOnce({ status })
    await type('City', '')
    await press('Next')
    const known = { homeState: 'NV', employerId: 'employer', is_complete: false }
    // One press leads to two saves: after the refusal the same answers go out without `city`, so
    // the other answers aren't lost along with it.
    expect(updateRoviviHistory.mock.calls).toEqual([[{ ...known, city: null }], [known]])
    await press('Back')
    expect(screen.getByLabelText('City')).toHaveProp('value', 'Reno')
  },
)

test('what another device has stored since isn’t undone, and ends the flow if nothing is left to do', async () => {
  const { updateRoviviHistory, storeElsewhere, refresh, afterSubmit } = await open({
    history: { city: 'Reno', age: 47 },
  })
  // Happens after the form has opened with "Reno", so the form is out of date when "Next" is
  // pressed.
  storeElsewhere({ city: 'Elko', age: 48, isComplete: true })
  await type('City', 'Rno')
  await press('Next')
  // Nobody sends what they haven't seen.
  expect(updateRoviviHistory).not.toHaveBeenCalled()
  screen.getByText(/^Your answers were changed on another device/)
  // The message is at the top of the page. Phones scroll there when this is called.
  expect(afterSubmit).toHaveBeenCalledTimes(1)
  expect(screen.getByLabelText('City')).toHaveProp('value', 'Elko')
  await press('Next')
  // The history can be submitted only once.
  const sent = { city: 'Elko', age: '48', employerId: 'employer' }
  // The body has no `is_complete` at all here, as the other device has already completed the
  // history.
  expect(updateRoviviHistory.mock.calls).toEqual([[sent]])
  expect(refresh).toHaveBeenCalledTimes(1)
})

test('only the last page waits until it is saved, and an error goes with the next save that works', async () => {
  const { updateRoviviHistory, navigateTo } = await open()
  // On a page before the last, a failed save still opens the next page, which then shows the
  // error.
  updateRoviviHistory.mockRejectedValueOnce({ status: 400 })
  await press('Next')
  screen.getByText(/^Please review your responses/)
  // The session has ended.
  updateRoviviHistory.mockResolvedValueOnce(undefined)
  // A save that resolves to undefined counts as failed, too. On the last page that keeps the flow
  // open.
  await press('Submit')
  screen.getByText(/Please retry/)
  expect(navigateTo).not.toHaveBeenCalled()
  await press('Submit')
  expect(screen.queryByText(/Please retry/)).toBeNull()
  expect(navigateTo.mock.calls).toEqual([['/enrollment/rovivi-profile']])
})

/** Keeps the answer to the next save back, until the function is called that it gives. */
const holdAnswer = (save: jest.Mock<Promise<any>, [any]>) => {
  let answer = () => {}
  // Taken before the override below, which serves one save only. The body is stored after the
  // release, so until then the portal still has the older answers.
  const store = save.getMockImplementation()!
  save.mockImplementationOnce(async body => {
    await new Promise<void>(resolve => (answer = resolve))
    return store(body)
  })
  // Reads `answer` when it is called. The variable gets its real function only once the save has
  // started, so returning `answer` itself would hand out the empty one.
  return () => settle(() => answer())
}

/** Goes back from the second page while it is being saved. */
const goBackDuringSave = async () => {
  // Needs three pages, so that the second one isn't the last and is left with "Next".
  const { updateRoviviHistory } = await open({
    context: { formSchemas: { aboutYou: form('city', 'zip', 'name') } },
  })
  await press('Next')
  const answer = holdAnswer(updateRoviviHistory)
  await press('Next')
  await press('Back')
  return { updateRoviviHistory, answer }
}

test('the back button opens the previous page, but not below a modal, and a double press doesn’t leave the form', async () => {
  await open()
  await press('Next')
  const pressBack = async () => {
    let isHandled = false
    await settle(() => (isHandled = callArrowHandlers()))
    return isHandled
  }
  registerComponents({ Modal: () => null })
  await settle(() => void showModal({ component: { name: 'Modal' } }))
  // While a modal covers the form, its handler isn't registered, so nobody handles the press.
  expect(await pressBack()).toBe(false)
  await settle(() => void dismissAllModals())
  expect(await pressBack()).toBe(true)
  screen.getByLabelText('City')
  // The first page is open already, but only about 10 ms have passed since the last press, so this
  // one is swallowed. After another 500 ms the same press returns false, which lets the form
  // close.
  expect(await pressBack()).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(await pressBack()).toBe(false)
})

test('an answer that comes after "Back" leads nobody on', async () => {
  const { answer } = await goBackDuringSave()
  await answer()
  expect(screen.getByLabelText('City')).toBeTruthy()
})

test('a save waits for the one before it, whose older answers could arrive last', async () => {
  const { updateRoviviHistory, answer } = await goBackDuringSave()
  await type('City', 'Reno')
  await press('Next')
  // These two are the saves of the first page and of the second, which is still held back. The
  // third is queued and hasn't reached the mock.
  expect(updateRoviviHistory).toHaveBeenCalledTimes(2)
  await answer()
  expect(updateRoviviHistory).toHaveBeenCalledTimes(3)
  expect(updateRoviviHistory).toHaveBeenLastCalledWith(expect.objectContaining({ city: 'Reno' }))
})

test('no error is left of a save if the one that waited for it has worked', async () => {
  const { updateRoviviHistory } = await open({
    context: { formSchemas: { aboutYou: form('city', 'zip', 'name') } },
  })
  await press('Next')
  let refuse = () => {}
  updateRoviviHistory.mockImplementationOnce(
    () => new Promise((_resolve, reject) => (refuse = () => reject({ status: 500 }))),
  )
  await press('Next')
  await press('Back')
  await press('Next')
  // The press before this has already cleared the error once, when its save was queued. The
  // refusal sets it again, so only the clearing after the queued save has worked can remove it.
  await settle(() => refuse())
  expect(updateRoviviHistory).toHaveBeenCalledTimes(3)
  expect(screen.queryByText(/Please retry/)).toBeNull()
})

test('a form that is opened anew waits for a save that the last one has left under way', async () => {
  const log: string[] = []
  const { updateRoviviHistory } = await open()
  updateRoviviHistory.mockImplementationOnce(async () => {
    await new Promise(resolve => setTimeout(resolve, 15))
    log.push('saved')
    return {}
  })
  await press('Next')
  // 10 of the 15 ms have passed, so the save outlives its form. The second `open` has its own
  // mocks and its own `stored`; what the two forms share is the queue of requests.
  screen.unmount()
  await open({ refresh: jest.fn(() => void log.push('loaded')) })
  expect(log).toEqual(['saved', 'loaded'])
})

test('what is typed while a page is being saved stays on show, and is sent with the next press', async () => {
  const { updateRoviviHistory } = await open()
  const answer = holdAnswer(updateRoviviHistory)
  await type('City', 'Rno')
  await press('Next')
  await type('City', 'Reno')
  await answer()
  // Without this pause the button would take the next press for the second half of a double press.
  await act(() => jest.advanceTimersByTimeAsync(DOUBLE_PRESS_MS))
  await press('Next')
  expect(updateRoviviHistory.mock.calls.map(([{ city }]) => city)).toEqual(['Rno', 'Reno'])
  expect(screen.getByLabelText('Zip Code')).toBeTruthy()
})

test('what another device stores while a page is being saved is on the next one', async () => {
  const { updateRoviviHistory } = await open({ history: { city: 'Reno' } })
  // Replaces the implementation that stores, so the zip can reach the next page only through this
  // response.
  updateRoviviHistory.mockResolvedValueOnce({ city: 'Reno', zip: '89501' })
  await press('Next')
  expect(screen.getByLabelText('Zip Code')).toHaveProp('value', '89501')
})

test('a page that is sent twice undoes nothing that another device has stored for other pages', async () => {
  const { updateRoviviHistory, storeElsewhere } = await open({ history: { city: 'Reno', zip: '89501' } })
  // The zip belongs to the other page, so the first one is saved without having to be checked
  // again, unlike in the test where the city itself has changed.
  storeElsewhere({ zip: '89801' })
  const answer = holdAnswer(updateRoviviHistory)
  await type('City', 'Elk')
  await press('Next')
  await type('City', 'Elko')
  await answer()
  await act(() => jest.advanceTimersByTimeAsync(DOUBLE_PRESS_MS))
  await press('Next')
  expect(updateRoviviHistory.mock.calls.map(([{ city, zip }]) => [city, zip])).toEqual([
    ['Elk', '89801'],
    ['Elko', '89801'],
  ])
})

test('a form that fails to load says so, and is loaded again', async () => {
  const retrieveFormSchema = jest.fn().mockRejectedValue(new Error('Offline'))
  await open({ context: { formSchemas: {}, retrieveFormSchema } })
  screen.getByText(/^Sorry, an unexpected error occurred/)
  await press('Try Again')
  // One call comes from opening the form, the other from the button.
  expect(retrieveFormSchema).toHaveBeenCalledTimes(2)
})

test('a part of the history opens although the form of the other one fails to load', async () => {
  const retrieveFormSchema = () => Promise.reject(new Error('Offline'))
  await open({ context: { formSchemas: { aboutYou: formSchemas.aboutYou }, retrieveFormSchema } })
  expect(screen.getByLabelText('City')).toBeTruthy()
})

test.each([
  // flag, labs, coverages, actions and series
  [
    'accelerated',
    undefined,
    [{}],
    ['start-your-labwork', 'meet-with-a-zelto-provider'],
    ['about-the-zelto-treatment'],
  ],
  ['accelerated', undefined, [], [], ['about-the-zelto-treatment']],
  [
    'ic-optional',
    'NOT_REQUIRED',
    undefined,
    ['optionally-start-your-labwork', 'meet-with-a-zelto-provider'],
    [],
  ],
])(
  'flag %s, labs %s, coverages %j: %j and %j follow',
  async (flag, labsRequirement, coverages, actions, series) => {
    const { updateRoviviHistory, ...calls } = await open({
      Flow: RoviviProfile,
      flag,
      // A row with undefined makes this request fail, which differs from an empty list: with `[]`
      // no actions are assigned, while after a failure they still are.
      epGet: async () => coverages ?? Promise.reject(new Error('Offline')),
    })
    // `stored` never becomes complete this way. The refresh recognises the end by the last body
    // instead.
    updateRoviviHistory.mockResolvedValue({ labs_requirement: labsRequirement })
    await press('Next')
    expect(calls.assignActions).not.toHaveBeenCalled()
    await press('Submit')
    expect(calls.retrieveAndCompleteActions.mock.calls).toEqual([
      ['ana', { actionContentId: actionContentIds.LOCALHOST['complete-health-info'] }],
    ])
    expect(calls.assignActions.mock.calls).toEqual([['ana', actions]])
    expect(calls.assignSeries.mock.calls).toEqual([['ana', series]])
    // Without a form that says thanks, the flow ends at once, with the first part below it.
    expect(calls.navigateTo.mock.calls).toEqual([[], ['/enrollment/next-steps']])
  },
)

test('if what follows can’t be assigned, the flow ends, and its card stays as the way back', async () => {
  const assignActions = () => Promise.reject(new Error('Offline'))
  const { retrieveAndCompleteActions, navigateTo } = await open({
    Flow: RoviviProfile,
    context: { assignActions },
  })
  await press('Next')
  await press('Submit')
  expect(navigateTo).toHaveBeenCalled()
  // The card is completed only after the assignment has worked. In the other order a failure would
  // leave people without a way back.
  expect(retrieveAndCompleteActions).not.toHaveBeenCalled()
})

test.each(['', ', also if the new status can’t be loaded then'])(
  'thanks stand for five seconds%s',
  async isOffline => {
    const { navigateTo, refresh } = await open({
      Flow: RoviviProfile,
      context: { formSchemas: { roviviProfile: form('city', 'zip'), roviviProfileFormCompletion: thanks } },
    })
    await press('Next')
    await press('Submit')
    screen.getByRole('header', { name: /^Thank/ })
    // With the 10 ms of the press, 4910 ms have passed since the timer was started. The 100 ms
    // further down take it past 5000.
    await act(() => jest.advanceTimersByTimeAsync(4900))
    expect(refresh).not.toHaveBeenCalled()
    if (isOffline)
      refresh.mockImplementation(() => {
        // Makes `completeStep` fall back to marking the step as complete itself, which closes the
        // flow just the same.
        throw new Error('Offline')
      })
    await act(() => jest.advanceTimersByTimeAsync(100))
    // On a phone, closing takes one call for each of the two screens.
    expect(navigateTo).toHaveBeenCalledTimes(2)
  },
)

const completeSteps = { ...initialSteps, roviviHistory: StepStatus.COMPLETE }

test.each<[string, Host, boolean, number]>([
  ['makes up for an end that was lost', { context: { steps: completeSteps } }, true, 1],
  ['on another device does so, too', { history: { isComplete: true } }, true, 1],
  ['is brought nothing once its card is gone', { context: { steps: completeSteps } }, false, 0],
])('whoever opens a history that is complete %s', async (_name, host, hasCard, times) => {
  // `hasAction` is set after the spread, so the column of the table decides whether the card
  // exists.
  const calls = await open({ ...host, context: { ...host.context, hasAction: async () => hasCard } })
  expect(calls.updateRoviviHistory).not.toHaveBeenCalled()
  expect(calls.retrieveAndCompleteActions).toHaveBeenCalledTimes(times)
  expect(calls.assignActions).toHaveBeenCalledTimes(times)
  expect(calls.navigateTo.mock.calls).toEqual([[undefined]])
})

test('whoever goes back while the card of a complete history is replaced stays where they are', async () => {
  let answer = (_hasCard: boolean) => {}
  const hasAction = () => new Promise<boolean>(resolve => (answer = resolve))
  const { navigateTo } = await open({ context: { steps: completeSteps, hasAction } })
  screen.unmount()
  // With the form still open, the same answer leads to a call of `navigateTo`, as the last row of
  // the table above shows.
  await act(async () => answer(false))
  expect(navigateTo).not.toHaveBeenCalled()
})
