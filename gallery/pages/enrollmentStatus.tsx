/*
 * Puts two variants of the enrollment status screen, a progress bar and two error views on a
 * gallery page, each with fixed props. One sample application is spread into the screens, and the
 * status given beside it picks the case to look at. The samples with a deployment key get no
 * application, so they show what a screen makes of the key and the status alone. Nothing here
 * holds state: each sample is a function that builds its element when called.
 */
import { GOVERNMENT_PAYER_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import {
  ACTIVE,
  COMPLETE,
  EnrollmentStatusBar,
  PENDING,
} from '@zelto/experiences/enrollmentStatus/EnrollmentStatusBar'
import { EnrollmentStatusScreen } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreen'
import { EnrollmentStatusScreenAppRevamp } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreenAppRevamp'
import { ErrorView } from '@zelto/experiences/enrollmentStatus/ErrorView'
import { CalendlyErrorNotification } from '@zelto/experiences/scheduling/CalendlyErrorNotification'
import { type Page } from '../Page'

/**
 * Carries both kinds of reasons at once, so one object serves the disqualified and the not
 * qualified samples. It leaves out the status, which each sample has to add itself.
 */
const APPLICATION = {
  deployment: 'Example Works',
  goLiveDate: '2027-03-05',
  disqualifications: ['dqType1Diabetes', 'dqHasInsulinPumpPatch'],
  nonQualifications: ['nqType2', 'nqPrediabetesWithBmiAbove35'],
}
/**
 * Replaces the whole list, as a spread doesn't merge arrays: the only disqualification left is
 * dqAgeUpperLimit, while the two nonQualifications stay as they were.
 */
const TOO_OLD = { ...APPLICATION, disqualifications: ['dqAgeUpperLimit'] }

export const enrollmentStatus: Page = {
  title: 'Enrollment status',
  samples: {
    'EnrollmentStatusScreen: disqualified': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="disqualified" />
    ),
    'EnrollmentStatusScreen: disqualified by age': () => (
      <EnrollmentStatusScreen {...TOO_OLD} status="disqualified" />
    ),
    'EnrollmentStatusScreen: disqualified, for who has referred': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="disqualified" isReferral />
    ),
    'EnrollmentStatusScreen: not qualified': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="not_qualified" />
    ),
    'EnrollmentStatusScreen: waitlisted': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="waitlisted" />
    ),
    'EnrollmentStatusScreen: waitlisted, but may go on': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="soft_waitlisted" />
    ),
    'EnrollmentStatusScreen: before the launch': () => (
      <EnrollmentStatusScreen {...APPLICATION} status="prelaunch" />
    ),
    'EnrollmentStatusScreen: government payer': () => (
      <EnrollmentStatusScreen status="waitlisted" deploymentKey={GOVERNMENT_PAYER_DEPLOYMENT_KEY} />
    ),
    'EnrollmentStatusScreenAppRevamp: qualified': () => (
      <EnrollmentStatusScreenAppRevamp {...APPLICATION} status="qualified" />
    ),
    'EnrollmentStatusScreenAppRevamp: qualified without a payer': () => (
      <EnrollmentStatusScreenAppRevamp status="qualified" deploymentKey="dtpv1" />
    ),
    'EnrollmentStatusScreenAppRevamp: waitlisted': () => (
      <EnrollmentStatusScreenAppRevamp {...APPLICATION} status="waitlisted" />
    ),
    'EnrollmentStatusScreenAppRevamp: before the launch': () => (
      <EnrollmentStatusScreenAppRevamp {...APPLICATION} status="prelaunch" />
    ),
    'EnrollmentStatusScreenAppRevamp: not qualified': () => (
      <EnrollmentStatusScreenAppRevamp {...APPLICATION} status="not_qualified" />
    ),
    'EnrollmentStatusScreenAppRevamp: disqualified': () => (
      <EnrollmentStatusScreenAppRevamp {...APPLICATION} status="disqualified" />
    ),
    'EnrollmentStatusScreenAppRevamp: government payer': () => (
      <EnrollmentStatusScreenAppRevamp status="waitlisted" deploymentKey={GOVERNMENT_PAYER_DEPLOYMENT_KEY} />
    ),
    // Catches the bar midway, with one step done, one active and two pending, so the three states
    // can be compared in one sample.
    EnrollmentStatusBar: () => (
      <EnrollmentStatusBar
        steps={{ getStarted: COMPLETE, scheduleIntake: ACTIVE, roviviHistory: PENDING, finalSteps: PENDING }}
      />
    ),
    ErrorView: () => <ErrorView />,
    CalendlyErrorNotification: () => <CalendlyErrorNotification />,
  },
}
