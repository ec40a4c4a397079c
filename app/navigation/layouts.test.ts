import { type SideMenuNode, type StackNode } from '@zelto/platform/navigation'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { changeConfig } from '../store/creators/config'
import { rootReducer } from '../store/rootReducer'
import { config } from '../store/slices/config'
import { UrlEnvironment } from '../store/urlEnvironments'
import { selectEnrollmentRoot } from './enrollmentRoot'
import { selectFullLoggedInRoot } from './patientRoot'
import { resolveTarget } from './resolveTarget'
import { type RootLayout, selectInitial } from './rootLayout'

const start = rootReducer(undefined, { type: 'start' })
const on = (plan: string) => ({
  ...start,
  user: { ...start.user, currentPlanDefinition: { name: { value: plan as PlanDefinitionName } } },
})

const idsOf = (children: StackNode['stack']['children']) => children.map(({ component }) => component.id)
const tabsOf = ({ root }: Pick<RootLayout, 'root'>) => {
  const { center } = (root as SideMenuNode).sideMenu
  return 'bottomTabs' in center ? center.bottomTabs.children.map(tab => (tab as StackNode).stack) : []
}

const TABS = ['TODAY_TAB', 'HISTORY_TAB', 'COACHING_TAB', 'DISCOVER_TAB']

test.each([
  ['reversal', [...TABS, 'COMMUNITY_TAB'], []],
  ['diabetes-management', TABS, ['/resources', '/community']],
  ['diabetes-management-non-clinical', TABS, ['/resources', '/community']],
  ['a later plan', TABS, ['/community']],
])('what a patient on %s can see', (plan, tabIds, redirected) => {
  const layout = selectFullLoggedInRoot(on(plan))!
  const tabs = tabsOf(layout)
  expect(tabs.map(({ id }) => id)).toEqual(tabIds)
  expect(Object.keys(layout.redirects)).toEqual([
    '/request-starter-kit',
    '/enrollment/convert-to-patient',
    ...redirected,
  ])
  expect(idsOf(tabs[0]!.children).includes('/resources')).toBe(!redirected.includes('/resources'))
  expect(tabsOf(selectInitial(layout)).map(({ children }) => children.length)).toEqual(tabs.map(() => 1))
})

test('the root is a new object only when the plan changes', () => {
  const layout = selectFullLoggedInRoot(on('reversal'))
  expect(selectFullLoggedInRoot({ ...on('reversal'), alerts: { errors: ['x'], successes: [] } })).toBe(layout)
  expect(selectFullLoggedInRoot(start)).toBeNull()
  expect(selectEnrollmentRoot(true)).toBe(selectEnrollmentRoot(true))
})

test('applicants see previews of the tabs, or are sent to the web', () => {
  expect(tabsOf(selectEnrollmentRoot(true)).map(({ options }) => options?.bottomTab?.text)).toEqual([
    'Today',
    'History',
    'Messaging',
    'Community',
  ])
  expect(tabsOf(selectEnrollmentRoot(false))).toEqual([])
})

const reversal = selectFullLoggedInRoot(on('reversal'))!
const released = selectFullLoggedInRoot({
  ...on('reversal'),
  config: config(undefined, changeConfig(UrlEnvironment.PRODUCTION)),
})!
const diabetes = selectFullLoggedInRoot(on('diabetes-management'))!

test.each<[string, RootLayout, string, unknown]>([
  ['a tab', reversal, '/history', ['HISTORY_TAB', '/history']],
  ['a later screen of a tab', reversal, '/care_plan', ['TODAY_TAB', '/today', '/care_plan']],
  ['a screen of several tabs', reversal, '/zelto_assistant', ['TODAY_TAB', '/today', '/zelto_assistant']],
  ['a page of Coaching', reversal, '/coaching_resources', ['COACHING_TAB', '/coaching']],
  ['a place that the plan lacks', diabetes, '/community', ['TODAY_TAB', '/today']],
  ['the test of the meter', reversal, '/test_zelto_meter', ['TODAY_TAB', '/today', '/test_zelto_meter']],
  ['in production none', released, '/test_zelto_meter', ['TODAY_TAB', '/today']],
  ['there no test of notifications', released, '/test_push_notifications', ['TODAY_TAB', '/today']],
  ['a new phone number', reversal, '/verify_phone/abc', ['TODAY_TAB', '/today', '/profile']],
])('%s is found on its stack', (_name, layout, id, place) => {
  const { main, modal, overlay } = resolveTarget(layout, { id }, { id })
  const entry =
    main && 'stackId' in main
      ? [main.stackId, ...idsOf([main.firstScreen, ...(main.laterScreen ? [main.laterScreen] : [])])]
      : main
  expect([entry, modal, overlay]).toEqual([place, undefined, undefined])
})

test('modals, overlays and the menu are found; the rest is left to the website', () => {
  const find = (id: string) =>
    resolveTarget(
      reversal,
      { id, passProps: { a: 1, ofQuery: 1 } },
      { id: `asked ${id}`, passProps: { a: 1 } },
    )
  expect(find('/glucose').modal?.component).toEqual({
    id: '/glucose',
    name: 'AddGlucose',
    passProps: { a: 1, ofQuery: 1 },
  })
  expect(find('/add').overlay?.component.name).toBe('AddBiomarkerMenu')
  expect(find('/more').main).toEqual({ menuId: 'CONTAINER' })
  expect(find('/tos').modal?.component).toEqual({
    id: '/zelto_webview',
    name: 'ZeltoWebviewScreen',
    passProps: { a: 1, url: 'asked /tos' },
  })
})
