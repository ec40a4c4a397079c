/*
 * Saves a series of weights in one form, with 200 as the latest weight, and counts how often the
 * patient is asked before the last one is queued.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as dialogs from '@zelto/platform/dialogs'
import { ADD_WEIGHT_ID } from '../../../navigation/screenIds'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { renderScreen } from '../../../testing/renderScreen'
import AddWeight from './AddWeight'

// A difference of 20 passes, one of 20.1 asks. In the last row 220.2 asks again, because the
// answer for 220.1 doesn't cover another text.
test.each([
  [['220'], 0],
  [['179.9', '179.9'], 1],
  [['220.1', '220.2', '220.2'], 2],
])('after 200 pounds, saving %j asks %i times', async (texts, questions) => {
  const alert = jest.spyOn(dialogs, 'alert').mockReset()
  alert.mockImplementation((_title, _text, buttons) => buttons![0]!.onPress!())
  const { store } = renderScreen(<AddWeight componentId={ADD_WEIGHT_ID} />, {
    answers: { 'GET /api/v1/weight': { latest_weight: 200 } },
  })
  // Until the latest weight has arrived there is nothing to compare with, and no question would be
  // asked.
  await waitFor(() => expect(store.getState().latestReadings.weight).toBe(200))
  for (const text of texts) {
    // None of the earlier rounds may have sent anything.
    expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
    const field = screen.getByLabelText('Weight input')
    if (field.props.value !== text) fireEvent.changeText(field, text)
    await act(async () => fireEvent.press(screen.getByText('Save')))
  }
  expect(alert).toHaveBeenCalledTimes(questions)
  expect(selectQueuedBiomarkerReadings(store.getState())).toMatchObject([
    { payload: { weight: texts.at(-1) } },
  ])
})
