/*
 * Presses the button of the footer and checks the address it opens. The subtype must be encoded,
 * since a raw "&" or "#" has its own meaning in a URL, and a null subtype must add nothing, not
 * the word "null".
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { NavigationRouter } from '../../navigation/router'
import { HR_LOVE_FORM_URL } from '../../settings'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { HrLoveStickyCta } from './HrLoveStickyCta'

test.each([
  ['harbor-works', 'harbor-works'],
  ['Smith & Sons #1', 'Smith%20%26%20Sons%20%231'],
  [null, ''],
])('the form hears of the subtype %s', (participantSubtype, sent) => {
  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockImplementation(() => {})
  renderScreen(<HrLoveStickyCta />, { state: { user: { ...initialUserState, participantSubtype } } })
  fireEvent.press(screen.getByText('Give Thanks'))
  expect(navigate).toHaveBeenLastCalledWith({ id: HR_LOVE_FORM_URL + sent })
})
