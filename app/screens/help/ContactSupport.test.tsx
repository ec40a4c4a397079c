/*
 * Checks that a support ticket outlives its form. The form is closed while the request is pending,
 * opened again, and the request is ended only then, so the result has to reach a form other than
 * the one that sent it. A third opening shows that the outcome lasts as well.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { ContactSupport } from './ContactSupport'

jest.mock('@zelto/platform/configuration', () => ({
  nativeConfiguration: { ZENDESK_URL: 'https://support.example' },
}))

/** Ends the pending request. */
let endRequest: (answer: unknown) => void
/**
 * The promise stays open until a test calls `endRequest`. A failure is played by resolving with an
 * `Error`, not by rejecting.
 */
const answers = { 'POST /api/v2/requests': () => new Promise(resolve => (endRequest = resolve)) }

const open = () =>
  renderScreen(<ContactSupport />, { state: { user: { ...initialUserState, userId: 7 } }, answers })
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text)
const texts = () => ['subject-input', 'description-input'].map(id => screen.getByTestId(id).props.value)
/**
 * The button doesn't show its label while it is loading, so a missing "Submit" means that a ticket
 * is being sent.
 */
const isSubmitting = () => screen.queryByText('Submit') === null

test.each([
  ['is emptied after a success', {}, '', ['', '']],
  ['keeps what was changed in the meantime', {}, ' More', ['Meter', 'Broken More']],
  ['keeps everything after a failure', new Error('offline'), '', ['Meter', 'Broken']],
])(
  'a form that is closed while its ticket is sent, and opened again, %s',
  async (_name, answer, added, expected) => {
    open()
    type('subject-input', 'Meter')
    type('description-input', 'Broken')
    await act(async () => fireEvent.press(screen.getByText('Submit')))
    screen.unmount()

    open()
    expect([texts(), isSubmitting()]).toEqual([['Meter', 'Broken'], true])
    // The edit comes while the request is pending. After the success the whole ticket is then
    // kept, so the unchanged subject "Meter" stays along with "Broken More".
    if (added) type('description-input', `Broken${added}`)
    await act(async () => endRequest(answer))
    expect([texts(), isSubmitting()]).toEqual([expected, false])
    screen.unmount()

    open()
    expect([texts(), isSubmitting()]).toEqual([expected, false])
  },
)
