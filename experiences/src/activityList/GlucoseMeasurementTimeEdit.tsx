// Patients know the measurement time of a glucose reading, such as "Fasting", as its reading type.

import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { type GlucoseMeasurementTime } from './glucoseMeasurementTime'
import { GlucoseMeasurementTimeSegment } from './GlucoseMeasurementTimeSegment'
import { useGlucoseEditorStyles } from './useGlucoseEditorStyles'
import { type ReadingProps, useReadingLabel } from './useReadingLabel'

export const FASTING_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_Fasting_Button'
export const BEFORE_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_BeforeMeal_Button'
export const AFTER_MEAL_BUTTON_TESTID = 'GlucoseMeasurementTimeEdit_AfterMeal_Button'

type SelectableTime = MeasurementTimeRequest['measurement_time']

const SEGMENTS: { value: SelectableTime; title: MessageDescriptor; testID: string }[] = [
  { value: 'FASTING', title: messages.glucoseFasting, testID: FASTING_BUTTON_TESTID },
  { value: 'BEFORE_MEAL', title: messages.glucoseBeforeMeal, testID: BEFORE_MEAL_BUTTON_TESTID },
  { value: 'AFTER_MEAL', title: messages.glucoseAfterMeal, testID: AFTER_MEAL_BUTTON_TESTID },
]

/**
 * Sent for a reading without an id, which can't be changed. The request fails like any other one that the back end refuses: the
 * host shows its error, and the editor the previous time again.
 */
const NO_READING_ID = 0

const styles = StyleSheet.create({
  segments: { width: '100%', flexDirection: 'row' },
})

interface EditProps extends ReadingProps {
  /** Saves the new measurement time. If the promise rejects, the editor shows the previous time again. */
  onPress?: (update: MeasurementTimeRequest) => Promise<unknown>
  /** Refers to the segment that can be focused: the selected one, or the first. */
  ref?: Ref<View>
}

/** Three buttons in a row, to select when a glucose reading was measured. A selected time is saved at once. */
export const GlucoseMeasurementTimeEdit = ({ activity, day, onPress, ref }: EditProps) => {
  const label = useReadingLabel({ activity, day })
  const { frame } = useGlucoseEditorStyles()

  // The selected time is shown until the host passes another `activity`, which then has the saved time.
  const [selection, setSelection] = useState<{ activity: ActivityEntry; time: SelectableTime }>()
  const shownTime = selection?.activity === activity ? selection.time : activity.glucoseMeasurementTime

  const select = async (time: SelectableTime) => {
    if (!onPress) return
    const newSelection = { activity, time }
    setSelection(newSelection)
    try {
      await onPress({ reading_id: activity.readingId ?? NO_READING_ID, measurement_time: time })
    } catch {
      // The patient may have selected another time meanwhile.
      setSelection(current => (current === newSelection ? undefined : current))
    }
  }

  return (
    <View
      accessibilityRole="radiogroup"
      aria-label={label}
      {...arrowKeys('radio')}
      style={[styles.segments, frame]}
    >
      {SEGMENTS.map(({ value, title, testID }, index) => {
        const tabIndex = radioTabIndex<GlucoseMeasurementTime>(SEGMENTS, shownTime, index)
        return (
          <GlucoseMeasurementTimeSegment
            key={value}
            ref={tabIndex === 0 ? ref : undefined}
            tabIndex={tabIndex}
            title={title}
            testID={testID}
            active={value === shownTime}
            isLast={index === SEGMENTS.length - 1}
            onPress={() => void select(value)}
          />
        )
      })}
    </View>
  )
}
