/*
 * Renders the enrollment callouts against a faked back end and checks the texts that a person
 * would read. `open` takes a case, fills its gaps with an applicant for whom everything is done,
 * answers requests from the case's table of paths, and waits until the loads have settled.
 * `titles` then turns the screen into one string per callout, and the cases compare the full list
 * in order, so a callout too many fails just like a missing one. The last two tests follow a
 * refresh and a press that opens a website's modal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type OpsTasks } from '@zelto/wire/enrollment'
import { type ReactNode } from 'react'
import { Linking } from 'react-native'
import { type ActionListEntry, type SingleAction } from '../actions/SingleAction'
import { EnrollmentDefaults } from '../contexts/EnrollmentContext'
import { EnrollmentCallouts } from './EnrollmentCallouts'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'
import { FINAL_STEPS_CALLOUT } from './FinalStepsCallout'

const COVERAGES = '/normalized-coverages'
const ELIGIBILITY = '/normalized_eligibility_responses'
/**
 * Names one type of event. `open` skips the intake call, so the cases need no answer for that one.
 */
const CALLS = '/scheduled_intake_calls?event_type=cic'

/**
 * The 7 at the end must match the 7 in the path of the invitees below, or the second request finds
 * no answer.
 */
const event = 'https://service.example/scheduled_events/7'
const schema: DynamicFormSchema = {
  heading: 'hpVisitScheduled',
  pages: [{ heading: 'hpVisitScheduled', nextButtonLabel: 'continue', sections: [] }],
}
const booked = {
  [CALLS]: { pagination: { count: 1 }, collection: [{ uri: event }] },
  '/scheduled_intake_calls/7/invitees': {
    pagination: { count: 1 },
    collection: [{ uri: `${event}/invitees/12` }],
    googleCalendarSchedulingLink: 'https://calendar.example/',
  },
  '/forms/intake-call-confirmation': schema,
}

/**
 * The later key replaces the invitees of `booked`. The call itself stays booked, so its callout
 * remains but loses the button for the details.
 */
const nobodyInvited = { ...booked, '/scheduled_intake_calls/7/invitees': { collection: [] } }
/**
 * An empty collection means that nothing is booked. That differs from an answer without a
 * collection, which counts as a failed load and gives no callout at all.
 */
const notBooked = { [CALLS]: { collection: [] } }

/** Everything is done, and the insurance pays. */
const done: OpsTasks = {
  deployment: { deploymentKey: 'employer' },
  ic: { enrollmentOpsTaskStatus: 'closed' },
  hp: { enrollmentOpsTaskStatus: 'open', visit: { hpVisitTaskStatus: 'Incomplete' } },
  labs: { enrollmentOpsTaskStatus: 'closed' },
}
/**
 * Replaces `hp` as a whole, so the team's task has no status and the callout depends on the
 * visit's status alone.
 */
const visit = (hpVisitTaskStatus: string): OpsTasks => ({ ...done, hp: { visit: { hpVisitTaskStatus } } })
/**
 * One coverage is enough, whatever is in it. An empty list means no insurance, whereas leaving the
 * path out makes the request fail.
 */
const insured = { [COVERAGES]: [{}], [ELIGIBILITY]: { outcome: 'Eligible' } }

/**
 * The cast lets a case give just the field that matters to it, `slug` or `ctaLink`.
 */
const card = (singleAction: Partial<SingleAction>) => ({ singleAction }) as ActionListEntry
const cards = (...slugs: string[]) => slugs.map(slug => card({ slug }))

type Props = Partial<EnrollmentCalloutsProps>

interface Case extends Props {
  opsTasks?: OpsTasks
  isComplete?: boolean
  /** By the beginning of their paths. All other calls fail. */
  answers?: Record<string, unknown>
}

/**
 * A default also replaces an explicit undefined, so a case without any tasks has to pass `{}`.
 */
const open = async ({ opsTasks = done, isComplete = true, answers = insured, ...props }: Case) => {
  // Can be swapped by `refresh`, while `epGet` stays the same function across renders. A new load
  // then can't come from a changed prop.
  let current = answers
  const epGet = jest.fn(async (path: string) => {
    // Compares beginnings, so a key may omit the rest of a query. If two keys fit, the one listed
    // first wins.
    const found = Object.entries(current).find(([start]) => path.startsWith(start))
    // Inside an async function this becomes a rejected promise, as with a request that fails.
    if (!found) throw new Error('Offline')
    return found[1]
  })
  const calls = { epGet, pushLink: jest.fn(), doneLoading: jest.fn() }
  // Later spreads win: a case overrides the defaults, and `more` overrides the case. `isMobile`
  // keeps descriptions out of the callouts, which leaves titles and button labels to compare.
  const callouts = (more: Props = {}) => (
    <ZeltoContext theme={designTokens.base}>
      <EnrollmentCallouts
        enrollment={{
          ...EnrollmentDefaults,
          user: { zeltoId: 'ana', primaryEmail: 'ana@example.com' },
          opsTasks,
          roviviHistory: { isComplete },
        }}
        retrievedActions={[]}
        isRetrievingActions={false}
        isSkippingIntakeCall
        showStreamlinedEnrollment
        isMobile
        {...calls}
        {...props}
        {...more}
      />
    </ZeltoContext>
  )
  const { rerender } = render(callouts())
  const settle = () => act(async () => {})
  await settle()
  return {
    ...calls,
    refresh: async (answersNow: Record<string, unknown>) => {
      // Has to come before the new render, whose effects may already send requests.
      current = answersNow
      // The new array matters although it is as empty as the last one: cards are compared by
      // identity, and a different array sets off the reload of the insurance.
      rerender(callouts({ retrievedActions: [], lastRefreshed: 2 }))
      // Read before the answers arrive, to catch what is on the screen during the reload.
      const atOnce = titles()
      await settle()
      return atOnce
    },
  }
}

/** What each callout says, with the labels of its buttons. */
const titles = () =>
  screen.queryAllByTestId(FINAL_STEPS_CALLOUT).map(callout => {
    // Collects the strings of the tree depth first. A callout with one button gives "Your Labs
    // Have Not Been Received | Schedule My Labs".
    const read = (node: typeof callout | string): string[] =>
      typeof node === 'string' ? [node] : node.children.flatMap(read)
    return read(callout).join(' | ')
  })

/**
 * In the order on the screen. `slice(0, 2)` drops the last one, for applicants whose outcome is
 * missing or isn't "eligible".
 */
const FIRST = ['Your Basic Information is complete', 'Your Rovivi Information is complete', 'You’re covered!']
/**
 * Also expected for `done`, whose visit is "Incomplete": that status counts as complete, in any
 * case of letters.
 */
const VISIT_DONE = 'Your Provider Video is Complete'
const LABS_DONE = 'Your Labs Have Been Received'
const NO_LABS = 'Your Labs Have Not Been Received | Schedule My Labs'
const APPROVAL = "We're Awaiting Your Final Medical Approval"
const WAITING = 'We’re looking into your coverage'
/**
 * Without `hp` there is no visit status, hence neither a callout for the visit nor one for the
 * final approval.
 */
const labsOpen: OpsTasks = { ...done, hp: undefined, labs: { enrollmentOpsTaskStatus: 'open' } }
const withOrder = { '/lab_options': { labOptions: [{ optionId: 'other', formUrl: 'https://a.example' }] } }

test.each<[name: string, given: Case, expected: string[]]>([
  ['everything done', {}, [...FIRST, VISIT_DONE, LABS_DONE, APPROVAL]],
  ['the old order', { showStreamlinedEnrollment: false }, [VISIT_DONE, LABS_DONE, APPROVAL]],
  ['nothing known', { opsTasks: {}, isComplete: false, answers: {} }, [FIRST[0]!]],
  [
    'no insurance: the steps that need one stay away',
    { answers: { [COVERAGES]: [], [ELIGIBILITY]: { outcome: 'Refused' } } },
    [...FIRST.slice(0, 2), WAITING],
  ],
  [
    'an insurance that can’t be loaded counts as one',
    { answers: {} },
    [...FIRST.slice(0, 2), VISIT_DONE, LABS_DONE],
  ],
  [
    'somebody without an employer needs neither an insurance nor the final approval',
    {
      opsTasks: { ...done, deployment: { deploymentKey: 'dtpv1' } },
      answers: { [COVERAGES]: [], [ELIGIBILITY]: { outcome: 'Eligible' } },
    },
    [...FIRST, VISIT_DONE, LABS_DONE],
  ],
  [
    'without a deployment there is a final approval all the same',
    { opsTasks: { ...done, deployment: undefined }, answers: { ...insured, [COVERAGES]: [] } },
    [...FIRST, VISIT_DONE, LABS_DONE, APPROVAL],
  ],
  [
    'cards take the place of callouts',
    { retrievedActions: cards('start-your-labwork', 'meet-with-a-zelto-provider') },
    [...FIRST, APPROVAL],
  ],
  [
    'who has the card that starts the treatment waits for no approval',
    { retrievedActions: [card({ ctaLink: '/enrollment/convert-to-patient' })] },
    [...FIRST, VISIT_DONE, LABS_DONE],
  ],
  ['labs', { opsTasks: labsOpen }, [...FIRST, NO_LABS]],
  [
    'labs with an order',
    {
      opsTasks: labsOpen,
      showLabOrderDownload: true,
      epGetPdf: jest.fn(),
      answers: { ...insured, ...withOrder },
    },
    [...FIRST, `${NO_LABS} | Download Your Lab Order`],
  ],
  [
    'a missed visit in the calendar',
    { opsTasks: visit('MISSED') },
    [...FIRST, 'Your Provider Visit is Not Scheduled | Schedule your video visit', LABS_DONE],
  ],
  [
    'statuses that aren’t set yet',
    {
      opsTasks: { ...done, hp: { visit: { hpVisitTaskStatus: null } } },
      answers: { ...insured, [ELIGIBILITY]: { outcome: null } },
    },
    [...FIRST.slice(0, 2), LABS_DONE],
  ],
  ['a visit status that nobody knows', { opsTasks: visit('late') }, [...FIRST, LABS_DONE]],
  [
    'the same at the scheduling service',
    { opsTasks: visit('late'), showCalendlyForHP: true, answers: { ...insured, ...notBooked } },
    [...FIRST, 'Your Provider Visit is Not Scheduled | Schedule Your Call', LABS_DONE],
  ],
  [
    'after a visit nobody has to book another',
    { showCalendlyForHP: true, answers: { ...insured, ...notBooked } },
    [...FIRST, VISIT_DONE, LABS_DONE, APPROVAL],
  ],
  [
    'a second visit that is booked',
    { showCalendlyForHP: true, answers: { ...insured, ...booked } },
    [...FIRST, 'Your Provider Video Visit is Scheduled | View Call Details', LABS_DONE, APPROVAL],
  ],
  [
    'a visit at the scheduling service',
    { opsTasks: visit('scheduled'), showCalendlyForHP: true, answers: { ...insured, ...booked } },
    [...FIRST, 'Your Provider Video Visit is Scheduled | View Call Details', LABS_DONE],
  ],
  [
    'a visit without an invitee',
    { opsTasks: visit('scheduled'), showCalendlyForHP: true, answers: { ...insured, ...nobodyInvited } },
    [...FIRST, 'Your Provider Video Visit is Scheduled', LABS_DONE],
  ],
  [
    'a visit that can’t be loaded may be booked or not',
    { opsTasks: visit('scheduled'), showCalendlyForHP: true, answers: { ...insured, [CALLS]: {} } },
    [...FIRST, LABS_DONE],
  ],
])('%s', async (_name, given, expected) => {
  const { doneLoading } = await open(given)
  expect(titles()).toEqual(expected)
  // Holds for the cases with failed requests, too: a failure also ends the loading.
  expect(doneLoading).toHaveBeenCalledTimes(1)
})

test('a refresh leaves in place what is known, and asks for the insurance again', async () => {
  // The check of the eligibility fails at first, so both its callout and the final approval, which
  // depends on it, are absent.
  const { refresh, epGet, doneLoading } = await open({ answers: { [COVERAGES]: [{}] } })
  const before = [...FIRST.slice(0, 2), VISIT_DONE, LABS_DONE]
  expect(await refresh(insured)).toEqual(before)
  expect(titles()).toEqual([...FIRST, VISIT_DONE, LABS_DONE, APPROVAL])
  // `titles()` runs after the refresh has settled, so this compares the screen during the failing
  // reload with the screen after it.
  expect(await refresh({})).toEqual(titles())
  expect(titles()).toEqual([...FIRST, VISIT_DONE, LABS_DONE, APPROVAL])
  // One request from the first load and one from each of the two refreshes. The failed one isn't
  // repeated.
  expect(epGet.mock.calls.filter(([path]) => path === COVERAGES)).toHaveLength(3)
  expect(doneLoading).toHaveBeenCalledTimes(1)
})

test('a website shows the details of a call in its modal, which adds it to a calendar', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const setModalContent = jest.fn<void, [ReactNode]>()
  const setModalVisible = jest.fn()
  await open({
    opsTasks: visit('scheduled'),
    showCalendlyForHP: true,
    answers: { ...insured, ...booked },
    isMobile: false,
    setModalContent,
    setModalVisible,
  })
  // Descriptions appear here because `isMobile` is false.
  expect(screen.getByText('Meet with a Zelto Provider to review your information and labs.')).toBeTruthy()
  fireEvent.press(screen.getByRole('button', { name: 'View Call Details' }))
  expect(setModalVisible.mock.calls).toEqual([[true]])
  // The callouts only hand the content over, so the test renders it itself. From here on, `screen`
  // refers to this second tree.
  render(<ZeltoContext theme={designTokens.base}>{setModalContent.mock.lastCall?.[0]}</ZeltoContext>)
  // The async `act` lets the promise of `openURL` settle before the modal is expected to be
  // closed.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Continue' })))
  expect(opened).toHaveBeenCalledWith('https://calendar.example/')
  expect(setModalVisible).toHaveBeenLastCalledWith(false)
})
