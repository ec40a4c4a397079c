/*
 * Checks the advisor modal with a full record and with one that has no name, each put into the
 * store as an answer of the back end.
 */
import { screen } from '@testing-library/react-native'
import { type CareTeamAnswer } from '@zelto/wire/carePlan'
import { act } from 'react'
import { getUserCareTeamSuccess } from '../../../store/creators/carePlan'
import { renderScreen } from '../../../testing/renderScreen'
import EnrollmentCareTeamScreen from './EnrollmentCareTeamScreen'

/**
 * The record arrives after the first render, so `act` has to apply the update before a test looks
 * at the screen.
 */
const show = (permanent_coach: CareTeamAnswer['permanent_coach']) => {
  const { store } = renderScreen(<EnrollmentCareTeamScreen componentId="/enrollment/care-team" />)
  act(() => void store.dispatch(getUserCareTeamSuccess({ permanent_coach })))
}

test('the biography is shown in paragraphs', () => {
  // Splitting gives three lines, of which the empty middle one must disappear.
  show({ fullname: 'Dana Rivera', operator_bio: 'Dana helps applicants.\n\n  She likes to cook. ' })
  const paragraphs = screen.getAllByTestId(/Enrollment-care-team-bio-[01]$/)
  expect(paragraphs.map(({ props }) => props.children)).toEqual([
    'Dana helps applicants.',
    'She likes to cook.',
  ])
})

test('without an advisor there is only the way back', () => {
  show({ fullname: '' })
  expect(screen.getByText('Close')).toBeTruthy()
  expect(screen.queryByTestId(/Enrollment-care-team/)).toBeNull()
})
