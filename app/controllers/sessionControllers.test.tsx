/*
 * Mounts controllers that work beside the screens and checks what they do when the store changes.
 * The tests dispatch action creators to the store that renderScreen returns, then look at one of
 * three places: the calls that the analytics mock has recorded, the reports of the crash reporter,
 * or the navigation state in shellState. Each navigation test first sets its own root, since what
 * counts is whether that root or the modals above it change. Where a controller waits for a screen
 * to come into view, the test moves the screen in and out through the isVisible of its context.
 */
import { act } from '@testing-library/react-native'
import { startAnalytics } from '@zelto/platform/analytics'
import * as crashReporter from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { marketing } from '@zelto/platform/marketing'
import {
  dismissAllModals,
  onShellEvent,
  registerComponents,
  setRoot,
  showModal,
} from '@zelto/platform/navigation'
import { goBack } from '@zelto/platform/navigation/goBack'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { shellState } from '@zelto/platform/navigation/shellState'
import { logout } from '../actions/session/logout'
import { addMountedModal } from '../navigation/openWindows'
import { screen } from '../navigation/rootLayout'
import {
  CARE_PLAN_SCREEN_ID,
  CARE_PLAN_SCREEN_NAME,
  GLUCOSE_GUIDANCE_MODAL_ID,
  ENROLLMENT_TODAY_SCREEN_ID,
  ENROLLMENT_TODAY_SCREEN_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_ID,
  TODAY_SCREEN_ID,
  TODAY_SCREEN_NAME,
} from '../navigation/screenIds'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { logoutRequest } from '../store/creators/auth'
import { getUserMedicationsSuccess, getUserTrackingSuccess } from '../store/creators/carePlan'
import { loadEnrollmentStatusesSuccess } from '../store/creators/enrollment'
import { getUserProfileSuccessGQL } from '../store/creators/user'
import { rootReducer } from '../store/rootReducer'
import { initialAuthState } from '../store/slices/auth'
import { initialUserState } from '../store/slices/user'
import { getUserMedications } from '../store/slices/userMedications'
import { getUserTracking } from '../store/slices/userTracking'
import { answerWith } from '../testing/answers'
import { renderScreen } from '../testing/renderScreen'
import { settle } from '../testing/settle'
import { AutoLoginController } from './AutoLoginController'
import { HeldBackController } from './HeldBackController'
import { IdentityController } from './IdentityController'
import { LoginSessionTracker } from './LoginSessionTracker'
import { TabLabelsController } from './TabLabelsController'
import { UserCarePlanController } from './UserCarePlanController'

/**
 * Jest moves jest.mock above the imports and accepts an outside variable in its factory only if
 * the name starts with `mock`. The array is touched only inside the functions, so the factory
 * itself can run before this line has.
 */
const mockCalls: unknown[][] = []
jest.mock('@amplitude/analytics-react-native', () => ({
  getUserId: () => undefined,
  init: () => ({ promise: Promise.resolve() }),
  // Of the event's properties only the path is kept, so an event is recorded as a pair, and a
  // change of the user as a single entry.
  logEvent: (name: string, { screen_path }: { screen_path: string }) =>
    void mockCalls.push([name, screen_path]),
  setUserId: (id: string) => void mockCalls.push([id]),
  reset: () => void mockCalls.push(['nobody']),
  add: () => {},
  identify: () => {},
  Identify: class {
    set() {}
  },
}))
/**
 * Waits for one timer, so that promises already resolved, such as that of `init`, have run their
 * callbacks. Then it empties the list, so each expectation sees only what came since the last one.
 */
const calls = async () => {
  await new Promise(resolve => setTimeout(resolve))
  return mockCalls.splice(0)
}

test('the services hear who has logged in as soon as that is known, and when the app is opened', async () => {
  startAnalytics({ apiKey: 'key', appVersion: '1.0.0' })
  const { store } = renderScreen(
    <>
      <IdentityController />
      <LoginSessionTracker componentId={TODAY_SCREEN_ID} forwardedUri="/care-plan?token=secret" />
    </>,
  )
  // The forwarded address carries a token in its query. Only its path may reach analytics, so
  // '/care-plan?token=secret' becomes '/care-plan'.
  expect(await calls()).toEqual([
    ['Logged in', '/care-plan'],
    ['Opened app', '/today'],
  ])
  act(() => {
    store.dispatch(getUserProfileSuccessGQL({ zeltoId: 'z', name: 'Ana', primaryEmail: 'ana@example.com' }))
  })
  // The id alone is passed on, although the profile also has a name and an email address.
  expect(await calls()).toEqual([['z']])
  // Two separate acts let React render the state in the background before the app returns to the
  // foreground.
  act(() => void store.dispatch(backgroundApp()))
  act(() => void store.dispatch(foregroundApp()))
  // Coming back counts as opening the app, but not as another login.
  expect(await calls()).toEqual([['Opened app', '/today']])

  // The spies are set up after the login, so the exact lists below hold only what the logout
  // causes.
  const services = {
    changeUser: jest.spyOn(marketing, 'changeUser'),
    report: jest.spyOn(crashReporter, 'setReportedUser'),
  }
  answerWith({})
  await act(() => store.dispatch(logout()))
  expect(await calls()).toContainEqual(['nobody'])
  expect(services.report.mock.calls).toEqual([[undefined]])
  // After a logout the marketing service knows the person by the id of the device instead of no id
  // at all.
  expect(services.changeUser.mock.calls).toEqual([[await device.getUniqueId()]])
})

// The columns are the person last known to the notifications, the time of the logout, and the
// calls expected. Analytics is reset only in the first case: with person 'z' and no logout
// recorded, somebody is still to be forgotten.
test.each([
  ['the app starts and logs nobody in', 'z', null, [['nobody']]],
  ['nobody has ever used the app', null, null, []],
  ['a logout has done that already', 'z', 1, []],
])(
  'when %s, Login has analytics forget the last person only if need be',
  async (_name, person, loggedOutAt, told) => {
    startAnalytics({ apiKey: 'key', appVersion: '1.0.0' })
    // An action that only starts the reducer yields the default state, from which the
    // notifications are taken so that just `person` has to be replaced.
    const { notifications } = rootReducer(undefined, { type: 'start' })
    renderScreen(<AutoLoginController />, {
      state: { auth: { ...initialAuthState, loggedOutAt }, notifications: { ...notifications, person } },
    })
    expect(await calls()).toEqual(told)
  },
)

test('who loses the care plan sees it and can not go back until there is a new one; who logs out is left alone', async () => {
  const reports = jest.fn()
  crashReporter.setReportSink(reports)
  registerComponents({ [CARE_PLAN_SCREEN_NAME]: () => null })
  void setRoot({ root: screen(TODAY_SCREEN_ID) })
  const withPlan = { currentPlanDefinition: { name: { value: 'reversal' as const } } }
  const { store } = renderScreen(<UserCarePlanController />, {
    state: { auth: { ...initialAuthState, token: 't' }, user: { ...initialUserState, ...withPlan } },
  })
  // Nothing lies above the root yet, and nobody holds the back action, so it reports that it did
  // nothing.
  expect(goBack()).toBe(false)

  // They first read what to do about low glucose.
  const closeGuidance = addMountedModal(GLUCOSE_GUIDANCE_MODAL_ID)
  act(() => void store.dispatch(getUserProfileSuccessGQL({ currentPlanDefinition: null })))
  expect(reports.mock.calls.flat()).toContain('User has no active care plan')
  // The care plan must not cover the guidance, so no modal has been added yet and going back isn't
  // blocked either.
  expect([shellState.get().modals.length, goBack()]).toEqual([0, false])
  closeGuidance()
  // The care plan opens some time after the guidance has closed, not in the same step.
  await settle()
  expect(shellState.get().modals).toHaveLength(1)
  // True means that the back action was taken care of, yet the modal is still there afterwards:
  // that is how going back is blocked.
  expect(goBack()).toBe(true)
  expect(shellState.get().modals).toHaveLength(1)

  // A new plan both closes the modal and releases the back action.
  act(() => void store.dispatch(getUserProfileSuccessGQL(withPlan)))
  expect(shellState.get().modals).toHaveLength(0)
  expect(goBack()).toBe(false)
  // Drops the report about the missing plan, which would otherwise make the check after the logout
  // fail.
  reports.mockClear()
  act(() => void store.dispatch(logoutRequest()))
  expect(reports).not.toHaveBeenCalled()
})

test('the tabs of another care plan come once Today comes into view, and the same plan changes nothing', () => {
  const planned = (value: 'reversal' | 'diabetes-management') => ({
    currentPlanDefinition: { name: { value } },
  })
  void setRoot({ root: screen(TODAY_SCREEN_ID) })
  // The test keeps the context, because setting its isVisible is how Today leaves the view and
  // returns.
  const context = createScreenContext({ key: '', name: TODAY_SCREEN_NAME, isVisible: true })
  const { store } = renderScreen(
    <ScreenContext.Provider value={context}>
      <TabLabelsController />
    </ScreenContext.Provider>,
    { state: { user: { ...initialUserState, ...planned('diabetes-management'), preferredLanguage: 'en' } } },
  )
  const change = (profile: object) => act(() => void store.dispatch(getUserProfileSuccessGQL(profile)))
  // Searches the whole root as text, so the tab is found at any depth. The quotes keep a longer id
  // that contains this one from matching.
  const hasTab = (id: string) => JSON.stringify(shellState.get().root).includes(`"${id}"`)
  // The root was set to a bare Today without tabs, so a tab in it would prove a replacement.
  // Losing the plan and getting the same one back must not cause any.
  change({ currentPlanDefinition: null })
  change(planned('diabetes-management'))
  expect(hasTab('TODAY_TAB')).toBe(false)

  // Somebody may be writing a note there.
  change(planned('reversal'))
  expect(hasTab('TODAY_TAB')).toBe(false)
  // Today has been in view all along, so it has to disappear first: the new tabs wait for its next
  // appearance.
  act(() => context.isVisible.set(false))
  act(() => context.isVisible.set(true))
  expect(hasTab('COMMUNITY_TAB')).toBe(true)
})

test('a new language replaces the screens once, as soon as no modal is open', () => {
  registerComponents({ [CARE_PLAN_SCREEN_NAME]: () => null })
  void setRoot({ root: screen(TODAY_SCREEN_ID) })
  const currentPlanDefinition = { name: { value: 'reversal' as const } }
  const { store } = renderScreen(
    <ScreenContext.Provider
      value={createScreenContext({ key: '', name: TODAY_SCREEN_NAME, isVisible: true })}
    >
      <TabLabelsController />
    </ScreenContext.Provider>,
    { state: { user: { ...initialUserState, currentPlanDefinition, preferredLanguage: 'en' } } },
  )
  const onReplaced = jest.fn()
  const unsubscribe = onShellEvent('replaced', onReplaced, TODAY_SCREEN_ID)
  // Two modals, because closing them may announce a dismissal twice, while the screens may be
  // replaced only once.
  act(() => [1, 2].forEach(() => void showModal(screen(CARE_PLAN_SCREEN_ID))))
  act(() => {
    store.dispatch(getUserMedicationsSuccess([]))
    store.dispatch(getUserTrackingSuccess([{ type: 'weight', formatted_frequency: '1x/day' }]))
    store.dispatch(getUserProfileSuccessGQL({ preferredLanguage: 'es' }))
  })
  // The new language has arrived, but the open modals hold the replacement back.
  expect(onReplaced).not.toHaveBeenCalled()

  act(() => void dismissAllModals())
  expect(onReplaced).toHaveBeenCalledTimes(1)
  // The back end has written them in the language before.
  expect(getUserMedications(store.getState())).toBeNull()
  // Medications go back to null but tracking to an empty list, so the two checks differ.
  expect(getUserTracking(store.getState())).toEqual([])
  unsubscribe()
})

test('who is put on the waitlist meanwhile is led to the page that says so, once Today is in view', () => {
  void setRoot({ root: screen(ENROLLMENT_TODAY_SCREEN_ID) })
  const context = createScreenContext({ key: '', name: ENROLLMENT_TODAY_SCREEN_NAME, isVisible: true })
  const { store } = renderScreen(
    <ScreenContext.Provider value={context}>
      <HeldBackController />
    </ScreenContext.Provider>,
  )
  // Everything but the waitlist stays the same between two loads, so only that can move the person
  // on.
  const load = (isWaitlisted: boolean) => {
    const tasks = { earlyQualification: { isComplete: true } }
    const statuses = { user: { phoneVerified: true }, tasks, opsTasks: { deployment: { isWaitlisted } } }
    act(() => void store.dispatch(loadEnrollmentStatusesSuccess(statuses)))
  }
  load(false)
  // The news arrives while another page is in view. The root has to stay until Today appears
  // again, and only then changes.
  act(() => context.isVisible.set(false))
  load(true)
  expect(shellState.get().root?.id).toBe(ENROLLMENT_TODAY_SCREEN_ID)
  act(() => context.isVisible.set(true))
  expect(shellState.get().root?.id).toBe(LOADING_ENROLLMENT_DATA_SCREEN_ID)
})
