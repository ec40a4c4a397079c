/*
 * Checks the labels of time zones, and what the editors for time zone and language hand to their
 * callbacks when "Save" is pressed. The editors are rendered within the theme and used through
 * their visible texts and accessible names.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import { loadLabeledZones, zoneLabel } from './labeledZones'
import { LanguageScreen } from './LanguageScreen'
import { TimeZoneScreen } from './TimeZoneScreen'

const show = (editor: ReactNode) => render(<ZeltoContext theme={designTokens.base}>{editor}</ZeltoContext>)
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))

// "-03" isn't made of capital letters, so the label leaves it out. "+05:30" loses only its leading
// zero, because its minutes aren't ":00".
test.each([
  ['America/Denver', '-07:00', 'MST', 'America Denver/MST (-7)'],
  ['America/Argentina/Buenos_Aires', '-03:00', '-03', 'America Buenos Aires (-3)'],
  ['Asia/Kolkata', '+05:30', 'IST', 'Asia Kolkata/IST (+5:30)'],
  ['Australia/Brisbane', '+10:00', 'AEST', 'Australia Brisbane/AEST (+10)'],
  ['Etc/UTC', '+00:00', 'UTC', 'UTC (+0)'],
  ['EST', '-05:00', 'EST', 'EST (-5)'],
  ['Turkey', '+03:00', '+03', '(+3)'],
])('%s reads well', (name, offset, abbreviation, label) => {
  expect(zoneLabel({ name, offset, abbreviation })).toBe(label)
})

test('a time zone is saved only by its whole label', async () => {
  const save = jest.fn()
  const zones = await loadLabeledZones()
  // No zone has this name, so the field starts empty.
  show(<TimeZoneScreen value="Mars/Base" zones={zones} changeValue={save} />)
  const field = screen.getByLabelText('Time Zone')
  expect(field).toHaveDisplayValue('')
  // Without the abbreviation and the offset, this equals no label.
  fireEvent.changeText(field, 'America Denver')
  press('Save')
  expect(screen.getByText('Invalid Timezone')).toBeTruthy()
  // Denver has MST (-7) in winter and MDT (-6) in summer, so the pattern fits on any day.
  fireEvent.press(screen.getByText(/^America Denver\/M[SD]T \(-[67]\)$/))
  expect(screen.queryByText('Invalid Timezone')).toBeNull()
  press('Save')
  expect(save.mock.calls).toEqual([['America/Denver']])
})

test('whoever saves without a change keeps their time zone, although another one has the same label', () => {
  const save = jest.fn()
  // Taking simply the first zone with the label would save "MST".
  const zones = ['MST', 'MST7MDT'].map(name => ({ name, label: 'MST (-7)' }))
  show(<TimeZoneScreen value="MST7MDT" zones={zones} changeValue={save} />)
  press('Save')
  expect(save.mock.calls).toEqual([['MST7MDT']])
})

test('only a language that the programme speaks is saved', () => {
  const save = jest.fn()
  const refuse = jest.fn()
  // `from` finds the button that opens the list, which reads as the placeholder at first and as
  // the chosen language later.
  const choose = (from: RegExp, language: string) => {
    press(from)
    fireEvent.changeText(screen.getByPlaceholderText('Search Language'), language.toLowerCase())
    // Labels keep only the first word of a name, so several entries can read "Norwegian". The
    // first one is pressed.
    fireEvent.press(screen.getAllByText(language)[0]!)
    press('Save')
  }
  show(<LanguageScreen value="" changeValue={save} onUnsupportedLanguage={refuse} />)
  // Nothing is selected yet. The check of both call lists below also proves that this press called
  // neither function.
  press('Save')
  // Its code is also the id of a message.
  choose(/Search Language/, 'Norwegian')
  expect(screen.getByText("Norwegian isn't supported yet")).toBeTruthy()
  expect([save.mock.calls, refuse.mock.calls]).toEqual([[], [['nb']]])
  choose(/Norwegian/, 'Spanish')
  expect(screen.queryByText(/isn't supported/)).toBeNull()
  expect(save.mock.calls).toEqual([['es']])
})
