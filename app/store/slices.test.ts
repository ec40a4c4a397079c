import { calculateSteps, StepStatus } from '@zelto/experiences/contexts/enrollmentSteps'
import { setReportSink } from '@zelto/platform/crashReporter'
import { type GraphDataResponse } from '@zelto/wire/graphData'
import { testStore } from '../testing/testStore'
import { type StoreAction } from './actions'
import {
  getUserCareTeamSuccess,
  getUserNutritionFailure,
  getUserNutritionSuccess,
  getUserTrackingSuccess,
} from './creators/carePlan'
import {
  loadEnrollmentStatusesSuccess,
  setEnrollmentEarlyQualification,
  setEnrollmentSteps,
  setEnrollmentUser,
} from './creators/enrollment'
import { getGraphDataFailure, getGraphDataRequest, getGraphDataSuccess } from './creators/graphData'
import { setTreatmentJourney, treatmentJourneyError } from './creators/treatmentJourney'
import { changeUserSettings, receiveActionListSetting, receiveUserSettings } from './creators/userSettings'
import { getWeeklySummarySuccess } from './creators/weeklySummary'
import {
  setMeterIdle,
  setMeterSyncDate,
  zeltoMeterSyncComplete,
  setPairedMeter,
  startMeterAction,
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterSyncFailure,
} from './creators/zeltoMeter'
import { FetchingStatus } from './fetchingStatus'
import { ZeltoMeterStatus } from './meter'
import { selectEnrollmentPreferredLanguage } from './slices/enrollment'
import { selectUserSettings } from './slices/userSettings'
import { selectSyncButtonProps } from './syncButton'

const after = (...actions: StoreAction[]) => {
  const store = testStore()
  for (const action of actions) store.dispatch(action)
  return store.getState()
}

const reading = { id: 1, reading_type: 'ketone', value: 0.5, occurred_on: 0 } as const
const points = [{ dt: '2024-05-01', val: 1 }]
const graph = { dt_format: 'yyyy-mm-dd', weight_lbs: points } as GraphDataResponse

test.each<[string, StoreAction[], object]>([
  [
    'the end of a sync keeps the meter and what the sync brought',
    [
      setPairedMeter('device', 'serial'),
      startMeterAction(ZeltoMeterStatus.SYNCING, true),
      zeltoMeterConnected('serial', 'device'),
      zeltoMeterSyncComplete([reading]),
      setMeterSyncDate('2026-05-01T15:00:00Z'),
      zeltoMeterSyncFailure(),
      setMeterIdle(),
    ],
    {
      zeltoMeter: {
        status: 'Idle',
        manuallySyncing: false,
        connectedSerialNumber: '',
        pairedSerialNumber: 'serial',
        records: [reading],
        safetyFeedback: [],
        lastSyncedUtc: '2026-05-01T15:00:00Z',
        error: 'Sync Failure',
      },
    },
  ],
  [
    'a journey that could not be loaded is loading again',
    [treatmentJourneyError(false), treatmentJourneyError(true), treatmentJourneyError(false)],
    { treatmentJourney: { fetchState: 'LOADING' } },
  ],
  [
    'a loaded journey stays while it is loaded again',
    [setTreatmentJourney([]), treatmentJourneyError(false)],
    { treatmentJourney: { fetchState: 'COMPLETE' } },
  ],
  [
    'a care team without a coach still has a record for one',
    [getUserCareTeamSuccess({ covering_coach: { fullname: 'Alex', photo_url: 'a.png' } })],
    {
      userCareTeam: {
        data: {
          permanentCoach: { fullname: undefined },
          coveringCoach: { fullname: 'Alex', photoUrl: 'a.png' },
          permanentClinician: null,
        },
      },
    },
  ],
  [
    'the parts of a care plan may be missing, and a failure keeps what there was',
    [
      getUserCareTeamSuccess(undefined),
      getUserTrackingSuccess(undefined),
      getUserNutritionSuccess({ carb_target_grams: 34, protein_target_ounces: 24 }),
      getUserNutritionFailure('No'),
    ],
    {
      userCareTeam: { data: null },
      userTracking: { data: [] },
      userNutrition: { data: { carbTargetGrams: 34, proteinTargetOunces: 24 }, error: 'No' },
    },
  ],
  [
    'a timeframe of the graphs leaves the other one as it is',
    [
      getGraphDataFailure('No', 'all'),
      getGraphDataRequest(FetchingStatus.LOADING, 'month'),
      getGraphDataSuccess(graph, 'month'),
    ],
    {
      graphData: {
        error: 'No',
        fetchStatusAll: 'error',
        fetchStatusMonth: 'loaded',
        allTime: { weight: null },
        pastMonth: { weight: points, dateFormat: 'yyyy-MM-dd' },
        shouldUpdateAll: true,
        shouldUpdateMonth: false,
      },
    },
  ],
  [
    'a summary may lack all of its parts',
    [getWeeklySummarySuccess({})],
    { weeklySummary: { daysOnZelto: null, ketones: null, insights: [], shouldDisplayEA1c: false } },
  ],
  [
    'an answer of the enrollment portal leaves what it lacks',
    [
      setEnrollmentUser({ zeltoId: 'z' }),
      setEnrollmentEarlyQualification(undefined),
      loadEnrollmentStatusesSuccess({ user: null, tasks: { roviviHistory: { isComplete: true } } }),
      setEnrollmentSteps({ aboutYou: StepStatus.COMPLETE }),
    ],
    {
      enrollment: {
        data: { user: { zeltoId: 'z' }, roviviHistory: { isComplete: true } },
        steps: { ...calculateSteps(), aboutYou: 'complete' },
      },
    },
  ],
])('%s', (_name, actions, expected) => {
  expect(after(...actions)).toMatchObject(expected)
})

test('settings replace those of the same name, in their place', () => {
  const state = after(
    receiveUserSettings([
      { name: 'replies', value: 'enabled' },
      { name: 'likes', value: 'enabled' },
    ]),
    receiveActionListSetting({}),
    receiveUserSettings(null),
    changeUserSettings([{ name: 'replies', value: 'disabled' }]),
  )
  const reminders = 'notification:action-list:reminders'
  expect(selectUserSettings(state).map(({ name, value }) => [name, value])).toEqual([
    ['replies', 'disabled'],
    ['likes', 'enabled'],
    [reminders, 'enabled'],
  ])
  const off = after(receiveActionListSetting({ action_list_notifications_enabled: false }))
  expect(off.userSettings.settings[reminders]!.value).toBe('disabled')
})

test('a date format that the app does not know is kept and reported', () => {
  const report = jest.fn()
  setReportSink(report)
  const { graphData } = after(getGraphDataSuccess({ ...graph, dt_format: 'YYYY-MM' }, 'all'))
  expect(graphData.allTime.dateFormat).toBe('YYYY-MM')
  expect(report).toHaveBeenCalledTimes(1)
})

test.each([
  ['syncMeter', []],
  ['meterLooking', [startMeterAction(ZeltoMeterStatus.PAIRING)]],
  ['meterConnecting', [startMeterAction(ZeltoMeterStatus.PAIRING), zeltoMeterDeviceDiscovered('device')]],
  ['meterSyncing', [startMeterAction(ZeltoMeterStatus.PAIRING), zeltoMeterConnected('serial', 'device')]],
])('the button of the meter shows %s', (messageKey, actions: StoreAction[]) => {
  const state = after(...actions)
  expect(selectSyncButtonProps(state)).toEqual({ isAvailable: !actions.length, messageKey })
  expect(selectSyncButtonProps({ ...state })).toBe(selectSyncButtonProps(state))
})

test('the steps and the language of an applicant', () => {
  expect(
    calculateSteps({ tasks: { earlyQualification: { isComplete: true, isSkippingIntakeCall: true } } }),
  ).toEqual({
    basicInformation: 'complete',
    aboutYou: 'pending',
    eligibility: 'pending',
    scheduleIntake: 'complete',
    roviviHistory: 'pending',
    finalSteps: 'pending',
  })
  const languageOf = (preferred: boolean) =>
    selectEnrollmentPreferredLanguage(
      after(setEnrollmentUser({ communication: [{ preferred, languageCode: 'es' }] })),
    )
  expect([languageOf(true), languageOf(false)]).toEqual(['es', 'en'])
})
