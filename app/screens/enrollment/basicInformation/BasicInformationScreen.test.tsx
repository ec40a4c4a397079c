/*
 * Checks that answers submitted in one session are not saved in the next. The test holds back the
 * reply about the statuses, may switch the login meanwhile, then lets the reply through and counts
 * the saves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { authSuccess, logoutRequest } from '../../../store/creators/auth'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import BasicInformationScreen from './BasicInformationScreen'

test.each([
  ['the answers of who has logged out meanwhile never reach the record of the next person', true],
  ['who stays has them saved', false],
])('%s', async (_name, isOther) => {
  // Replaced as soon as the screen asks for the statuses, which `submit` does before it saves.
  // Calling it lets that request go on.
  let answer: (statuses: object) => void = () => {}
  const save = jest.fn(() => ({ is_complete: true }))
  const question = { key: 'city', type: 'text', label: 'city' }
  const { store } = renderScreen(<BasicInformationScreen componentId="tested" />, {
    answers: {
      'GET /api/v1/forms/basic-info': { pages: [{ sections: [{ questions: [question] }] }] },
      'GET /api/v1/all-enrollment-statuses': () => new Promise(resolve => (answer = resolve)),
      'PATCH /api/v1/applicant_tasks/early_qualification': save,
    },
  })
  fireEvent.changeText(await screen.findByLabelText('City'), 'Reno')
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
  await settle()
  if (isOther)
    act(() => {
      // `submit` is waiting at this point, so its `isSameSession()` gives false afterwards and it
      // returns before `epPatch`.
      store.dispatch(logoutRequest())
      store.dispatch(authSuccess('another token'))
    })
  answer({ tasks: {} })
  await settle()
  expect(save).toHaveBeenCalledTimes(isOther ? 0 : 1)
})
