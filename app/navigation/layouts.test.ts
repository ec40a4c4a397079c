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
  ['a tab', reversal, '/history', ['HISTORY_TAB', '/history', 'first']],
  ['a later screen of a tab', reversal, '/care_plan', ['TODAY_TAB', '/care_plan', 'pushed']],
  ['a screen of several tabs', reversal, '/zelto_assistant', ['TODAY_TAB', '/zelto_assistant', 'pushed']],
  ['a page of Coaching', reversal, '/coaching_resources', ['COACHING_TAB', '/coaching', 'first']],
  ['a place that the plan lacks', diabetes, '/community', ['TODAY_TAB', '/today', 'first']],
  ['the test of the meter', reversal, '/test_zelto_meter', ['TODAY_TAB', '/test_zelto_meter', 'pushed']],
  ['in production none', released, '/test_zelto_meter', ['TODAY_TAB', '/today', 'first']],
  ['there no test of notifications', released, '/test_push_notifications', ['TODAY_TAB', '/today', 'first']],
  ['a new phone number', reversal, '/verify_phone/abc', ['TODAY_TAB', '/profile', 'pushed']],
])('%s is found on its stack', (_name, layout, id, place) => {
  const found = resolveTarget(layout, { id }, { id })
  const entry = found.kind === 'stack' && [
    found.stackId,
    found.screen.component.id,
    found.isFirst ? 'first' : 'pushed',
  ]
  expect(entry).toEqual(place)
})

test('modals, overlays and the menu are found; the rest is left to the website', () => {
  const find = (id: string) =>
    resolveTarget(
      reversal,
      { id, passProps: { a: 1, ofQuery: 1 } },
      { id: `asked ${id}`, passProps: { a: 1 } },
    )
  expect(find('/glucose')).toEqual({
    kind: 'modal',
    screen: {
      component: { id: '/glucose', name: 'AddGlucose', passProps: { a: 1, ofQuery: 1 } },
    },
  })
  expect(find('/add')).toMatchObject({
    kind: 'overlay',
    screen: { component: { name: 'AddBiomarkerMenu' } },
  })
  expect(find('/more')).toEqual({ kind: 'sideMenu', menuId: 'CONTAINER' })
  expect(find('/tos')).toEqual({
    kind: 'modal',
    screen: {
      component: {
        id: '/zelto_webview',
        name: 'ZeltoWebviewScreen',
        passProps: { a: 1, url: 'asked /tos' },
      },
    },
  })
})
