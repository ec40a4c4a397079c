/*
 * Renders guidance pages inside the theme context and presses their controls by role and name, as
 * a patient would. The pages report to one shared `nextScreen` mock, which is emptied before each
 * test, so a test can compare the mock's whole list of calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { HighKetones, LowGlucoseConcern, LowGlucoseWithSymptoms } from './pages'

const nextScreen = jest.fn()
const show = (page: React.ReactElement) =>
  render(<ZeltoContext theme={designTokens.base}>{page}</ZeltoContext>)
const press = (role: 'button' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }))

beforeEach(() => nextScreen.mockClear())

test('a question has to be answered, and its last answer counts', () => {
  const values = [62, 15].map(value => ({ value, occurred_on: '2026-03-02T07:05:00' }))
  show(<LowGlucoseConcern {...{ values, nextScreen }} />)
  // Two readings share one title, but each shows its own status.
  expect(screen.getAllByText('Blood Glucose')).toHaveLength(1)
  expect(screen.getAllByText('Low')).toHaveLength(2)

  press('button', 'Next')
  expect(nextScreen).not.toHaveBeenCalled()
  press('radio', 'Yes')
  press('radio', 'No')
  press('button', 'Next')
  // The single call shows that choosing Yes and then No reports nothing until Next is pressed.
  expect(nextScreen.mock.calls).toEqual([[false]])
})

test('a page without a question and without readings has only its guidance', () => {
  show(<HighKetones {...{ values: [], nextScreen }} />)
  expect(screen.queryByText('Ketones')).toBeNull()
  press('button', 'Next')
  expect(nextScreen.mock.calls).toEqual([[undefined]])
})

test('tags make a part of a suggestion bold, and line breaks are kept', () => {
  show(<LowGlucoseWithSymptoms nextScreen={nextScreen} />)
  expect(screen.getByText(/^If you have symptoms, .* normalizes\.$/)).toHaveStyle({ fontWeight: '600' })
  expect(screen.getByText(/^Seek emergency care .* symptoms\.$/)).toHaveStyle({ fontWeight: '700' })
  // The default normalizer turns a line break into a space, so this query needs one that leaves
  // the text as it is.
  expect(screen.getByText(/symptoms\.\nZelto/, { normalizer: text => text })).toHaveStyle({
    fontWeight: '400',
  })
})
