/*
 * Renders the whole scanner as on a phone, with a client whose `post` is a mock, and works it
 * through the texts and labels on the screen. A test calls `show` first, since the helpers `press`
 * and `type` search what it has rendered. It then compares `told`, the calls to the website's
 * callbacks, and `post`, the requests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/enrollment'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { type ComponentProps } from 'react'
import { AccessibilityInfo } from 'react-native'
import { HttpError } from '../insurance/HttpError'
import { InsuranceScannerExperience } from './InsuranceScannerExperience'

// Jest moves this call above the imports, so modules that read the value while they load, such as
// `deviceStyles.ts`, get `true` as well.
jest.mock('../insurance/isPhoneBrowser', () => ({ isPhoneBrowser: true }))

// Otherwise the buttons would go on fading after the tests.
beforeEach(() => void jest.useFakeTimers())

/**
 * The async `act` also waits for promises that are already settled. So the answer of a mocked
 * request has reached the screen before the next line of a test runs.
 */
const settled = (change: () => void = () => {}) => act(async () => change())
/**
 * `getByText` throws unless exactly one element matches, so each press also checks that its button
 * is on the screen.
 */
const press = (text: string) => settled(() => fireEvent.press(screen.getByText(text)))
const type = (label: string, text: string) =>
  settled(() => fireEvent.changeText(screen.getByLabelText(label), text))

type Host = Partial<ComponentProps<typeof InsuranceScannerExperience>>

/** `told` has what the host hears, in its order. */
const show = async (own: Host) => {
  // An empty object is enough for a link or a submit, whose answers aren't read. For a scan it
  // would count as a failure, since `isCard` finds no field of a card in it.
  const post = jest.fn<Promise<unknown>, [string, FormData]>(async () => ({}))
  const told: unknown[][] = []
  // The arguments follow the name, so an entry like `['completed']` also proves that the callback
  // got none.
  const tell =
    (name: string) =>
    (...values: unknown[]) =>
      void told.push([name, ...values])
  render(
    <ZeltoContext theme={designTokens.base} client={{ post } as never}>
      <InsuranceScannerExperience
        onCompletion={tell('completed')}
        onSwitchToManualInsurance={tell('switched to typing')}
        onSkipInsurance={tell('skipped')}
        onEditInsuranceForm={tell('edited')}
        {...own}
      />
    </ZeltoContext>,
  )
  return { post, told }
}

test('whoever skips it sends nothing, and reads of no submission', async () => {
  const { post, told } = await show({ forceManualInput: true })
  await press('Skip this step for now.')
  expect(screen.getByText('Next Steps')).toBeTruthy()
  // The order matters: the scanner calls `onCompletion` before `onSkipInsurance`.
  expect(told).toEqual([['completed'], ['skipped']])
  expect(post).not.toHaveBeenCalled()
})

test('what was typed stays until it is accepted, and is sent once at a time', async () => {
  const { post, told } = await show({
    forceManualInput: true,
    isInRoviviHistory: true,
    insurerOptions: ['Some insurer'],
  })
  expect(screen.queryByText('Skip this step for now.')).toBeNull()
  await press('Next')
  expect(screen.getAllByText('Required')).toHaveLength(2)
  await type('Insurance Provider', 'Any insurer')
  await type('Member ID', ' ')

  // Only the next request fails. The one after it gets the answer that is set up below.
  post.mockRejectedValueOnce(new HttpError('POST', messages.issueUploadingCard))
  await press('Next')
  expect(screen.getByRole('alert')).toHaveTextContent(messages.issueUploadingCard.defaultMessage!)
  expect(screen.getByLabelText('Insurance Provider')).toHaveDisplayValue('Any insurer')

  // Keeps the second request open until the test calls `answer`, so that both presses of "Next"
  // fall into the same submit.
  let answer: (body: object) => void
  post.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  await press('Next')
  await press('Next')
  expect(screen.queryByRole('alert')).toBeNull()
  expect(told).toEqual([])
  await settled(() => answer!({}))
  expect(screen.getByText('Insurance submitted!')).toBeTruthy()
  expect(told).toEqual([['completed']])
  // One refused and one accepted request. If the double press had sent the card twice, there would
  // be three.
  expect(post).toHaveBeenCalledTimes(2)
})

test('a card that is known can be corrected without photos, and has texts for what is missing', async () => {
  const known = { insuranceCarrier: 'Any insurer', insuranceMemberId: '7', insuranceGroupId: null }
  const { post, told } = await show({ initialInsurance: known as never, hideInsuranceGroupId: true })
  await press("I'm ready")
  await type('Member ID', '78 ')
  await press('This is correct')
  // The null group and the absent date have both become empty texts.
  const card: InsuranceCard = { ...known, insuranceGroupId: '', issueDate: '' }
  // The corrected card comes first, then the one before it. The space after 78 is still there at
  // this point.
  expect(told).toEqual([['edited', { ...card, insuranceMemberId: '78 ' }, card]])
  await press('Update')
  const [path, form] = post.mock.lastCall!
  expect(path).toBe('/insurance_info')
  // `submissionForm` trims "78 " to "78" only for the request. There are no entries for photos, as
  // none were taken, and the issue date isn't sent.
  expect([...form.entries()]).toEqual([
    ['insurance_carrier', 'Any insurer'],
    ['insurance_group_id', ''],
    ['insurance_member_id', '78'],
  ])
})

test.each([
  ['at the start', []],
  ['at the camera', ["I'm ready"]],
])('the website is told once that somebody has no card %s', async (_, presses) => {
  const { told } = await show({})
  for (const text of presses) await press(text)
  await press('I do not have my insurance card')
  expect(told).toEqual([['switched to typing']])
  expect(screen.getByText('Next')).toBeTruthy()
})

test('at a computer, a screen reader says of each link that it was sent, but not after a failure', async () => {
  const browser = jest.requireMock('../insurance/isPhoneBrowser')
  // `startScanner` reads the value when the scanner is first rendered and keeps it in the state.
  // It can therefore be restored right after `show`, and the later presses still take the way of a
  // computer.
  const atComputer = jest.replaceProperty(browser, 'isPhoneBrowser', false)
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  const { post } = await show({})
  atComputer.restore()
  await press("I'm ready")
  await type('Phone Number', '555-010-0199')
  await press('Send Link')
  expect(announce.mock.calls).toEqual([[expect.stringMatching(/^Link Sent\. We’ve sent/), expect.anything()]])
  // Until then, a press counts as the second one of a double press.
  await settled(() => jest.advanceTimersByTime(1000))
  post.mockRejectedValueOnce(new HttpError('POST', messages.apiError))
  await press('Resend Link')
  expect(screen.getByRole('alert')).toBeTruthy()
  // Still the one from the first link: the error keeps the text of the announcement empty.
  expect(announce).toHaveBeenCalledTimes(1)
  await press('Resend Link')
  // The text is empty while a link is being sent and then returns, so the same words are announced
  // a second time.
  expect(announce).toHaveBeenCalledTimes(2)
})
