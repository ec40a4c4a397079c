/*
 * Builds the gallery page for the blood meter screens, covering connecting, syncing, safety
 * feedback and the closing insight. The samples of the connecting screen are generated from the
 * step maps, while the others are written out by hand. Sample readings and feedback describe the
 * same measurements, and a shared set of props feeds the success and feedback screens. Handlers do
 * nothing, so a press changes only what a screen keeps for itself.
 */
import { InsightCard } from '@zelto/components/cards/InsightCard'
import { GlucoseReadingTypes } from '@zelto/experiences/zeltoMeter/GlucoseReadingTypes'
import {
  ZMDeletingScreenStepMap,
  ZMManualSyncScreenStepMap,
  ZMPairingScreenStepMap,
} from '@zelto/experiences/zeltoMeter/stepMaps'
import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { ZMBluetoothInsight } from '@zelto/experiences/zeltoMeter/ZMBluetoothInsight'
import { ZMConnectingScreen } from '@zelto/experiences/zeltoMeter/ZMConnectingScreen'
import { ZMSyncScreenOffline } from '@zelto/experiences/zeltoMeter/ZMSyncScreenOffline'
import { ZMSyncScreenSafetyFeedback } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSafetyFeedback'
import { ZMSyncScreenSuccess } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSuccess'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The fixed height gives each screen a bounded frame; without it, content that fills its parent
 * would have no definite height to fill.
 */
const styles = StyleSheet.create({ screen: { width: '100%', height: 640 } })

const Screen = ({ children }: { children: ReactNode }) => <View style={styles.screen}>{children}</View>

/**
 * `as const` keeps each row a pair with a literal operation name; otherwise the names would widen
 * to plain strings.
 */
const OPERATIONS = [
  ['pair', ZMPairingScreenStepMap],
  ['sync', ZMManualSyncScreenStepMap],
  ['delete', ZMDeletingScreenStepMap],
] as const

/**
 * Makes one pair of label and render function for each step of each map, which is the shape
 * `Object.fromEntries` needs below. `flatMap` removes a single level of nesting, so maps with
 * three and two steps would give five intact pairs. The operation is part of the label because two
 * maps may use the same step name, and the later sample would then replace the earlier one.
 */
const steps = OPERATIONS.flatMap(([operation, map]) =>
  Object.keys(map).map(step => [
    `ZMConnectingScreen: ${operation}, ${step}`,
    () => (
      <Screen>
        <ZMConnectingScreen
          {...{ operation, step }}
          serialNumber="2140072315"
          onPrimaryMap={{}}
          onCancel={noop}
          onSupport={noop}
        />
      </Screen>
    ),
  ]),
)

/**
 * Months count from zero in this constructor, so `new Date(2026, 2, 2, 7, 5)` is 2 March 2026,
 * 07:05 local time.
 */
const READINGS: SyncedReading[] = [
  {
    id: 1,
    reading_type: 'glucose',
    value: 62,
    occurred_on: new Date(2026, 2, 2, 7, 5).getTime(),
    glucose_measurement_time: 'FASTING',
  },
  { id: 2, reading_type: 'ketone', value: 3.4, occurred_on: new Date(2026, 2, 2, 7, 10).getTime() },
  {
    id: 3,
    reading_type: 'glucose',
    value: 601,
    occurred_on: new Date(2026, 2, 1, 19, 30).getTime(),
    glucose_measurement_time: 'AFTER_MEAL',
  },
]

/**
 * Repeats the values and times of `READINGS` in the same order. A date and time string without an
 * offset is read as local time, so both lists name the same moments. Change them together.
 */
const FEEDBACK = [
  { key: 'non_dmoc_low_glucose', value: 62, occurred_on: '2026-03-02T07:05:00' },
  { key: 'high_ketones', value: 3.4, occurred_on: '2026-03-02T07:10:00' },
  { key: 'high_glucose_emergency', value: 601, occurred_on: '2026-03-01T19:30:00' },
]

/**
 * Spread first in each sample, so props written after it win: `readings={[]}` replaces the three
 * readings, and `slice(0, 1)` leaves just the glucose reading of 62.
 */
const synced = {
  readings: READINGS,
  onExit: noop,
  onSecondary: noop,
  onGlucoseReadingTypePress: noop,
  // Being async, it returns a promise that resolves at once, so a caller can await the edit
  // although nothing is changed.
  onBiomarkerEditPress: async () => {},
  isAllActivitiesEditable: true,
}

const INSIGHT = {
  title: 'Your readings arrive by themselves',
  details: 'Since you paired your meter, none of your readings has been typed in by hand.',
}

export const meter: Page = {
  title: 'Blood meter',
  largestFont: 1.4,
  samples: {
    ...Object.fromEntries(steps),
    ZMSyncScreenSuccess: () => (
      <Screen>
        <ZMSyncScreenSuccess {...synced} />
      </Screen>
    ),
    'ZMSyncScreenSuccess: one reading, before an insight': () => (
      <Screen>
        <ZMSyncScreenSuccess {...synced} readings={READINGS.slice(0, 1)} onNextPress={noop} />
      </Screen>
    ),
    'ZMSyncScreenSuccess: without readings': () => (
      <Screen>
        <ZMSyncScreenSuccess {...synced} readings={[]} />
      </Screen>
    ),
    'ZMSyncScreenSuccess: after guidance': () => (
      <Screen>
        <ZMSyncScreenSuccess {...synced} safetyFeedback={FEEDBACK} />
      </Screen>
    ),
    'ZMSyncScreenSafetyFeedback: from the landing to the last reading': () => (
      <Screen>
        <ZMSyncScreenSafetyFeedback {...synced} feedbackList={FEEDBACK} />
      </Screen>
    ),
    ZMSyncScreenOffline: () => (
      <Screen>
        <ZMSyncScreenOffline onExit={noop} />
      </Screen>
    ),
    ZMBluetoothInsight: () => (
      <Screen>
        <ZMBluetoothInsight onSecondary={noop} onExit={noop}>
          <InsightCard insight={INSIGHT} handlers={{ link: noop, like: noop, dislike: noop }} />
        </ZMBluetoothInsight>
      </Screen>
    ),
    GlucoseReadingTypes: () => (
      <Screen>
        <GlucoseReadingTypes />
      </Screen>
    ),
  },
}
