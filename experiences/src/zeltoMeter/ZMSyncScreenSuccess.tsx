import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type MeasurementTimeRequest, type SafetyFeedbackItem } from '@zelto/wire/meter'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActivityList } from '../activityList/ActivityList'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'
import { processZeltoMeterRecordsToActivitiesEntries } from './processZeltoMeterRecordsToActivitiesEntries'
import { type SyncedReading } from './SyncedReading'
import { SyncedReadingsHeader } from './SyncedReadingsHeader'

export const LEFT_BUTTON_TESTID = 'ZMSyncScreenSuccess-HalfButton-secondary'
export const RIGHT_BUTTON_TESTID = 'ZMSyncScreenSuccess-HalfButton-onExit'
export const NEXT_BUTTON_TESTID = 'ZMSyncScreenSuccess-FullButton-onNext'

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 20 },
})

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
  // Memoized, because `ActivityList` keeps a corrected time only as long as it gets the same entries.
  const days = useMemo(() => processZeltoMeterRecordsToActivitiesEntries(readings), [readings])
  const header = (
    <SyncedReadingsHeader
      readingCount={readings.length}
      isAfterGuidance={!!safetyFeedback}
      onGlucoseReadingTypePress={onGlucoseReadingTypePress}
    />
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
