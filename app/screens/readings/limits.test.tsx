import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert } from 'react-native'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { renderScreen } from '../../testing/renderScreen'
import AddBloodPressure from './bloodPressure/AddBloodPressure'
import AddGlucose from './glucose/AddGlucose'
import AddWeight from './weight/AddWeight'

const WEIGHT = 'Please enter a valid weight between 50 and 600 lbs.'
const SYSTOLIC = 'Please enter a valid systolic (top) pressure (usually between 40 and 350).'
const DIASTOLIC = 'Please enter a valid diastolic (bottom) pressure (usually between 20 and 240).'

// The last value that passes and the first one that is refused, on both sides.
test.each<[Form: typeof AddGlucose, typed: string[], errors: string[]]>([
  [AddGlucose, ['9'], ['Please enter a valid blood glucose reading.']],
  [AddGlucose, ['10'], []],
  [AddGlucose, ['600'], []],
  [
    AddGlucose,
    ['601'],
    ['If your blood glucose reading is above 600, contact your Rovivi Coach immediately.'],
  ],
  [AddWeight, ['50'], [WEIGHT]],
  [AddWeight, ['50.1'], []],
  [AddWeight, ['599.9'], []],
  [AddWeight, ['600'], [WEIGHT]],
  [AddBloodPressure, ['39', '20'], [SYSTOLIC]],
  [AddBloodPressure, ['40', '19'], [DIASTOLIC]],
  [AddBloodPressure, ['40', '20'], []],
  [AddBloodPressure, ['350', '240'], []],
  [AddBloodPressure, ['351', '241'], [SYSTOLIC]],
  [AddBloodPressure, ['350', '241'], [DIASTOLIC]],
  [AddBloodPressure, ['351', ''], ['Please enter a valid blood pressure']],
])('%p takes or refuses %j', async (Form, typed, errors) => {
  // Says yes to every question.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.())
  const { store } = renderScreen(<Form componentId="/tested" measurementTime="FASTING" />)
  screen.getAllByDisplayValue('').forEach((field, i) => fireEvent.changeText(field, typed[i]))
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))

  const outcome = () => ({
    errors: store.getState().alerts.errors,
    queued: selectQueuedBiomarkerReadings(store.getState()).map(({ payload }) => Object.values(payload)),
  })
  await waitFor(() =>
    expect(outcome()).toEqual({ errors, queued: errors.length ? [] : [expect.arrayContaining(typed)] }),
  )
})
