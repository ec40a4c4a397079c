/*
 * Renders the menu with a chosen plan in the store, presses items by their accessible names, and
 * checks which form would open and which errors the store holds. Both navigation modules are
 * mocked, so the calls are recorded but nothing navigates. The last test renders nothing and
 * checks the numbers from `menuPlaces`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { dismissAddBiomarkerMenuOverlay } from '../../navigation/overlays'
import { navigateToAddBiomarkerModalUsingTaskType } from '../../navigation/readingForms'
import { queueBiometricReading } from '../../store/creators/biometrics'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import AddBiomarkerMenu from './AddBiomarkerMenu'
import { menuPlaces } from './menuPlaces'

jest.mock('../../navigation/readingForms')
jest.mock('../../navigation/overlays')
const openForm = jest.mocked(navigateToAddBiomarkerModalUsingTaskType)
// The menu calls `then` on the result, so the mock has to return a promise; otherwise no form
// would be opened after the fade.
jest.mocked(dismissAddBiomarkerMenuOverlay).mockResolvedValue('')
beforeEach(() => void openForm.mockClear())

const show = (plan?: string, origin?: string) =>
  renderScreen(<AddBiomarkerMenu componentId="/add" origin={origin} />, {
    state: {
      user: {
        ...initialUserState,
        currentPlanDefinition: plan ? { name: { value: plan as PlanDefinitionName } } : null,
      },
    },
  })

const DIABETES = ['Blood Glucose', 'Weight', 'Blood Pressure', 'Close']
const ALL = ['Blood Glucose', 'Ketones', 'Weight', 'Blood Pressure', 'Daily Log', 'Close']

test.each([
  ['diabetes-management', DIABETES],
  ['reversal', ALL],
  ['a new plan', ALL],
  [undefined, ALL],
])('the plan "%s" offers %j', (plan, names) => {
  show(plan)
  const shown = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)
  // `getByRole` throws for a missing name, and the equal length rules out additional buttons. The
  // order isn't checked.
  expect(names.map(name => screen.getByRole('button', { name }))).toHaveLength(shown.length)
})

test('only the first press counts, and the form learns where it was opened from', async () => {
  show('reversal', 'email')
  // The first press starts the closing, and `close` ignores the other two while the menu fades
  // out.
  for (const name of ['Weight', 'Ketones', 'Close']) fireEvent.press(screen.getByRole('button', { name }))
  await waitFor(() => expect(openForm).toHaveBeenCalled())
  expect(openForm.mock.calls).toEqual([
    ['weight_measurement', { origin: 'add_menu_item_weight_measurement', origin_parent: 'email' }],
  ])
})

test.each([
  ['that could not be sent has to be dealt with before the next one', 'Weight', true, false],
  ['that waits for the internet keeps nobody from the next one', 'Weight', false, true],
  // The patient may need guidance about it.
  ['of glucose never does', 'Blood Glucose', true, true],
])('a reading %s', async (_name, name, needsAttention, opensForm) => {
  const { store } = show()
  const type = name === 'Weight' ? 'weight-measurement' : 'glucose-measurement'
  const reading = { id: '1', type, status: 'WAITING', needsAttention, endpoint: '', payload: {} } as const
  // The press handler uses the failed readings of the latest render, so `act` has to finish that
  // render before the press.
  act(() => void store.dispatch(queueBiometricReading(reading)))
  fireEvent.press(screen.getByRole('button', { name }))
  const errors = opensForm ? [] : ['Previous reading needs attention']
  // Checks both together: where no form opens, only the error shows that the menu has finished
  // closing.
  await waitFor(() =>
    expect([openForm.mock.calls.length > 0, store.getState().alerts.errors]).toEqual([opensForm, errors]),
  )
})

test.each([
  [800, [626, 561, 496, 431, 366]],
  // On a low window they move together.
  [390, [216, 164.5, 113, 61.5, 10]],
])('in a window %d high the items come to rest at %j', (height, ends) => {
  // The lowest item rests 174 above the bottom edge: 390 - 174 = 216. Four gaps share 216 - 10,
  // which gives 51.5 instead of the usual 65.
  expect(menuPlaces(5, height).places.map(({ end }) => end)).toEqual(ends)
})
