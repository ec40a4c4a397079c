/*
 * Checks the rules of the scanner's state without rendering or sending anything. Lists of events
 * run through `scannerReducer`, beginning with the state from `startScanner`, and the tests
 * compare the screen or the fields that result. Most cases use `onPhone`, which has already gone
 * on to the camera.
 */
import { messages } from '@zelto/translations/enrollment'
import { completeCard } from './cardValues'
import { scannerReducer, startScanner } from './scannerFlow'
import { type ScannerEvent } from './ScannerState'
import { type Press } from './stageAfterPress'

/**
 * The reducer only compares these addresses and checks that they aren't empty, so no files are
 * needed behind them.
 */
const photos = { front: 'blob:1', back: 'blob:2' }
const card = completeCard({ insuranceMemberId: '7' })
const error = messages.apiError

/**
 * Gives a list, even for one press, so it has to be spread among other events. `force` gives a
 * single event.
 */
const press = (...presses: Press[]) => presses.map((name): ScannerEvent => ({ type: 'pressed', press: name }))
const force = (forceManualInput: boolean): ScannerEvent => ({ type: 'manualInputForced', forceManualInput })
const scan: ScannerEvent[] = [{ type: 'photosTaken', photos }]
const scanned: ScannerEvent = { type: 'scanSucceeded', photos, card }
const failed: ScannerEvent = { type: 'scanFailed', photos, error, wasSent: true }
/**
 * The same failure, but before any request, so it must not add to `failedScans`.
 */
const unread: ScannerEvent = { ...failed, wasSent: false }
const review: ScannerEvent = { type: 'cardConfirmed', card }
const submitted = (isInRoviviHistory: boolean): ScannerEvent => ({
  type: 'submitSucceeded',
  isInRoviviHistory,
})

/**
 * `isPhone` is passed explicitly, so the result doesn't depend on where the tests run.
 */
const after = (isPhone: boolean, events: ScannerEvent[], forceManualInput = false) =>
  events.reduce(scannerReducer, startScanner({ forceManualInput, isPhone }))

const onPhone = (...events: ScannerEvent[]) => after(true, [...press('continue'), ...events])

// The states are computed while the table is built, before its first test runs. Two failures leave
// the count at 2, below the limit of 3, and the third opens `SCANNERTROUBLE`. Going back doesn't
// reset the count, so the next failure makes it 4 and leads there at once.
test.each([
  ['a desktop gets a link', after(false, press('continue')), 'sms'],
  ['a phone opens its camera', after(true, press('continue')), 'capture'],
  ['a host wants it typed', after(true, [], true), 'manual'],
  ['the host wants it typed by now', onPhone(force(true)), 'manual'],
  ['the host no longer wants it typed', after(true, [force(false)], true), 'initial'],
  ['no card, at the start', after(true, press('noCard')), 'manual'],
  ['no card, at the link', after(false, press('continue', 'noCard')), 'manual'],
  ['no card, at the camera', onPhone(...press('noCard')), 'manual'],
  ['skipped', after(true, press('noCard', 'skip')), 'confirmation'],
  ['the card is right', onPhone(review), 'primary'],
  ['back to the card', onPhone(review, ...press('back')), 'capture'],
  [
    'back to what was typed before',
    after(true, [
      ...press('noCard'),
      force(true),
      force(false),
      ...press('continue'),
      review,
      ...press('back'),
    ]),
    'manual',
  ],
  ['two failed scans', onPhone(...scan, failed, failed), 'capture'],
  ['three failed scans', onPhone(...scan, failed, failed, failed), 'scannertrouble'],
  ['three photos that could not be read', onPhone(...scan, unread, unread, unread), 'capture'],
  ['another try', onPhone(...scan, failed, failed, failed, ...press('back')), 'capture'],
  ['which fails', onPhone(...scan, failed, failed, failed, ...press('back'), failed), 'scannertrouble'],
  ['no further try', onPhone(...scan, failed, failed, failed, ...press('continue')), 'manual'],
  ['submitted', onPhone(review, submitted(false)), 'confirmation'],
  ['submitted in the health history', onPhone(review, submitted(true)), 'nonemailconfirmation'],
])('%s', (_, { stage }, expected) => {
  expect(stage).toBe(expected)
})

test('a scan counts only on its screen, with the photos that it was made of', () => {
  expect(onPhone(...scan, scanned)).toMatchObject({ card, isScanning: false })
  expect(onPhone(...scan, failed)).toMatchObject({ error, failedScans: 1, isScanning: false })

  // Two ways in which a result comes too late. While typing, the photos are still the same, so
  // only `isScanning` is reset. After discarding, the photos differ and the state stays as it is.
  const typing = [...scan, ...press('noCard')]
  const retaken: ScannerEvent[] = [...scan, { type: 'photosDiscarded' }]
  for (const events of [typing, retaken])
    for (const late of [scanned, failed])
      expect(onPhone(...events, late)).toEqual({ ...onPhone(...events), isScanning: false })
})

test('an error goes with its screen, and photos once they are sent or lost', () => {
  // Leaving the camera drops the error but keeps the photos, which are then submitted with the
  // typed card.
  const typed = onPhone(...scan, failed, ...press('noCard'))
  expect(typed).toMatchObject({ error: undefined, photos })
  const submissionFailed = (wasSent: boolean) =>
    scannerReducer(typed, { type: 'submitFailed', error, wasSent })
  // The request went out, so the photos can be opened and stay for the next attempt.
  expect(submissionFailed(true)).toMatchObject({ error, photos })
  // A photo that couldn't be opened and a successful submit both end with empty photos.
  for (const { photos: left } of [submissionFailed(false), scannerReducer(typed, submitted(false))])
    expect(left).toEqual({ front: '', back: '' })
})
