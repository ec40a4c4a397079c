import { useTheme } from '@zelto/components/styled'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type MeasurementTimeRequest, type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActivityList } from '../activityList/ActivityList'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen, SCREEN_FADE_MS } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { processZeltoMeterRecordsToActivitiesEntries } from './processZeltoMeterRecordsToActivitiesEntries'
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

/** The ring with the meter. It fills after the screen has faded in, and then gets a check mark. */
const SyncedRing = () => {
  const [percentDone, setPercentDone] = useState(0)
  const [statusIcon, setStatusIcon] = useState<'check'>()
  useTimeout(() => setPercentDone(100), SCREEN_FADE_MS)
  useTimeout(() => setStatusIcon('check'), SCREEN_FADE_MS + CHECK_DELAY_MS)
  return <ZMCircle {...{ percentDone, statusIcon }} circleAnimationTime={850} checkSpeed={850} />
}

export interface ZMSyncScreenSuccessProps {
  /** The readings that the sync has brought. */
  readings: SyncedReading[]
  onExit: () => void
  /** Called by the left button: it opens the history, or syncs again if there are no readings. */
  onSecondary: () => void
  /** Opens an explanation of the types of glucose readings. Without it, the text has no link to one. */
  onGlucoseReadingTypePress?: () => void
  /**
   * Passed if the patient has gone through this guidance before. The ring and the number of readings were shown at its start, so
   * this screen leaves them out.
   */
  safetyFeedback?: SafetyFeedbackItem[]
  /** Saves whether glucose was measured before or after a meal. Has to reject if that fails. */
  onBiomarkerEditPress: (request: MeasurementTimeRequest) => Promise<unknown>
  isAllActivitiesEditable?: boolean
  /** For screens that follow this one: replaces both buttons with "Next". */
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

interface HeaderProps extends Pick<ZMSyncScreenSuccessProps, 'readings' | 'onGlucoseReadingTypePress'> {
  isAfterGuidance: boolean
}

const Header = ({ isAfterGuidance, ...description }: HeaderProps) => (
  <View style={[styles.header, isAfterGuidance && styles.headerWithoutRing]}>
    {!isAfterGuidance && <SyncedRing />}
    <MeterTitle
      message={isAfterGuidance ? messages.syncedReadings : syncedTitle(description.readings.length)}
      style={isAfterGuidance && styles.titleWithoutRing}
      testID="ZMSyncScreenSuccess-Title"
    />
    <Description {...description} />
  </View>
)

/** Shows the readings that a sync has brought, or says that there are no new ones. */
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
  // Memoized, because `ActivityList` drops the corrections of the patient when it gets other entries.
  const days = useMemo(() => processZeltoMeterRecordsToActivitiesEntries(readings), [readings])
  const header = <Header isAfterGuidance={!!safetyFeedback} {...{ readings, onGlucoseReadingTypePress }} />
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
        <InnerContainer>{header}</InnerContainer>
      )}
      <BottomButtons>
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
      </BottomButtons>
    </MeterScreen>
  )
}
