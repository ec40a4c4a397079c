import { messages } from '@zelto/translations/enrollment'
import { readCard } from './readCard'
import { advance, type Press, start } from './scannerFlow'

type Event = Parameters<typeof advance>[1]

const photos = { front: 'blob:1', back: 'blob:2' }
const card = readCard({ insuranceMemberId: '7' })
const error = messages.apiError

const press = (...presses: Press[]) => presses.map((name): Event => ({ type: 'press', press: name }))
const force = (isForced: boolean): Event => ({ type: 'force', isForced })
const scan: Event[] = [{ type: 'takePhotos', photos }, { type: 'scan' }]
const scanned: Event = { type: 'scanned', photos, card }
const failed: Event = { type: 'scanFailed', photos, error, isRead: true }
const unread: Event = { ...failed, isRead: false }
const review: Event = { type: 'review', card }
const submitted = (isInRoviviHistory: boolean): Event => ({ type: 'submitted', isInRoviviHistory })

const after = (isPhone: boolean, events: Event[], isForced = false) =>
  events.reduce(advance, start(isForced, undefined, isPhone))

const onPhone = (...events: Event[]) => after(true, [...press('continue'), ...events])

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
  expect(onPhone(...scan, scanned)).toMatchObject({ card, isProcessing: false })
  expect(onPhone(...scan, failed)).toMatchObject({ error, failedScans: 1, isProcessing: false })

  const typing = [...scan, ...press('noCard')]
  const retaken: Event[] = [...scan, { type: 'retakePhotos' }]
  for (const events of [typing, retaken])
    for (const late of [scanned, failed])
      expect(onPhone(...events, late)).toEqual({ ...onPhone(...events), isProcessing: false })
})

test('an error goes with its screen, and photos once they are sent or lost', () => {
  const typed = onPhone(...scan, failed, ...press('noCard'))
  expect(typed).toMatchObject({ error: undefined, photos })
  const submissionFailed = (isRead: boolean) => advance(typed, { type: 'submissionFailed', error, isRead })
  expect(submissionFailed(true)).toMatchObject({ error, photos })
  for (const { photos: left } of [submissionFailed(false), advance(typed, submitted(false))])
    expect(left).toEqual({ front: '', back: '' })
})
