import { useTheme } from '@zelto/components/styled'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type MeasurementTimeRequest, type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActivityList } from '../activityList/ActivityList'
import { BottomBar, BottomButton } from './BottomBar'
import { meterReadingDays } from './meterReadingDays'
import { MeterColumn, MeterScreen, SCREEN_FADE_MS } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { type SyncedReading } from './SyncedReading'
import { syncedTitle } from './syncedTitle'
import { ZMCircle } from './ZMCircle'

export const LEFT_BUTTON_TESTID = 'ZMSyncScreenSuccess-HalfButton-secondary'
export const RIGHT_BUTTON_TESTID = 'ZMSyncScreenSuccess-HalfButton-onExit'
export const NEXT_BUTTON_TESTID = 'ZMSyncScreenSuccess-FullButton-onNext'

const CHECK_DELAY_MS = 500

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 16, paddingBottom: 24 },
  headerWithoutRing: { paddingTop: 20 },
  // Leaves room for the close button.
  titleWithoutRing: { paddingHorizontal: 32 },
  list: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 20 },
})

/** Fills once the screen has faded in. */
const SyncedRing = () => {
  const [percentDone, setPercentDone] = useState(0)
  const [statusIcon, setStatusIcon] = useState<'check'>()
  useTimeout(() => setPercentDone(100), SCREEN_FADE_MS)
  useTimeout(() => setStatusIcon('check'), SCREEN_FADE_MS + CHECK_DELAY_MS)
  return <ZMCircle {...{ percentDone, statusIcon }} circleAnimationTime={850} checkSpeed={850} />
}

export interface ZMSyncScreenSuccessProps {
  /** Those that the sync has brought. */
  readings: SyncedReading[]
  onExit: () => void
  /** Opens the history, or syncs again if there are no readings. */
  onSecondary: () => void
  /** Explains the types of glucose readings. */
  onGlucoseReadingTypePress?: () => void
  /** Guidance that the patient has already seen. */
  safetyFeedback?: SafetyFeedbackItem[]
  /** Has to reject if the new time isn't saved. */
  onBiomarkerEditPress: (request: MeasurementTimeRequest) => Promise<unknown>
  isAllActivitiesEditable?: boolean
  /** Puts "Next" in the place of both buttons. */
  onNextPress?: () => void
}

const Description = ({
  readings,
  onGlucoseReadingTypePress,
}: Pick<ZMSyncScreenSuccessProps, 'readings' | 'onGlucoseReadingTypePress'>) => {
  const { glucoseMeasurementHighlightedColor } = useTheme()
  if (!readings.length) return <MeterText message={messages.meterSyncNoneDescription} />
  if (!onGlucoseReadingTypePress) return <MeterText message={messages.meterSyncSuccessDescription} />
  return (
    <MeterText message={messages.meterSyncSuccessDescriptionStart}>
      <MeterText
        {...textPress(onGlucoseReadingTypePress)}
        message={messages.meterSyncSuccessDescriptionGlucoseReadingTypes}
        style={{ color: glucoseMeasurementHighlightedColor, textDecorationLine: 'underline' }}
      />
      <MeterText message={messages.meterSyncSuccessDescriptionEnd} />
    </MeterText>
  )
}

/** What a sync has brought. */
export const ZMSyncScreenSuccess = ({
  readings,
  onExit,
  onSecondary,
  onGlucoseReadingTypePress,
  safetyFeedback,
  onBiomarkerEditPress,
  isAllActivitiesEditable = false,
  onNextPress,
}: ZMSyncScreenSuccessProps) => {
  const exit = useSinglePress(onExit)
  const secondary = useSinglePress(onSecondary)
  // The list keeps corrections only as long as its entries stay the same.
  const days = useMemo(() => meterReadingDays(readings), [readings])
  const header = (
    <View style={[styles.header, safetyFeedback && styles.headerWithoutRing]}>
      {!safetyFeedback && <SyncedRing />}
      <MeterTitle
        message={safetyFeedback ? messages.syncedReadings : syncedTitle(readings.length)}
        style={safetyFeedback && styles.titleWithoutRing}
        testID="ZMSyncScreenSuccess-Title"
      />
      <Description {...{ readings, onGlucoseReadingTypePress }} />
    </View>
  )
  return (
    <MeterScreen onClose={exit}>
      {days.length ? (
        <View style={styles.list} testID="ZMSyncScreenSuccess-ActivityList">
          <ActivityList
            inline
            centerDates
            useWrapper={false}
            data={days}
            listHeaderComponent={header}
            {...{ onBiomarkerEditPress, isAllActivitiesEditable }}
          />
        </View>
      ) : (
        <MeterColumn>{header}</MeterColumn>
      )}
      <BottomBar>
        {onNextPress ? (
          <BottomButton labelMessage={messages.next} onPress={onNextPress} testID={NEXT_BUTTON_TESTID} />
        ) : (
          <>
            <BottomButton
              appearance="link"
              labelMessage={readings.length ? messages.viewDailyHistory : messages.syncAgain}
              onPress={secondary}
              testID={LEFT_BUTTON_TESTID}
            />
            <BottomButton labelMessage={messages.done} onPress={exit} testID={RIGHT_BUTTON_TESTID} />
          </>
        )}
      </BottomBar>
    </MeterScreen>
  )
}
