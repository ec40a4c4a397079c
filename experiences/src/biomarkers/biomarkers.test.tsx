/*
 * Renders a biomarker's tile and headline, and calls the functions for its colour and the tile's
 * size directly. The clock is set to 9 March 2026, local time, so the expected "Today" and
 * "Yesterday" don't depend on the day of the run. They do depend on the time zone: 06:59 UTC on
 * the 9th is 11:59PM on the 8th only at seven hours behind UTC.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { BiomarkerHeader } from './BiomarkerHeader'
import { getColor } from './biomarkerLooks'
import { BioTracker, getWidthAndHeight } from './BioTracker'

const theme = designTokens.base
const show = (element: React.ReactElement) => render(<ZeltoContext theme={theme}>{element}</ZeltoContext>)

// The day after the clocks were set forward.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 2, 9, 0, 5) }))
afterEach(() => void jest.useRealTimers())

// Of 2 readings due, 1 gives 50 percent, and 3 give 150, which the progress bar reports as 100.
// With none due, 0 / 0 would be NaN, so that case has to give 100 by itself.
test.each([
  ['fasting blood glucose', 1, 2, 'Blood Glucose, 1 of 2 completed', 50],
  ['Ketone-Measure', 3, 2, 'Ketones, 3 of 2 completed', 100],
  ['weight_measurement', 0, 0, 'Weight, 0 of 0 completed', 100],
])('a tile of %s with %d of %d readings', (biomarker, currentReadings, maxReadings, label, percent) => {
  const onPress = jest.fn()
  const tile = { biomarker, currentReadings, maxReadings, description: 'Daily' }
  const { rerender } = show(<BioTracker {...tile} onPress={onPress} />)
  fireEvent.press(screen.getByRole('button', { name: label }))
  expect(onPress).toHaveBeenCalledTimes(1)
  const hidden = { includeHiddenElements: true }
  expect(screen.getByRole('progressbar', hidden)).toHaveAccessibilityValue({ now: percent })
  expect(screen.getByText(`${currentReadings}/${maxReadings}`, hidden)).toBeTruthy()

  rerender(
    <ZeltoContext theme={theme}>
      <BioTracker {...tile} />
    </ZeltoContext>,
  )
  expect(screen.getByRole('button')).toBeDisabled()
})

test('a name that is not known has no colour', () => {
  // Names are matched exactly: "Ketones" is an alias, "ketones" isn't.
  expect(['glucose', 'ketones'].map(alias => getColor(alias, theme))).toEqual([theme.glucoseSolidColor, ''])
})

test.each([
  [320, 120, 140],
  [540, 180, 210],
  [1280, 210, 245],
])('in a window %d wide a tile is %d by %d', (viewport, ...size) => {
  expect(getWidthAndHeight(viewport)).toEqual(size)
})

// Glucose of 600 is still shown as a number, 601 as "HI". A time without a zone counts as UTC:
// 07:59 on 8 March is 11:59PM on the 7th at eight hours behind, as the clocks hadn't changed yet.
test.each([
  ['blood_glucose', 601, 'high', new Date(2026, 2, 9, 0, 0).getTime(), ['HI', 'High', 'Today  -  12:00AM']],
  ['blood_glucose', 600, 'high', '2026-03-09T06:59:00Z', ['600', 'High', 'Yesterday  -  11:59PM']],
  ['blood_glucose', 401, 'high', 'Mon, 09 Mar 2026 06:59:00 GMT', ['401', 'High', 'Yesterday  -  11:59PM']],
  ['ketone', 0.05, 'low', '2026-03-08 00:00:00 GMT-0800', ['LO', 'Low', 'Yesterday  -  12:00AM']],
  ['ketone', 8.1, 'high', '2026-03-08T07:59:00', ['HI', 'High', '03/07  -  11:59PM']],
] as const)('the headline of %s of %d, %s, at %s', (type, value, status, occurred_on, texts) => {
  show(<BiomarkerHeader omitTitle {...{ type, value, status, occurred_on }} />)
  // The default normalizer collapses runs of spaces, so the two on each side of the dash would go
  // unchecked.
  const exact = { normalizer: (text: string) => text }
  for (const text of texts) expect(screen.getByText(text, exact)).toBeTruthy()
})
