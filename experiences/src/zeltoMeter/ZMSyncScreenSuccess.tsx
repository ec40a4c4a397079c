import { messages } from '@zelto/translations/messages'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { View } from 'react-native'
import { MeterText, MeterTitle } from './MeterHeader'
import { BottomBar, BottomButton, MeterScreen } from './MeterScreen'
import { type SafetyFeedbackItem, type SyncedReading } from './SyncedReading'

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
  /** Replaces both buttons by "Next". */
  onNextPress?: () => void
}

/** What a sync has brought. */
export const ZMSyncScreenSuccess = ({
  readings,
  onExit,
  onSecondary,
  onNextPress,
}: ZMSyncScreenSuccessProps) => (
  <MeterScreen onClose={onExit}>
    <View style={{ flex: 1 }}>
      <MeterTitle message={messages.syncedReadings} />
      <MeterText message={messages.meterSyncSuccessDescription} />
    </View>
    <BottomBar>
      {onNextPress ? (
        <BottomButton labelMessage={messages.next} onPress={onNextPress} />
      ) : (
        <>
          <BottomButton
            appearance="link"
            labelMessage={readings.length ? messages.viewDailyHistory : messages.syncAgain}
            onPress={onSecondary}
          />
          <BottomButton labelMessage={messages.done} onPress={onExit} />
        </>
      )}
    </BottomBar>
  </MeterScreen>
)
