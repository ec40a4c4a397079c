import { act, fireEvent, screen } from '@testing-library/react-native'
import { createRequest } from '@zelto/platform/helpCenter/createRequest'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { ContactSupport } from './ContactSupport'

jest.mock('@zelto/platform/helpCenter/createRequest', () => ({ createRequest: jest.fn() }))

/** Ends the pending request. */
let endRequest: (error?: Error) => void
jest
  .mocked(createRequest)
  .mockImplementation(
    () => new Promise((resolve, reject) => (endRequest = error => (error ? reject(error) : resolve()))),
  )

const open = () => renderScreen(<ContactSupport />, { state: { user: { ...initialUserState, userId: 7 } } })
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text)
const texts = () => ['subject-input', 'description-input'].map(id => screen.getByTestId(id).props.value)
const isSubmitting = () => screen.queryByText('Submit') === null

test.each([
  ['is emptied after a success', undefined, '', ['', '']],
  ['keeps what was changed in the meantime', undefined, ' More', ['Meter', 'Broken More']],
  ['keeps everything after a failure', new Error('offline'), '', ['Meter', 'Broken']],
])(
  'a form that is closed while its ticket is sent, and opened again, %s',
  async (_name, error, added, expected) => {
    open()
    type('subject-input', 'Meter')
    type('description-input', 'Broken')
    await act(async () => fireEvent.press(screen.getByText('Submit')))
    screen.unmount()

    open()
    expect([texts(), isSubmitting()]).toEqual([['Meter', 'Broken'], true])
    if (added) type('description-input', `Broken${added}`)
    await act(async () => endRequest(error))
    expect([texts(), isSubmitting()]).toEqual([expected, false])
    screen.unmount()

    open()
    expect([texts(), isSubmitting()]).toEqual([expected, false])
  },
)
