/*
 * Checks which step comes next for given records, and that the status page gives the matching
 * reason. Each case lays a few fields over `data`, an applicant with nothing left to do. The first
 * table covers the results other than "status"; the second covers "status" and passes the same
 * records to `statusPageProps`.
 */
import { type EnrollmentData } from '../../store/slices/enrollment'
import { nextStep } from './nextStep'
import { statusPageProps } from './status/statusPageProps'

const isComplete = true
const data: EnrollmentData = {
  user: { phoneVerified: true },
  earlyQualification: { isComplete },
  enrollmentStatus: null,
  roviviHistory: null,
  opsTasks: null,
  isRetrievingStatus: false,
}
/**
 * Called without ids, this gives an empty list of reasons, and a red indicator alone doesn't lead
 * to the status page.
 */
const redFor = (...ids: string[]) => ({
  enrollmentStatus: {
    enrollmentIndicator: 'red',
    disqualifications: ids.map(disqualificationId => ({ disqualificationId })),
  },
})
const notQualified = { isComplete, employerEligibilityQualification: 'not_qualified' }
const deployment = {
  applicationDisplayName: 'Example Works',
  eligibilityQualifications: ['type2', 'prediabetes_with_bmi_above_35'],
}

test.each<[string, Partial<EnrollmentData>, ReturnType<typeof nextStep>]>([
  ['nothing is known', { user: null, earlyQualification: null }, undefined],
  ['the phone may be verified or not', { user: {}, earlyQualification: {} }, undefined],
  ['the phone is not verified', { user: { phoneVerified: false } }, 'code'],
  ['there is no basic information', { earlyQualification: {} }, 'basicInformation'],
  ['all is given', {}, undefined],
  ['the indicator is red without a reason', redFor(), undefined],
  ['the waitlist is a soft one', { opsTasks: { deployment: { isSoftWaitlisted: true } } }, undefined],
])('while %s, the next step is right', (_name, records, step) => {
  // The spread swaps whole records, so `earlyQualification: {}` also removes `isComplete`.
  expect(nextStep({ ...data, ...records })).toBe(step)
})

// The first three rows each meet two conditions and so fix which one wins: disqualified before
// waitlisted, waitlisted before prelaunch, prelaunch before not qualified.
test.each<[string, Partial<EnrollmentData>, Partial<ReturnType<typeof statusPageProps>>]>([
  [
    'disqualified',
    { ...redFor('type_1_diabetes', 'age_upper_limit'), opsTasks: { deployment: { isWaitlisted: true } } },
    { disqualifications: ['dqType1Diabetes', 'dqAgeUpperLimit'] },
  ],
  ['waitlisted', { opsTasks: { deployment: { isWaitlisted: true, isPrelaunch: true } } }, {}],
  ['prelaunch', { opsTasks: { deployment: { isPrelaunch: true } }, earlyQualification: notQualified }, {}],
  [
    'not_qualified',
    { opsTasks: { deployment }, earlyQualification: notQualified },
    { deployment: 'Example Works', nonQualifications: ['nqType2', 'nqPrediabetesWithBmiAbove35'] },
  ],
])('an applicant who is %s is led to the page that says so', (status, records, expected) => {
  expect(nextStep({ ...data, ...records })).toBe('status')
  expect(statusPageProps({ ...data, ...records })).toMatchObject({ status, ...expected })
})
