import { act, render, screen } from '@testing-library/react-native'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import {
  dismissModal,
  dismissOverlay,
  onShellEvent,
  openModalIds,
  pop,
  push,
  registerComponents,
  type ScreenProps,
  showModal,
} from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { Linking, Text } from 'react-native'
import { rootReducer } from '../store/rootReducer'
import { settle } from '../testing/settle'
import {
  navigateToAddGlucoseModal,
  navigateToBasicModal,
  navigateToContentPageModal,
  navigateToReflectionModal,
  navigateToStageDetails,
  navigateToTreatmentJourney,
} from './modals'
import { whenNoWindowIsOpen } from './openWindows'
import { dismissInAppWebBrowserOverlay, navigateToInAppWebBrowserOverlay } from './overlays'
import { selectFullLoggedInRoot } from './patientRoot'
import { screen as node } from './rootLayout'
import { type NavigationTarget, NavigationRouter } from './router'
import {
  ADD_GLUCOSE_NAME,
  BASIC_MODAL_NAME,
  BEHAVIORAL_ROVIVI_SCREENER_NAME,
  CARE_PLAN_SCREEN_ID,
  CARE_PLAN_SCREEN_NAME,
  COACHING_SCREEN_NAME,
  COACHING_TAB,
  CONTENT_PAGE_NAME,
  HISTORY_SCREEN_NAME,
  IMAGE_MODAL_NAME,
  IN_APP_WEB_BROWSER_NAME,
  MORE_SIDE_MENU_SCREEN_NAME,
  REQUEST_SUPPLIES_SCREEN_NAME,
  REFLECTION_MODAL_NAME,
  STAGE_DETAILS_MODAL_NAME,
  TODAY_SCREEN_NAME,
  TODAY_TAB,
  TREATMENT_JOURNEY_MODAL_NAME,
  ZELTO_ASSISTANT_SCREEN_NAME,
} from './screenIds'
import { useNavigationModal, useNavigationOverlay, useNavigationTab } from './screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from './setRoot'
import { ZeltoAssistantComponent } from './tabs'

const { user, ...rest } = rootReducer(undefined, { type: 'start' })
const reversal = { name: { value: 'reversal' as PlanDefinitionName } }
const layout = selectFullLoggedInRoot({ ...rest, user: { ...user, currentPlanDefinition: reversal } })!

const Screen = ({ componentId, ...props }: ScreenProps) => {
  useNavigationTab(componentId)
  return <Text>{`${componentId} ${JSON.stringify(props)}`}</Text>
}
const Modal = ({ componentId }: ScreenProps) => {
  useNavigationModal(componentId)
  return <Text>{componentId}</Text>
}
Modal.options = { topBar: { title: { text: 'Modal' } } }
const Overlay = ({ componentId }: ScreenProps) => {
  useNavigationOverlay(componentId)
  return <Text>{componentId}</Text>
}

const inSight = new Set<string>()
onShellEvent('appeared', ({ componentId }) => inSight.add(componentId))
onShellEvent('disappeared', ({ componentId }) => inSight.delete(componentId))

const go = (target: NavigationTarget) => act(async () => NavigationRouter.navigateTo(target))

beforeEach(async () => {
  for (const name of [
    TODAY_SCREEN_NAME,
    HISTORY_SCREEN_NAME,
    COACHING_SCREEN_NAME,
    CARE_PLAN_SCREEN_NAME,
    MORE_SIDE_MENU_SCREEN_NAME,
    REQUEST_SUPPLIES_SCREEN_NAME,
    ZELTO_ASSISTANT_SCREEN_NAME,
  ])
    registerComponents({ [name]: Screen })
  for (const name of [
    ADD_GLUCOSE_NAME,
    BASIC_MODAL_NAME,
    BEHAVIORAL_ROVIVI_SCREENER_NAME,
    CONTENT_PAGE_NAME,
    REFLECTION_MODAL_NAME,
    STAGE_DETAILS_MODAL_NAME,
    TREATMENT_JOURNEY_MODAL_NAME,
  ])
    registerComponents({ [name]: Modal })
  registerComponents({ [IMAGE_MODAL_NAME]: Overlay, [IN_APP_WEB_BROWSER_NAME]: Overlay })
  inSight.clear()
  render(<ShellView />)
  await act(async () => void setRootWithPropsAndUpdateNavigationService(layout))
})

test('a target closes what is in the way, and is shown in its place with its properties', async () => {
  await go({ id: '/glucose' })
  expect([...inSight]).toEqual(['/glucose'])
  await go({ id: '/chat', passProps: { topic: 'a' } })
  expect([...inSight]).toEqual(['/coaching'])
  screen.getByText('/coaching {"topic":"a","initialIndex":0}')
  await go({ id: 'zeltohealth://care-plan' })
  expect([...inSight]).toEqual(['/care_plan'])
  // Going to the first screen of a tab takes nothing off its stack.
  await go({ id: '/history' })
  await go({ id: '/today' })
  expect([...inSight]).toEqual(['/care_plan'])
  // Also both at once: an overlay above a modal.
  await go({ id: '/glucose' })
  await go({ id: '/image' })
  await go({ id: '/history' })
  expect([...inSight]).toEqual(['/history'])
})

test('a target also closes an overlay that had another one above it', async () => {
  await go({ id: '/image' })
  await act(async () => void navigateToInAppWebBrowserOverlay({ uri: '' }))
  await act(async () => void dismissInAppWebBrowserOverlay())
  screen.getByText('/image')
  await go({ id: '/history' })
  expect(screen.queryByText('/image')).toBeNull()
})

test('the side menu opens as a target, and closes for the next one', async () => {
  await go({ id: '/more' })
  expect([...inSight]).toContain('/more')
  await go({ id: '/history' })
  expect([...inSight]).toEqual(['/history'])
})

test('a link in an article also closes the journey below it, and nothing else', async () => {
  await act(async () => {
    void navigateToAddGlucoseModal()
    void navigateToTreatmentJourney()
    void navigateToStageDetails({ stage: {} as TreatmentJourneyStage })
    void navigateToContentPageModal({ contentId: 'a' })
  })
  await go({ id: '/history' })
  expect(openModalIds()).toEqual(['/glucose'])
})

test('what a link from outside leads to waits below a question about a reading', async () => {
  await act(async () => void navigateToReflectionModal())
  await act(async () => NavigationRouter.navigateTo({ id: '/care-plan' }, { isFromOutside: true }))
  expect([...inSight]).toEqual(['/reflection_modal'])
  await act(async () => void dismissModal('/reflection_modal'))
  expect([...inSight]).toEqual(['/care_plan'])
})

test('a link from outside closes all lessons and articles that would cover its place, but no form', async () => {
  await act(async () => {
    void navigateToBasicModal()
    void navigateToContentPageModal({ contentId: 'a' })
    void navigateToContentPageModal({ contentId: 'b' })
  })
  await act(async () => NavigationRouter.navigateTo({ id: '/chat' }, { isFromOutside: true }))
  expect([...inSight]).toEqual(['/coaching'])
  await act(async () => {
    void navigateToAddGlucoseModal()
    void navigateToContentPageModal({ contentId: 'c' })
  })
  await act(async () => NavigationRouter.navigateTo({ id: '/history' }, { isFromOutside: true }))
  expect(openModalIds()).toEqual(['/glucose'])
})

test('a questionnaire whose link is pressed again opens only once', async () => {
  for (const _press of [1, 2]) {
    await act(async () => NavigationRouter.navigateTo({ id: '/behavioral_rovivi' }, { isFromOutside: true }))
    // Else it would be a double press.
    await settle(250)
  }
  expect(openModalIds()).toEqual(['/behavioral_rovivi'])
})

test('guidance also opens above the care plan that people see who have lost theirs', async () => {
  await act(async () => void showModal(node(CARE_PLAN_SCREEN_ID)))
  const open = jest.fn()
  whenNoWindowIsOpen(open)
  expect(open).toHaveBeenCalledTimes(1)
})

test('what opens by itself covers nothing, and comes one after the other', async () => {
  const openedBy = (name: string) => () => {
    opened.push(name)
    void navigateToAddGlucoseModal()
  }
  const opened: string[] = []
  const [first, second] = [openedBy('first'), openedBy('second')]
  await go({ id: '/image' })
  await act(async () => [first, second, first].forEach(whenNoWindowIsOpen))
  // The image closes in favour of the next.
  await go({ id: '/glucose' })
  expect(opened).toEqual([])
  for (const expected of [['first'], ['first', 'second'], ['first', 'second']]) {
    await act(async () => void dismissModal('/glucose'))
    await settle(500)
    expect(opened).toEqual(expected)
  }
  expect([...inSight]).toEqual(['/today'])
})

test('what waits for a menu to close also waits for the form that was chosen from it', async () => {
  jest.useFakeTimers()
  const open = jest.fn()
  await go({ id: '/image' })
  whenNoWindowIsOpen(open)
  await act(async () => void dismissOverlay('/image'))
  await act(async () => void navigateToAddGlucoseModal())
  await act(async () => jest.runAllTimers())
  expect(open).not.toHaveBeenCalled()
  await act(async () => void dismissModal('/glucose'))
  await act(async () => jest.runAllTimers())
  expect(open).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('a form that orders something is never open twice on its stack, so that none can be sent again', async () => {
  await go({ id: '/request_supplies' })
  await go({ id: '/care_plan' })
  await go({ id: '/history' })
  // Else it would be a double press.
  await settle(250)
  await go({ id: '/request_supplies' })
  for (const below of ['/care_plan', '/today']) {
    await act(async () => void pop(TODAY_TAB))
    expect([...inSight]).toEqual([below])
  }
})

test('from a screen that several tabs have, a target still opens its own tab', async () => {
  await go({ id: '/chat' })
  await act(async () => void push(COACHING_TAB, ZeltoAssistantComponent))
  expect([...inSight]).toEqual(['/zelto_assistant'])
  await go({ id: '/care_plan' })
  expect([...inSight]).toEqual(['/care_plan'])
})

test('a modal with a top bar has one however it is opened, and a second press at once is dropped', async () => {
  jest.useFakeTimers()
  const countBars = () => screen.queryAllByRole('heading', { name: 'Modal' }).length
  await go({ id: '/modal' })
  expect(countBars()).toBe(1)
  expect(await navigateToBasicModal()).toBe('')
  expect(countBars()).toBe(1)
  await act(async () => void (await navigateToBasicModal({}, 'another content')))
  expect(countBars()).toBe(2)
  await act(async () => jest.advanceTimersByTime(250))
  await act(async () => void (await navigateToBasicModal()))
  expect(countBars()).toBe(3)
  jest.useRealTimers()
})

test('mail addresses and phone numbers are left to other apps', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await go({ id: '/glucose' })
  await go({ id: 'tel:+14155550132' })
  expect(open).toHaveBeenCalledWith('tel:+14155550132')
  expect([...inSight]).toEqual(['/glucose'])
})

test('a screen that nobody has built leads no further than its tab', async () => {
  await go({ id: '/history' })
  await go({ id: '/safety_chat' })
  expect([...inSight]).toEqual(['/today'])
})

test('a web view leaves a link to the app when it leads elsewhere on the same tab or above it', () => {
  const leaves = (id: string) => NavigationRouter.shouldPerformAppNavigation({ id })
  expect(['/today', '/care_plan', '/history', '/glucose', '/tos'].map(leaves)).toEqual([
    false,
    true,
    false,
    true,
    true,
  ])
})
