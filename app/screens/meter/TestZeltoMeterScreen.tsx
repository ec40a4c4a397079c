/*
 * Lets a developer make up meter readings, collect them and send them through the sync action, or
 * open the connecting modal with a simulated full meter. The form lives in `entries` and the
 * collected readings in `records`. Adding turns the first into the second, and syncing sends and
 * empties the list. Both exist only in this component, so unsent readings are lost when it
 * unmounts. The tests with a real meter use neither.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Checkbox } from '@zelto/components/choices/Checkbox'
import { Input } from '@zelto/components/forms/Input'
import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { useTheme } from '@zelto/components/styled'
import { Heading2 } from '@zelto/components/text/textFamily'
import { type RawMeterRecord } from '@zelto/platform/bloodMeter/types'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { zeltoMeterSyncSuccess as sendMadeUpRecords } from '../../actions/meter/sendMadeUpRecords'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { useMainScreen } from '../../navigation/screenTracking'
import { zeltoMeterRecordsLimitTest } from '../../store/creators/zeltoMeter'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../../store/slices/zeltoMeter'
import { DEFAULT_VALUES, TestReadingFields } from './TestReadingFields'
import { makeTestRecords, SAMPLE_CODES, type TestReadings } from './testRecords'

const styles = StyleSheet.create({
  page: { gap: Space[6], paddingVertical: Space[6] },
  box: { gap: Space[5], padding: Space[5], borderWidth: 1 },
  buttons: { gap: Space[5], paddingTop: Space[6], borderTopWidth: 1 },
})

/**
 * A screen for developers, to test the sync of the blood meter. Without a meter, they can make up readings and sync them. With
 * a meter, they can see what the app does when its memory is full.
 */
const TestZeltoMeterScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const theme = useTheme()
  // Both buttons for the full meter are disabled while this is false. The button that sends
  // made-up readings ignores it.
  const isMeterIdle = useSelector(selectIsZeltoMeterAvailable)
  // Decides which of the two buttons for a full meter can be pressed. They exclude each other: one
  // needs a paired meter, the other an unpaired one.
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  /** The readings that the next sync sends. */
  const [records, setRecords] = useState<RawMeterRecord[]>([])
  // The initial function runs only on the first render, so the date is the day on which the screen
  // was opened. Count, value and date are kept as text, exactly as typed, which allows
  // half-finished input. The type, value and date stay in state while `isRandom` hides their
  // fields.
  const [entries, setEntries] = useState<TestReadings>(() => ({
    count: '1',
    isRandom: true,
    sampleCode: SAMPLE_CODES.glucose,
    value: DEFAULT_VALUES[SAMPLE_CODES.glucose]!,
    date: formatDate(new Date(), SHOWN_DATE),
  }))
  // Merges into the latest state, so two changes in a row don't overwrite each other. Choosing
  // another type, for instance, passes the code and its default value together and leaves the
  // count and date alone.
  const change = (changes: Partial<TestReadings>) => setEntries(current => ({ ...current, ...changes }))

  // Puts the new readings in front of those already collected. With 2 in the list, adding 3 more
  // gives 5, with the 3 new ones first.
  const addTestRecords = () => {
    setRecords(current => [...makeTestRecords(entries), ...current])
    // Only the count goes back to 1. The other entries stay, so similar readings can be added
    // again without retyping.
    change({ count: '1' })
  }
  // Emptying the list first loses nothing: `records` still refers to the list of this render, and
  // the state changes only for the next one. A second press after that render therefore doesn't
  // send the same readings again. With nothing collected, an empty list is sent.
  const syncTestRecords = () => {
    setRecords([])
    const isManual = true
    void dispatch(sendMadeUpRecords(records, isManual))
  }
  /** Pairs or syncs the real meter. For this one time, the app behaves as if the memory of the meter were full. */
  const testFullMeter = (operation: 'pair' | 'sync') => {
    // Comes before the modal opens, so that the simulated limit is already in the store when the
    // operation starts.
    dispatch(zeltoMeterRecordsLimitTest())
    // The operation selects which process the modal runs, pairing or syncing. It has to be given
    // for a sync, because the modal pairs by default.
    void navigateToZeltoMeterConnectingModal({ operation })
  }

  // The colour depends on the theme, which is known only inside the component, so it can't be part
  // of the static styles above. Both bordered blocks share it.
  const border = { borderColor: theme.dividerColor }
  // The heading counts the readings waiting to be sent, not those already synced. The fields for
  // type, value and date appear only while the readings aren't random.
  return (
    <ScrollView {...scrollBehavior()}>
      <ContentColumn style={styles.page}>
        <Heading2 message={{ ...messages.testReadingsCount, values: { count: records.length } }} />
        <View style={[styles.box, border]}>
          <Input
            labelMessage={messages.testReadingsNumber}
            keyboardType="numeric"
            value={entries.count}
            onChangeText={count => change({ count })}
          />
          <Checkbox
            labelMessage={messages.testReadingsRandom}
            isChecked={entries.isRandom}
            onPress={() => change({ isRandom: !entries.isRandom })}
          />
          {!entries.isRandom && <TestReadingFields entries={entries} onChange={change} />}
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.takeReadingTest}
            onPress={addTestRecords}
          />
        </View>
        <View style={[styles.buttons, border]}>
          {/* Labelled "Data Limit with Paired Meter", and below it the same for an unpaired one. Despite the names of their
              messages, these two buttons delete nothing. */}
          <Button
            intent="danger"
            appearance="outline"
            labelMessage={messages.deleteRecordsTest}
            disabled={!isMeterIdle || !isPaired}
            onPress={() => testFullMeter('sync')}
          />
          <Button
            intent="danger"
            appearance="outline"
            labelMessage={messages.deleteRecordsUnpairedTest}
            disabled={!isMeterIdle || isPaired}
            onPress={() => testFullMeter('pair')}
          />
          <Button intent="secondary" labelMessage={messages.syncMeterTest} onPress={syncTestRecords} />
        </View>
      </ContentColumn>
    </ScrollView>
  )
}
TestZeltoMeterScreen.options = {
  topBar: { title: { text: messages.testSyncTitle } },
} satisfies Options

export default TestZeltoMeterScreen
