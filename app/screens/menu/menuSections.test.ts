/*
 * Checks which rows the side menu has for different patients, and what these rows open. The first
 * test compares the rows of a changed patient with those of the patient in `facts`. The other two
 * call `open` on real items and spy on the navigation shell, so they first need the tabs of a
 * logged-in patient as the root.
 */
import { nativeConfiguration } from '@zelto/platform/configuration'
import * as shell from '@zelto/platform/navigation/shell'
import { messages } from '@zelto/translations/messages'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { CONTENT_PAGE_ID } from '../../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { PlanDefinitionName } from '../../store/plans'
import { initialUserState } from '../../store/slices/user'
import { testStore } from '../../testing/testStore'
import { type MenuFacts, menuSections } from './menuSections'

/**
 * The patient that the others are compared with. The lower-case "enterprise" is deliberate input:
 * the menu compares with "Enterprise" exactly, so this patient doesn't have the row that the
 * employer case adds.
 */
const facts: MenuFacts = {
  email: null,
  userId: 7,
  participantType: 'enterprise',
  plan: PlanDefinitionName.Reversal,
  hasMeter: false,
  hasResourceCenter: true,
  websiteURL: 'https://my.zelto.example',
  ordersInApp: false,
  hasDiscoverReplacedResources: false,
  hidesUnusedFeatures: false,
  showsShipments: false,
}

/**
 * Overrides some facts and flattens the sections, so headings and empty sections play no part in
 * the comparisons.
 */
const rowsOf = (own: Partial<MenuFacts>) => menuSections({ ...facts, ...own }).flatMap(({ items }) => items)
const {
  coachChangeTitle,
  devicesAndSettings,
  foodGuide,
  hrLoveTitle,
  mySupplyShipments,
  requestSupplies,
  resourceCenter,
  settings,
  skills,
  weeklySummary,
} = messages

// Each case has a name, the changed facts, the messages gained and the messages lost. With a
// meter, for example, one row changes its title, which counts as one gained and one lost. Without
// a plan nothing changes, so a missing plan gives the same menu as Reversal.
test.each([
  ['without a plan', { plan: undefined }, [], []],
  [
    'in diabetes management',
    { plan: PlanDefinitionName.DiabetesManagement, hasResourceCenter: false },
    [],
    [weeklySummary, resourceCenter, foodGuide, coachChangeTitle],
  ],
  ['whose employer pays', { participantType: 'Enterprise' }, [hrLoveTitle], []],
  ['with a meter', { hasMeter: true }, [devicesAndSettings], [settings]],
  ['with shipments', { showsShipments: true }, [mySupplyShipments], []],
  ['without unused features', { hidesUnusedFeatures: true }, [], [skills, resourceCenter]],
  ['whose resources are in Discover', { hasDiscoverReplacedResources: true }, [], [resourceCenter]],
])('a patient %s has another menu', (_name, own, more, fewer) => {
  const usual = rowsOf({}).map(({ message }) => message)
  const shown = rowsOf(own).map(({ message }) => message)
  // Messages are compared by identity, which works because the menu uses the objects from
  // `messages` themselves. The order of the rows isn't checked.
  expect(shown.filter(message => !usual.includes(message))).toEqual(more)
  expect(usual.filter(message => !shown.includes(message))).toEqual(fewer)
})

const showTabs = () => {
  const { getState } = testStore({
    user: { ...initialUserState, currentPlanDefinition: { name: { value: 'reversal' } } },
  })
  void setRootWithPropsAndUpdateNavigationService(selectFullLoggedInRoot(getState())!)
}

test('supplies are ordered in the app or by a form that knows the patient', () => {
  showTabs()
  const push = jest.spyOn(shell, 'push')
  // Opens the supplies row and returns the props of the screen that was pushed last. Both variants
  // have the same message, so the same search finds either.
  const propsOfOpenedScreen = (ordersInApp: boolean) => {
    rowsOf({ ordersInApp })
      .find(({ message }) => message === requestSupplies)!
      .open()
    return push.mock.lastCall![1].component.passProps
  }
  expect(propsOfOpenedScreen(true)).toBeUndefined()
  const { searchParams } = new URL(String(propsOfOpenedScreen(false)!.url))
  // The e-mail address of null becomes an empty text and the id 7 becomes "7". Both parameters are
  // present, in this order.
  expect([...searchParams.values()]).toEqual(['', '7'])
})

test('each row opens its screen, and none the page of the website that stands in for a missing one', () => {
  showTabs()
  const showModal = jest.spyOn(shell, 'showModal')
  // Has to be set before `rowsOf` runs, because the developer rows are chosen when the sections
  // are built. It is removed afterwards because the configuration object is shared.
  nativeConfiguration.DEBUG_MODE = 'yes'
  const all = { participantType: 'Enterprise', showsShipments: true, ordersInApp: true }
  for (const { open } of rowsOf(all)) open()
  delete nativeConfiguration.DEBUG_MODE
  // The lengths must match too, so exactly one modal may open: the content page. A second modal
  // from another row would fail the test.
  expect(showModal.mock.calls).toMatchObject([[{ component: { id: CONTENT_PAGE_ID } }]])
})
