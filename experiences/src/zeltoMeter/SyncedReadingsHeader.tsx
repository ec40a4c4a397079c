import { useTheme } from '@zelto/components/styled'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN_FADE_MS } from './MeterScreen'
import { MeterText, MeterTitle } from './meterTexts'
import { syncedTitle } from './syncedTitle'
import { ZMCircle } from './ZMCircle'

const CHECK_DELAY_MS = 500

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 16, paddingBottom: 24 },
  headerWithoutRing: { paddingTop: 20 },
  // Leaves room for the close button.
  titleWithoutRing: { paddingHorizontal: 32 },
})

/** The ring with the meter. It fills after the screen has faded in, and then gets a check mark. */
const SyncedRing = () => {
  const [percentDone, setPercentDone] = useState(0)
  const [statusIcon, setStatusIcon] = useState<'check'>()
  useTimeout(() => setPercentDone(100), SCREEN_FADE_MS)
  useTimeout(() => setStatusIcon('check'), SCREEN_FADE_MS + CHECK_DELAY_MS)
  return <ZMCircle {...{ percentDone, statusIcon }} circleAnimationTime={850} checkSpeed={850} />
}

interface DescriptionProps {
  readingCount: number
  /** Opens an explanation of the types of glucose readings. Without it, the text has no link to one. */
  onGlucoseReadingTypePress?: () => void
}

const Description = ({ readingCount, onGlucoseReadingTypePress }: DescriptionProps) => {
  const { glucoseMeasurementHighlightedColor } = useTheme()
  if (!readingCount) return <MeterText message={messages.meterSyncNoneDescription} />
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

interface Props extends DescriptionProps {
  /**
   * Whether the patient has gone through guidance before. The ring and the number of readings were shown at its start, so the
   * header leaves them out.
   */
  isAfterGuidance: boolean
}

/** The top of the list of readings that a sync has brought: how many there are, and what their types mean. */
export const SyncedReadingsHeader = ({ isAfterGuidance, ...description }: Props) => (
  <View style={[styles.header, isAfterGuidance && styles.headerWithoutRing]}>
    {!isAfterGuidance && <SyncedRing />}
    <MeterTitle
      message={isAfterGuidance ? messages.syncedReadings : syncedTitle(description.readingCount)}
      style={isAfterGuidance && styles.titleWithoutRing}
      testID="ZMSyncScreenSuccess-Title"
    />
    <Description {...description} />
  </View>
)
