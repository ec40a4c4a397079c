import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { tID } from '@zelto/utils/testId'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { type Ref, useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { formatDateTitle } from './activityDates'
import { type ActivityEntry } from './ActivityEntry'
import { useEntryLabel } from './ActivityEntryRow'
import { type GlucoseMeasurementTime } from './glucoseMeasurementTime'

export const FASTING_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_Fasting_Button'
export const BEFORE_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_BeforeMeal_Button'
export const AFTER_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_AfterMeal_Button'

type MeasurementTime = MeasurementTimeRequest['measurement_time']

const SEGMENTS: { value: MeasurementTime; title: MessageDescriptor; testID: string }[] = [
  { value: 'FASTING', title: messages.glucoseFasting, testID: FASTING_BUTTON_TESTID },
  { value: 'BEFORE_MEAL', title: messages.glucoseBeforeMeal, testID: BEFORE_MEAL_BUTTON_TESTID },
  { value: 'AFTER_MEAL', title: messages.glucoseAfterMeal, testID: AFTER_MEAL_BUTTON_TESTID },
]

const styles = StyleSheet.create({
  segments: { width: '100%', flexDirection: 'row' },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontWeight: '600', textAlign: 'center' },
  button: { alignSelf: 'flex-start', justifyContent: 'center', paddingVertical: 7 },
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

interface Reading {
  activity: ActivityEntry
  /** Its date: "2024-05-01". */
  day?: string
}

/** Tells the editors of many readings apart: "Edit Reading Type, Fasting BG 104, 7:05 AM, Yesterday". */
const useName = ({ activity, day }: Reading) => {
  const intl = useIntl()
  const today = useToday()
  return [
    intl.formatMessage(messages.editReadingType),
    `${useEntryLabel(activity)} ${activity.value}`,
    activity.createdOn,
    ...(day ? [formatDateTitle(day, textLanguage(intl), today)] : []),
  ].join(', ')
}

interface SegmentProps extends Pick<PressTargetProps, 'ref' | 'tabIndex'> {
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
  testID = 'GlucoseMeasurementTimeSegmentContainer',
  ...target
}: SegmentProps) => {
  const theme = useTheme()
  const { color, label } = useLook()
  return (
    <PressTarget
      {...target}
      accessibilityRole="radio"
      aria-checked={active}
      pressedOpacity={0.6}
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
      <Base
        message={title}
        // The segments share one row.
        maxFontSizeMultiplier={1.5}
        style={[styles.label, label, active && { color: theme.defaultBackground }]}
      />
    </PressTarget>
  )
}

interface Props extends Reading {
  /** Saves the new time. Rejects if that isn't possible: then the former one is shown again. */
  onPress?: (update: MeasurementTimeRequest) => Promise<unknown>
  /** The segment that the Tab key goes to. */
  ref?: Ref<View>
}

/** Changes when glucose was measured. */
export const GlucoseMeasurementTimeEdit = ({ activity, day, onPress, ref }: Props) => {
  const name = useName({ activity, day })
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
      aria-label={name}
      {...arrowKeys('radio')}
      style={[styles.segments, frame]}
    >
      {SEGMENTS.map(({ value, ...segment }, index) => {
        const tabIndex = radioTabIndex<GlucoseMeasurementTime>(SEGMENTS, shown, index)
        return (
          <GlucoseMeasurementTimeSegment
            key={value}
            {...segment}
            ref={tabIndex === 0 ? ref : undefined}
            tabIndex={tabIndex}
            active={value === shown}
            isLast={index === SEGMENTS.length - 1}
            onPress={() => void choose(value)}
          />
        )
      })}
    </View>
  )
}

/** Opens the editor. */
export const GlucoseEditReadingTypeButton = ({ onPress, ...reading }: Reading & { onPress: () => void }) => {
  const theme = useTheme()
  const { frame, label } = useLook()
  return (
    <PressTarget
      aria-label={useName(reading)}
      pressedOpacity={0.6}
      onPress={onPress}
      style={[styles.button, frame, { paddingHorizontal: theme.buttonLargeNarrowPaddingHorizontal }]}
    >
      <Base message={messages.editReadingType} style={[styles.label, label]} />
    </PressTarget>
  )
}
