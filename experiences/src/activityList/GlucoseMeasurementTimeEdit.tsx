import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { tID } from '@zelto/utils/testId'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { GLUCOSE_MEASUREMENT_TIME } from './glucoseMeasurementTime'

export const FASTING_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_Fasting_Button'
export const BEFORE_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_BeforeMeal_Button'
export const AFTER_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_AfterMeal_Button'

type MeasurementTime = MeasurementTimeRequest['measurement_time']

const SEGMENTS: { time: MeasurementTime; title: MessageDescriptor; testID: string }[] = [
  { time: 'FASTING', title: messages.glucoseFasting, testID: FASTING_BUTTON_TESTID },
  { time: 'BEFORE_MEAL', title: messages.glucoseBeforeMeal, testID: BEFORE_MEAL_BUTTON_TESTID },
  { time: 'AFTER_MEAL', title: messages.glucoseAfterMeal, testID: AFTER_MEAL_BUTTON_TESTID },
]

const styles = StyleSheet.create({
  segments: { width: '100%', flexDirection: 'row' },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontWeight: '600', textAlign: 'center' },
  button: { alignSelf: 'flex-start', justifyContent: 'center' },
})

/** The frame and the labels that the segments and the button have in common. */
const useLook = (): { frame: ViewStyle; label: TextStyle; color: string } => {
  const theme = useTheme()
  const color = theme.glucoseMeasurementHighlightedColor
  return {
    color,
    frame: {
      minHeight: theme.glucoseMeasurementContainerHeight,
      marginVertical: theme.glucoseMeasurementContainerMargin,
      borderWidth: theme.glucoseMeasurementContainerBorderWidth,
      borderColor: color,
      borderRadius: theme.glucoseMeasurementBorderRadius,
      // The active segment would otherwise stand out of the rounded ends.
      overflow: 'hidden',
    },
    label: {
      color,
      fontSize: theme.glucoseMeasurementSegmentTextSize,
      lineHeight: theme.glucoseMeasurementSegmentTextLineHeight,
    },
  }
}

interface SegmentProps {
  active: boolean
  isLast: boolean
  title: MessageDescriptor
  onPress: () => void
  testID?: string
}

export const GlucoseMeasurementTimeSegment = ({
  active,
  isLast,
  title,
  onPress,
  testID = 'GlucoseMeasurementTimeSegmentContainer',
}: SegmentProps) => {
  const theme = useTheme()
  const { color, label } = useLook()
  return (
    <PressTarget
      accessibilityRole="radio"
      aria-checked={active}
      pressedOpacity={0.6}
      onPress={onPress}
      testID={tID(testID)}
      style={[
        styles.segment,
        active && { backgroundColor: color },
        !isLast && {
          borderRightWidth: theme.glucoseMeasurementSegmentContainerBorderWidth,
          borderRightColor: color,
        },
      ]}
    >
      <Base message={title} style={[styles.label, label, active && { color: theme.defaultBackground }]} />
    </PressTarget>
  )
}

interface Props {
  activity: ActivityEntry
  /** Saves the new time. Rejects if that isn't possible: then the former one is shown again. */
  onPress?: (update: MeasurementTimeRequest) => Promise<unknown>
}

/** Changes when glucose was measured. */
export const GlucoseMeasurementTimeEdit = ({ activity, onPress }: Props) => {
  const { formatMessage } = useIntl()
  const { frame } = useLook()
  // It counts until the entry itself has changed.
  const [choice, setChoice] = useState<{ activity: ActivityEntry; time: MeasurementTime }>()
  const shown = choice?.activity === activity ? choice.time : activity.glucoseMeasurementTime

  const choose = async (time: MeasurementTime) => {
    if (!onPress) return
    const chosen = { activity, time }
    setChoice(chosen)
    try {
      await onPress({ reading_id: activity.readingId ?? 0, measurement_time: time })
    } catch {
      setChoice(current => (current === chosen ? undefined : current))
    }
  }
  return (
    <View
      accessibilityRole="radiogroup"
      aria-label={formatMessage(messages.editReadingType)}
      style={[styles.segments, frame]}
    >
      {SEGMENTS.map(({ time, ...segment }, index) => (
        <GlucoseMeasurementTimeSegment
          key={time}
          {...segment}
          active={shown === GLUCOSE_MEASUREMENT_TIME[time]}
          isLast={index === SEGMENTS.length - 1}
          onPress={() => void choose(time)}
        />
      ))}
    </View>
  )
}

/** Opens the editor. */
export const GlucoseEditReadingTypeButton = ({ onPress }: { onPress: () => void }) => {
  const theme = useTheme()
  const { frame, label } = useLook()
  return (
    <PressTarget
      pressedOpacity={0.6}
      onPress={onPress}
      style={[styles.button, frame, { paddingHorizontal: theme.buttonLargeNarrowPaddingHorizontal }]}
    >
      <Base message={messages.editReadingType} style={[styles.label, label]} />
    </PressTarget>
  )
}
