import { Button } from '@zelto/components/buttons/Button'
import { Checkbox } from '@zelto/components/choices/Checkbox'
import { BasicDropdown } from '@zelto/components/dropdowns/BasicDropdown'
import { Input } from '@zelto/components/forms/Input'
import { LabeledFormElement } from '@zelto/components/forms/LabeledFormElement'
import { DateInput, SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { useTheme } from '@zelto/components/styled'
import { Heading2 } from '@zelto/components/text/textFamily'
import { type RawMeterRecord } from '@zelto/platform/bloodMeter/types'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { formatDate, parseDate } from '@zelto/utils/dates'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { zeltoMeterSyncSuccess } from '../../actions/meter/zeltoMeterActions'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { useMainScreen } from '../../navigation/screenTracking'
import { zeltoMeterRecordsLimitTest } from '../../store/creators/zeltoMeter'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../../store/slices/zeltoMeter'
import { makeTestRecords, SAMPLE_CODES, type TestReadings } from './testRecords'

/** The back end takes older dates for mistakes. */
const OLDEST_YEARS = 20

const TYPES = [
  { value: SAMPLE_CODES.ketones, label: messages.ketones },
  { value: SAMPLE_CODES.glucose, label: messages.glucose },
]
const FIRST_VALUES: Record<string, string> = { [SAMPLE_CODES.ketones]: '2.0', [SAMPLE_CODES.glucose]: '150' }

const styles = StyleSheet.create({
  page: { gap: Space[6], paddingVertical: Space[6] },
  box: { gap: Space[5], padding: Space[5], borderWidth: 1 },
  buttons: { gap: Space[5], paddingTop: Space[6], borderTopWidth: 1 },
})

const dateError = (text: string) => {
  const now = new Date()
  const year = parseDate(text, SHOWN_DATE, now).getFullYear()
  const oldest = now.getFullYear() - OLDEST_YEARS
  if (Number.isNaN(year)) return messages.testBadDate
  return year < oldest ? { message: messages.testOldDate, values: { year: oldest } } : undefined
}

/** What a single reading is to be. */
const ReadingFields = ({
  sampleCode,
  value,
  date,
  change,
}: TestReadings & { change: (changed: Partial<TestReadings>) => void }) => (
  <>
    <LabeledFormElement labelMessage={messages.testReadingType}>
      <BasicDropdown
        title={messages.testReadingType}
        options={TYPES}
        value={sampleCode}
        onSelectOption={code => {
          if (code !== sampleCode) change({ sampleCode: String(code), value: FIRST_VALUES[code] })
        }}
      />
    </LabeledFormElement>
    <Input
      labelMessage={messages.testReadingValue}
      keyboardType="numeric"
      value={value}
      onChangeText={text => change({ value: text })}
      errorMessage={Number.isNaN(parseFloat(value)) ? messages.testBadValue : undefined}
    />
    <DateInput
      labelMessage={messages.testReadingDate}
      value={date}
      onChangeText={text => change({ date: text })}
      errorMessage={dateError(date)}
    />
  </>
)

/** For developers: syncs made-up readings without a blood meter, and shows what happens when a meter is full. */
const TestZeltoMeterScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const theme = useTheme()
  const isAvailable = useSelector(selectIsZeltoMeterAvailable)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const [records, setRecords] = useState<RawMeterRecord[]>([])
  const [typed, setTyped] = useState<TestReadings>(() => ({
    count: '1',
    isRandom: true,
    sampleCode: SAMPLE_CODES.glucose,
    value: FIRST_VALUES[SAMPLE_CODES.glucose]!,
    date: formatDate(new Date(), SHOWN_DATE),
  }))
  const change = (changed: Partial<TestReadings>) => setTyped(before => ({ ...before, ...changed }))

  const take = () => {
    setRecords(before => [...makeTestRecords(typed), ...before])
    change({ count: '1' })
  }
  const sync = () => {
    setRecords([])
    void dispatch(zeltoMeterSyncSuccess(records, true))
  }
  const tryLimit = (operation: 'pair' | 'sync') => {
    dispatch(zeltoMeterRecordsLimitTest())
    void navigateToZeltoMeterConnectingModal({ operation })
  }
  const border = { borderColor: theme.dividerColor }
  return (
    <ScrollView {...scrollBehavior()}>
      <ContentColumn style={styles.page}>
        <Heading2 message={{ ...messages.testReadingsCount, values: { count: records.length } }} />
        <View style={[styles.box, border]}>
          <Input
            labelMessage={messages.testReadingsNumber}
            keyboardType="numeric"
            value={typed.count}
            onChangeText={count => change({ count })}
          />
          <Checkbox
            labelMessage={messages.testReadingsRandom}
            isChecked={typed.isRandom}
            onPress={() => change({ isRandom: !typed.isRandom })}
          />
          {!typed.isRandom && <ReadingFields {...typed} change={change} />}
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.takeReadingTest}
            onPress={take}
          />
        </View>
        <View style={[styles.buttons, border]}>
          <Button
            intent="danger"
            appearance="outline"
            labelMessage={messages.deleteRecordsTest}
            disabled={!isAvailable || !isPaired}
            onPress={() => tryLimit('sync')}
          />
          <Button
            intent="danger"
            appearance="outline"
            labelMessage={messages.deleteRecordsUnpairedTest}
            disabled={!isAvailable || isPaired}
            onPress={() => tryLimit('pair')}
          />
          <Button intent="secondary" labelMessage={messages.syncMeterTest} onPress={sync} />
        </View>
      </ContentColumn>
    </ScrollView>
  )
}
TestZeltoMeterScreen.options = {
  topBar: { title: { text: messages.testSyncTitle } },
} satisfies Options

export default TestZeltoMeterScreen
