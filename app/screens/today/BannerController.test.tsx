/*
 * Mounts the controller on a chosen day, with a chosen plan and start of treatment, and checks
 * whether the weekly summary is offered. `show` returns the store, so that a test can change the
 * plan after the mount.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { NavigationRouter } from '../../navigation/router'
import { WEEKLY_SUMMARY_SCREEN_ID } from '../../navigation/screenIds'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { BannerController } from './BannerController'

const MONDAY = '2026-03-09'

const show = (today: string, plan: PlanDefinitionName | undefined, adapted_on: string | null) => {
  // Without a zone, this is local time, as is `getDay` in the controller, so the weekday holds
  // wherever the tests run.
  jest.useFakeTimers({ now: new Date(`${today}T10:00:00`) })
  const currentPlanDefinition = plan && { name: { value: plan } }
  const { store } = renderScreen(<BannerController />, {
    state: { user: { ...initialUserState, adapted_on, currentPlanDefinition } },
  })
  jest.useRealTimers()
  return store
}

// From 1 to 9 March are 8 days, more than the 7 of the first week; from 2 March they are exactly
// 7, which isn't enough. A missing plan counts as reversal.
test.each<[string, string, PlanDefinitionName | undefined, string | null, boolean]>([
  ['on a Monday after the first week', MONDAY, 'reversal', '2026-03-01', true],
  ['without a plan', MONDAY, undefined, '2026-03-01', true],
  ['after exactly a week', MONDAY, 'reversal', '2026-03-02', false],
  ['before the treatment has begun', MONDAY, 'reversal', null, false],
  ['on another plan', MONDAY, 'diabetes-management', '2026-03-01', false],
  ['on a Tuesday', '2026-03-10', 'reversal', '2026-03-01', false],
])('the summary of the week %s', (_name, today, plan, adaptedOn, isOffered) => {
  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
  show(today, plan, adaptedOn)
  const banner = screen.queryByText('Your Weekly Summary is ready!')
  expect(!!banner).toBe(isOffered)
  if (!banner) return
  fireEvent.press(banner)
  expect(navigate.mock.lastCall![0]).toMatchObject({ id: WEEKLY_SUMMARY_SCREEN_ID })
  // A press doesn't use up the banner.
  expect(screen.getByText('Your Weekly Summary is ready!')).toBeTruthy()
})

test('the summary of the week, which may praise ketosis, goes with the reversal plan', () => {
  const { dispatch } = show(MONDAY, 'reversal', '2026-03-01')
  const plan = { name: { value: 'diabetes-management' } } as const
  // No new check of the date happens here: the banner goes because each render also requires the
  // reversal plan.
  act(() => void dispatch(getUserProfileSuccessGQL({ currentPlanDefinition: plan })))
  expect(screen.queryByText('Your Weekly Summary is ready!')).toBeNull()
})
