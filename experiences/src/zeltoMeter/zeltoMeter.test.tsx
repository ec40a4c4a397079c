/*
 * Tests the meter screens by rendering them, and the helpers that group readings and guidance by
 * calling them. The first group leads `ZMConnectingScreen` through steps by rendering it again
 * with another `step`. The second checks how readings are listed and which guidance comes before
 * them. Time stands still unless `wait` moves it, so each wait decides which fades and press
 * limits have run out by the next line.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { setReportSink } from '@zelto/platform/crashReporter'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps, type ReactElement } from 'react'
import { AccessibilityInfo } from 'react-native'
import { groupGuidance } from './groupGuidance'
import { processZeltoMeterRecordsToActivitiesEntries } from './processZeltoMeterRecordsToActivitiesEntries'
import { type SyncedReading } from './SyncedReading'
import { ZMConnectingScreen } from './ZMConnectingScreen'
import { ZMSyncScreenSafetyFeedback } from './ZMSyncScreenSafetyFeedback'

jest.useFakeTimers()

const within = (element: ReactElement) => <ZeltoContext theme={designTokens.base}>{element}</ZeltoContext>
/**
 * Runs the timers inside `act`, so that the state they set is rendered before the next line.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
/**
 * `getByRole` throws unless exactly one button has this name, so a press also checks that the
 * button is there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

describe('the steps', () => {
  const next = jest.fn()
  const reset = jest.fn()
  // `props` are spread last and can replace any of the defaults.
  const screenAt = (step: string, props: Partial<ComponentProps<typeof ZMConnectingScreen>> = {}) =>
    within(
      <ZMConnectingScreen
        operation="pair"
        step={step}
        serialNumber="2140072315"
        onPrimaryMap={{ addReadings: next, confirmDelete: reset }}
        onCancel={jest.fn()}
        onSupport={jest.fn()}
        {...props}
      />,
    )

  test('one press does one thing, and never what another step is about', () => {
    const { rerender } = render(screenAt('addReadings'))
    // Covers a whole fade: 350 ms to hide the old step and 350 ms to show the new one.
    wait(700)
    press('Next')
    press('Next')
    rerender(screenAt('confirmDelete'))
    wait(700)
    press('Reset Meter')
    // The second "Next" doesn't count, and neither does "Reset Meter", pressed only 700 ms after
    // the first press. Once another second has passed, it does.
    expect([next, reset].map(action => action.mock.calls.length)).toEqual([1, 0])
    wait(1000)
    press('Reset Meter')
    expect(reset).toHaveBeenCalledTimes(1)

    // The button that fades out is still that of the step before.
    wait(1000)
    rerender(screenAt('addReadings'))
    // Ends before the 350 ms of the fade-out, so the old button can still be pressed. The last
    // press that counted is 1300 ms ago, so the limit of a second isn't what stops this one.
    wait(300)
    press('Reset Meter')
    expect([next, reset].map(action => action.mock.calls.length)).toEqual([1, 1])
  })

  test('a screen reader says the number that is to be confirmed', () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    render(screenAt('confirmSerial'))
    wait(700)
    // `printedSerial` turns 2140072315 into (21) 40072315, and the announcement has to end with
    // that form.
    expect(announce.mock.lastCall?.[0]).toMatch(/^Confirm serial number\. .+ \(21\) 40072315$/)
  })

  test('a step that the operation does not have lets the one before arrive', () => {
    const { rerender } = render(screenAt('looking'))
    rerender(screenAt('confirmSerial'))
    wait(100)
    // Pairing has no step "syncing", so `useShownStep` keeps "confirmSerial" as its current step,
    // and the fade that began 100 ms earlier runs to its end.
    rerender(screenAt('syncing'))
    wait(700)
    expect(screen.getByRole('header', { name: 'Confirm serial number' })).toBeTruthy()
    expect(screen.getByText('(21) 40072315')).toBeTruthy()
  })
})

describe('the readings of a sync', () => {
  const reading = (id: number, value: number, time: Date, type: 'glucose' | 'ketone' = 'glucose') =>
    ({ id, value, reading_type: type, occurred_on: time.getTime() }) satisfies SyncedReading
  // Deliberately out of order. 650 and 0.05 are values that are shown as "HI" and "LO" instead of
  // numbers.
  const readings = [
    reading(1, 650, new Date(2026, 2, 1, 23, 50)),
    reading(2, 0.05, new Date(2026, 2, 2, 19, 5), 'ketone'),
    reading(3, 98, new Date(2026, 2, 2, 0, 10)),
  ]

  test('stand by local day, the latest first', () => {
    // What the store holds can't be sorted.
    const days = processZeltoMeterRecordsToActivitiesEntries(Object.freeze(readings) as SyncedReading[])
    const shown = days.map(day =>
      Object.entries(day).map(([key, entries]) => [
        key,
        ...entries.map(({ readingId, value, createdOn }) => `${readingId}: ${value}, ${createdOn}`),
      ]),
    )
    // Readings 3 and 1 are only 20 minutes apart, but midnight lies between them, so they belong
    // to different days.
    expect(shown).toEqual([
      [['2026-03-02', '2: LO, 07:05 pm', '3: 98, 12:10 am']],
      [['2026-03-01', '1: HI, 11:50 pm']],
    ])
  })

  test.each([
    ['dmoc_low_glucose', /^Have 4 glucose tabs/],
    ['high_glucose_warning', /above 200/],
    ['high_glucose_danger', /above 300/],
    ['high_glucose_emergency', /please dial 911/],
    ['high_ketones', /drink 4 tall glasses of water/],
  ])('that need the guidance "%s" get its advice', (key, advice) => {
    // The key is known, so the value 1 has no say in which page is chosen.
    for (const { Page, values } of groupGuidance([{ key, value: 1, occurred_on: '2026-03-02T07:05:00' }]))
      render(within(<Page values={values} nextScreen={jest.fn()} />))
    expect(screen.getByText(advice)).toBeTruthy()
  })

  test('come after the guidance that they need, each with its answers', () => {
    const report = jest.fn()
    setReportSink(report)
    const onGuidanceEnd = jest.fn()
    const feedback = (key: string, value: number) => ({ key, value, occurred_on: '2026-03-02T07:05:00' })
    // The two readings with the same key share one page, at the place of the first. The unknown
    // key has a value that calls for no guidance, so it gets no page and is only reported.
    const feedbackList = [
      feedback('non_dmoc_low_glucose', 62),
      feedback('unheard_of', 1),
      feedback('dmoc_low_glucose_concern', 75),
      feedback('non_dmoc_low_glucose', 55),
    ]
    render(
      within(
        <ZMSyncScreenSafetyFeedback
          {...{ readings, feedbackList, onGuidanceEnd }}
          onExit={jest.fn()}
          onSecondary={jest.fn()}
          onBiomarkerEditPress={jest.fn()}
        />,
      ),
    )
    // Leaves a page with two quick presses, of which the second must not skip the page that
    // follows. That page is shielded at first, unless it is the list of readings. The last wait
    // lets the shield go, which the next call checks at its start.
    const goOn = () => {
      expect(isShielded()).toBe(false)
      press('Next')
      press('Next')
      wait(700)
      // A late press on the page before must not skip this one.
      expect(isShielded()).toBe(!screen.queryByText('Synced Readings'))
      wait(1000)
    }
    // A shield counts as active while it has children.
    const isShielded = () =>
      screen.UNSAFE_queryAllByType(DoublePressShield).some(({ children }) => children.length)
    wait(1000)
    const answer = (name: string) => fireEvent.press(screen.getByRole('radio', { name }))
    expect(screen.getByText('3 meter readings synced!')).toBeTruthy()
    expect(report).toHaveBeenCalledTimes(1)

    goOn()
    expect(screen.getByText('62')).toBeTruthy()
    expect(screen.getByText('55')).toBeTruthy()
    answer('Yes')
    goOn()
    expect(screen.getByText('If this reflects your most recent glucose reading...')).toBeTruthy()
    goOn()
    expect(screen.getByText('75')).toBeTruthy()
    // The answer to the question before doesn't count for this one.
    expect(screen.getByRole('radio', { name: 'Yes' })).not.toBeChecked()
    answer('No')
    goOn()
    expect(screen.getByText('You’ve achieved a blood sugar in the normal range.')).toBeTruthy()
    // The guidance ends only when its last page is left, not when that page appears.
    expect(onGuidanceEnd).not.toHaveBeenCalled()
    goOn()
    expect(onGuidanceEnd).toHaveBeenCalledTimes(1)
    expect(screen.getByText('Synced Readings')).toBeTruthy()
  })

  test('get the guidance that their value calls for if the back end names one that is unknown', () => {
    // `toEqual` compares whole groups, so an unknown key has to give the same pages and values as
    // the known one.
    const guide = (key: string, value: number) =>
      groupGuidance([{ key, value, occurred_on: '2026-03-02T07:05:00' }])
    // The lowest and highest whole glucose values of each range, to catch a limit that moves by
    // one: 300 still gets the warning, 301 the next stage.
    const values = {
      high_ketones: [1.5, 9],
      dmoc_low_glucose: [10, 69],
      dmoc_low_glucose_concern: [70, 89],
      high_glucose_warning: [201, 300],
      high_glucose_danger: [301, 400],
      high_glucose_emergency: [401, 600],
    }
    for (const [key, range] of Object.entries(values))
      for (const value of range) expect(guide('unheard_of', value)).toEqual(guide(key, value))
    // These lie just outside the ranges: 1.4 is below the limit for ketones, and 90 to 200 needs
    // no glucose guidance.
    for (const value of [0, 1.4, 90, 200]) expect(guide('unheard_of', value)).toEqual([])
  })
})
