/*
 * Tests the care plan at two levels. A table of cases renders `CarePlan` alone and checks which
 * texts a plan and its data bring up. The other tests render the whole screen with a store and
 * prepared answers, and follow it through loading, failure, a return to the app and a change of
 * plan. There the order of steps matters: what is checked before `settle` comes from the store,
 * and what is checked after it shows the outcome of the load.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { openLink } from '@zelto/platform/links'
import { type ComponentProps } from 'react'
import { AccessibilityInfo, Alert } from 'react-native'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { initialUserState } from '../../store/slices/user'
import { type Answers, refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { CarePlan } from './CarePlan'
import CarePlanScreen from './CarePlanScreen'

// Replaces only `openLink`, so that a press opens no email app and a test can make the call fail.
jest.mock('@zelto/platform/links', () => ({
  ...jest.requireActual('@zelto/platform/links'),
  openLink: jest.fn(),
}))

/**
 * Keeps order and duplicates, which the case with two glucose targets relies on.
 */
const tracking = (...targets: [type: string, formattedFrequency: string][]) => ({
  userTracking: targets.map(([type, formattedFrequency]) => ({ type, formattedFrequency })),
})

const person = (fullname: string) => ({ fullname, photoUrl: null })

/**
 * The instructions are empty, so the Metformin case can expect that their label is missing.
 */
const dosage = { dose: '500', unit: 'mg', frequency: 'Daily', additionalInstructions: '' }

type Plan = Partial<ComponentProps<typeof CarePlan>>

// Each case gives the plan, the props that differ from the defaults, the texts that must show and
// those that must not. For 'diabetes-management', targets for ketones and symptoms are passed in
// but must stay hidden, which shows that the plan decides and not the data. A protein target of 0
// must read like no target.
test.each<[plan: string | undefined, Plan, seen: string[], unseen: string[]]>([
  [undefined, {}, ['My Plan', 'No Plan'], ['Tracking', 'Macronutrients', 'Medications']],
  [
    'reversal',
    tracking(['glucose', 'Daily'], ['glucose', 'Weekly'], ['ketone', 'Twice'], ['weight', '']),
    ['Glucose', 'Daily', 'Ketones', 'Twice'],
    ['Weekly', 'Weight', 'Symptoms'],
  ],
  [
    'diabetes-management',
    tracking(['ketone', 'Daily'], ['symptom', 'Daily'], ['weight', 'Weekly']),
    ['Weight', 'Weekly'],
    ['Ketones', 'Symptoms', 'Daily', 'Care Team'],
  ],
  [
    'reversal',
    { userNutrition: { carbTargetGrams: 70, proteinTargetOunces: 0 } },
    ['Max 70g total carbs per day', 'Please contact your health coach to find out your protein target'],
    [],
  ],
  [
    'reversal',
    {
      userCareTeam: {
        permanentClinician: null,
        coveringClinician: person('Dr. Lee'),
        permanentCoach: { ...person('Ana'), title: null, operatorId: 1, operatorBio: null },
        coveringCoach: person(''),
      },
    },
    ['Primary Provider', 'None at this time', 'Covering Provider', 'Dr. Lee', 'Ana'],
    ['Covering Coach'],
  ],
  [
    'reversal',
    { userMedications: [{ id: 'a', drugName: 'Metformin', currentDosages: [dosage] }] },
    ['Metformin', '500 mg', 'Daily'],
    ['Dosage Instructions', 'No medications.'],
  ],
  [
    'reversal',
    { userMedications: [{ id: 'a', drugName: 'Insulin', currentDosages: [{ ...dosage, unit: null }] }] },
    ['500'],
    [],
  ],
  ['reversal', { userMedications: [] }, ['No medications.'], []],
  // The back end has sent no list.
  ['reversal', { userMedications: null }, [], ['Medications', 'No medications.']],
])('the care plan of %s, case %#', (planDefinitionName, given, seen, unseen) => {
  // `given` comes last, so that a case overrides the defaults.
  renderScreen(
    <CarePlan
      {...{ planDefinitionName, userCareTeam: null, userNutrition: null }}
      userTracking={[]}
      userMedications={[]}
      {...given}
    />,
  )
  // `getByText` throws unless exactly one element matches, so a seen text must not occur twice. A
  // string has to match the whole text: '500' would not match "500 null", which is how the case
  // without a unit checks the dose.
  for (const text of seen) screen.getByText(text)
  for (const text of unseen) expect(screen.queryByText(text)).toBeNull()
})

/**
 * With a plan in the user's state the screen sends its request; without one it would not.
 */
const reversal = { ...initialUserState, currentPlanDefinition: { name: { value: 'reversal' as const } } }

test('a plan that the chat has loaded shows at once, and stays when a newer one can not be had, which only the screen says', async () => {
  const user_medications = [{ id: 'a', drugName: 'Metformin', currentDosages: [] }]
  const { store } = renderScreen(<CarePlanScreen componentId="/care_plan" />, {
    state: { user: reversal },
    answers: { 'GET /api/v2/care_plan': { user_medications } },
  })
  // The screen waits for `whenIdle` before it sends the request, so the answer takes a while to
  // arrive.
  await settle(200)
  screen.getByText('Metformin')
  // From here on only the store's state is left. It is given to the second render, which therefore
  // starts with a plan that something else has loaded.
  screen.unmount()

  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  // `mockClear` sets the count to zero, so that the single announcement expected below belongs to
  // the second render.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  renderScreen(<CarePlanScreen componentId="/care_plan" />, {
    state: store.getState(),
    answers: { 'GET /api/v2/care_plan': refusal(500, {}) },
  })
  // Checked before any waiting, so the medicine can come only from the store.
  screen.getByText('Metformin')
  await settle(200)
  expect(alert).not.toHaveBeenCalled()
  expect(screen.getByText('Metformin')).toBeTruthy()
  // Once above the plan, and once above the medicines. Only the first is announced.
  expect(screen.getAllByText('There was an issue retrieving your Care Plan')).toHaveLength(2)
  expect(announce).toHaveBeenCalledTimes(1)
  expect(screen.getAllByText('Try Again')).toHaveLength(2)
})

test('a new dose shows after a return to the app, and until then the old one; another plan has to be loaded first', async () => {
  const taking = (dose: string) => ({
    user_medications: [{ id: 'a', drugName: 'Metformin', currentDosages: [{ ...dosage, dose }] }],
  })
  const answers: Answers = { 'GET /api/v2/care_plan': taking('500') }
  const { store } = renderScreen(<CarePlanScreen componentId="/care_plan" />, {
    state: { user: reversal },
    answers,
  })
  await settle(200)
  // Changes what the next request gets, and not what is on the screen.
  answers['GET /api/v2/care_plan'] = taking('850')
  // Going to the background and coming back makes `useComeback` call `tryAgain`.
  act(() => void store.dispatch(backgroundApp()))
  act(() => void store.dispatch(foregroundApp()))
  // The old dose stays during the load, because the content depends on what the store holds and
  // not on `isLoading`.
  expect(screen.getByText('500 mg')).toBeTruthy()
  await settle(200)
  expect(screen.getByText('850 mg')).toBeTruthy()

  // Without an answer, the load for the next plan fails.
  delete answers['GET /api/v2/care_plan']
  const currentPlanDefinition = { name: { value: 'diabetes-management' as const } }
  act(() => void store.dispatch(getUserProfileSuccessGQL({ currentPlanDefinition })))
  // The plan's name is passed to `useLoad`, so another name starts another load. The old plan's
  // data must not appear under the new name, so the page has no content and shows the loader.
  expect(screen.getByTestId('loading-container')).toBeTruthy()
  await settle(200)
  expect(screen.queryByText('Diabetes Management Clinical')).toBeNull()
  answers['GET /api/v2/care_plan'] = taking('850')
  // `getByText` finds a single button here, unlike in the test above: with no care plan on the
  // page, the error appears once.
  fireEvent.press(screen.getByText('Try Again'))
  await settle(200)
  expect(screen.getByText('Diabetes Management Clinical')).toBeTruthy()
})

test('who has no plan loads nothing, and can write to support', async () => {
  // Rejects one call, so that the press below ends in the dialog.
  jest.mocked(openLink).mockRejectedValueOnce(new Error('No app for it'))
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  const { requests } = renderScreen(<CarePlanScreen componentId="/care_plan" />)
  await settle(200)
  // The load returns before it dispatches anything when there is no plan.
  expect(requests).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('support@zelto.example'))
  await settle()
  expect(openLink).toHaveBeenCalledWith('mailto:support@zelto.example')
  // Compares only the title and the text, as `Alert.alert` can take buttons and options after
  // them.
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual([
    'Could not open email',
    'We could not open this email address. Please try to email support@zelto.example directly',
  ])
})
