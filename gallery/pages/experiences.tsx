/*
 * Shows the trackers and headers for health readings, the prompt to change medications, and the
 * safety pages about readings. The first samples are written out by hand, while those for the
 * safety pages are made from the exports of their module, so a page exported there gets a sample
 * without a change here. READINGS is joined to these pages by export name and supplies the values
 * they are about.
 */
import { BiomarkerHeader } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { BioTracker, BioTrackerFacade } from '@zelto/experiences/biomarkers/BioTracker'
import { ChangeMedicationsPrompt } from '@zelto/experiences/carePlan/ChangeMedicationsPrompt'
import * as safetyPages from '@zelto/experiences/safetyFeedback/pages'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ComponentType, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({
  row: { gap: 12 },
  wide: { width: '100%', gap: 16 },
})

/**
 * Pairs a message with the values for its placeholders: frequency(2) gives a frequency of 2, with
 * the formatted day message as cadence.
 */
const frequency = (times: number) => ({
  message: messages.biomarkerFrequencySuggested,
  values: { frequency: times, cadence: intlFormatMessage(messages.day) },
})

const Trackers = () => {
  // One count serves the whole row, so a press on one tracker moves them together. At the start,
  // the first stands at 1 of 1 reading and the last at 1 of 5.
  const [readings, setReadings] = useState(1)
  return (
    <ScrollView horizontal contentContainerStyle={styles.row}>
      {['fasting blood glucose', 'ketone', 'weight', 'blood pressure', 'symptom'].map((biomarker, index) => (
        <BioTracker
          key={biomarker}
          biomarker={biomarker}
          description={index < 4 ? frequency(index + 1) : messages.symptomFrequency}
          maxReadings={index + 1}
          currentReadings={readings}
          onPress={() => setReadings(readings + 1)}
        />
      ))}
    </ScrollView>
  )
}

/**
 * Months count from 0, so the first 2 is March. The time is local, so the clock reads 7:05 in
 * whatever zone the gallery runs.
 */
const OCCURRED_ON = new Date(2026, 2, 2, 7, 5).getTime()

/** By the name of the page: what the readings are that it is about. */
const READINGS: Record<string, number[]> = {
  DMOCLowGlucose: [62, 15],
  LowGlucoseConcern: [75],
  HighGlucoseWarning: [250],
  HighGlucoseDanger: [320],
  HighGlucoseEmergency: [601],
  KetoneEmergency: [9],
  HighKetones: [9.2, 3.4],
}

export const experiences: Page = {
  title: 'Readings and safety',
  // The browser enlarges the texts, but not the tiles, which grow with the font on phones.
  largestFont: 1.4,
  samples: {
    BioTracker: () => <Trackers />,
    'BioTracker: disabled, loading, in a wide window': () => (
      <>
        <BioTracker biomarker="glucose" description={frequency(2)} maxReadings={2} currentReadings={1} />
        <BioTracker
          loading
          biomarker="weight"
          description={frequency(1)}
          maxReadings={1}
          currentReadings={0}
          onPress={() => {}}
        />
        <BioTracker
          viewportSize={1280}
          biomarker="blood pressure"
          description={frequency(14)}
          maxReadings={14}
          currentReadings={12}
          onPress={() => {}}
        />
      </>
    ),
    BioTrackerFacade: () => (
      <BioTrackerFacade biomarker="glucose" description={frequency(3)} maxReadings={3} />
    ),
    BiomarkerHeader: () => (
      <View style={styles.wide}>
        <BiomarkerHeader type="blood_glucose" value={650} status="high" occurred_on={Date.now()} />
        <BiomarkerHeader type="ketone" value={0.05} status="low" occurred_on={OCCURRED_ON} />
        <BiomarkerHeader omitTitle type="ketone" value={0.4} status="low" occurred_on={OCCURRED_ON} />
      </View>
    ),
    ChangeMedicationsPrompt: () => <ChangeMedicationsPrompt onPress={() => {}} />,
    ...Object.fromEntries(
      Object.entries(safetyPages).map(([name, SafetyPage]) => {
        // The cast lets one set of props be handed to pages whose own props may differ; TypeScript
        // no longer checks here that they fit.
        const Shown = SafetyPage as ComponentType<object>
        // A page without an entry in READINGS gets undefined for its values. DMOCLowGlucose gets
        // two readings, 62 and 15, both with the same time.
        const values = READINGS[name]?.map(value => ({ value, occurred_on: OCCURRED_ON }))
        return [name, () => <Shown {...{ values, nextScreen: () => {} }} />]
      }),
    ),
  },
}
