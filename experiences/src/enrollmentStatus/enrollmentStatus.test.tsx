/*
 * Renders the status pages and the step bar with the real translations, and checks what a reader
 * or a screen reader gets. Each row of the two tables has the props, the texts that must be there
 * and those that must not. Changing the English wording can therefore break these tests.
 */
import { render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps } from 'react'
import { ACTIVE, COMPLETE, EnrollmentStatusBar, PENDING } from './EnrollmentStatusBar'
import { EnrollmentStatusScreen } from './EnrollmentStatusScreen'
import { EnrollmentStatusScreenAppRevamp } from './EnrollmentStatusScreenAppRevamp'

type Props = ComponentProps<typeof EnrollmentStatusScreen>

const deployment = 'Example Works'
/**
 * This and the next pattern match the sentences above the reason cards and the condition cards, so
 * they tell whether that whole block is shown.
 */
const REASONS = /due to the following reason/
const CRITERIA = /only covers Zelto for those/

type Texts = (string | RegExp)[]

/**
 * Keeps the order of the texts. A string has to match a whole text, a pattern only a part.
 * `queryByText` throws if several elements match, so each text may appear only once on a page.
 */
const shown = (texts: Texts) => texts.filter(text => screen.queryByText(text))

// Unknown keys and statuses are covered on purpose: "dqNewReason" alone hides the reasons but
// keeps the edit button, and "unheard_of" gets the page for disqualified applicants. The last row
// shows that the payer's key wins over the status.
test.each<[Props, Texts, Texts]>([
  [
    { status: 'disqualified', disqualifications: ['dqType1Diabetes', 'dqNewReason'] },
    [REASONS, 'Type 1 Diabetes', 'Edit Application'],
    [],
  ],
  [
    { status: 'disqualified', disqualifications: ['dqAgeUpperLimit'] },
    [REASONS, 'Age Limit Exceeded'],
    ['Edit Application'],
  ],
  [{ status: 'disqualified', disqualifications: ['dqNewReason'] }, ['Edit Application'], [REASONS]],
  [
    { status: 'unheard_of' },
    ['Sorry, Zelto is not ready for you yet.', /^We apologize/, 'Edit Application'],
    [REASONS],
  ],
  [
    { status: 'waitlisted', deployment },
    [/working with Example Works/],
    [/reach out as soon as/, 'Continue'],
  ],
  [{ status: 'soft_waitlisted' }, [/reach out as soon as/, 'Continue'], [/working with/]],
  [
    { status: 'prelaunch', deployment, goLiveDate: '2024-03-05' },
    [/^Example Works is offering Zelto starting on March 5, 2024/, /reach out as soon as/],
    [],
  ],
  [{ status: 'prelaunch', deployment, goLiveDate: 'soon' }, [/reach out as soon as/], [/is offering/]],
  [
    { status: 'not_qualified', deployment, nonQualifications: ['nqType2', 'nqNewCode'] },
    [CRITERIA, 'Type 2 Diabetes', 'Continue'],
    [],
  ],
  [{ status: 'not_qualified', nonQualifications: ['nqType2'] }, ['Continue'], [CRITERIA, 'Type 2 Diabetes']],
  [
    { status: 'waitlisted', deploymentKey: 'pellarv1' },
    ['Thanks for taking the first step'],
    [/on the waitlist/],
  ],
])('%j reads right', (props, present, absent) => {
  render(
    <ZeltoContext theme={designTokens.base}>
      <EnrollmentStatusScreen {...props} />
    </ZeltoContext>,
  )
  // One comparison checks both lists: a missing text makes the result shorter than `present`, and
  // an unwanted one makes it longer.
  expect(shown([...present, ...absent])).toEqual(present)
})

// The first two rows differ only in the payer's key, which decides between "may continue" and
// "Good news!". In the last one, the key of the government payer replaces the page for
// "qualified".
test.each<[ComponentProps<typeof EnrollmentStatusScreenAppRevamp>, Texts, Texts]>([
  [{ status: 'qualified', deploymentKey: 'dtpv1' }, ['You may continue your enrollment.'], ['Good news!']],
  [{ status: 'qualified' }, ['Good news!'], []],
  [{ status: 'prelaunch', deployment }, [/limited number of members/], []],
  [{ status: 'not_qualified', deployment }, ['Schedule time with an advisor'], [CRITERIA]],
  [
    { status: 'disqualified', deployment, disqualifications: ['dqAgeLowerLimit'] },
    ['Age Minimum Not Met'],
    ['Edit Application'],
  ],
  [{ status: 'qualified', deploymentKey: 'pellarv1' }, [/need a referral from your/], ['Good news!']],
])('%j reads right in the web portals', (props, present, absent) => {
  render(
    <ZeltoContext theme={designTokens.base}>
      <EnrollmentStatusScreenAppRevamp {...props} />
    </ZeltoContext>,
  )
  expect(shown([...present, ...absent])).toEqual(present)
})

test('screen readers hear which steps are complete, and which one is active', () => {
  // `as const` keeps the literal types. Without it, the values would widen to `string` and not fit
  // the states that the bar accepts.
  const steps = { getStarted: COMPLETE, scheduleIntake: ACTIVE, roviviHistory: PENDING } as const
  render(
    <ZeltoContext theme={designTokens.base}>
      <EnrollmentStatusBar steps={steps} />
    </ZeltoContext>,
  )
  const items = screen.getAllByRole('img')
  // The order is that of the keys in `steps`. A pending step has its plain label, and only the
  // active one has `aria-current`.
  expect(items.map(({ props }) => [props['aria-label'], props['aria-current']])).toEqual([
    ['Get Started, Done', undefined],
    ['About Zelto', 'step'],
    ['Rovivi Information', undefined],
  ])
})
