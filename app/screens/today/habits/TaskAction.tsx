import { MenuItem } from '@zelto/components/rows/MenuItem'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { visuallyHidden } from '@zelto/platform/announcements/visuallyHidden'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { isSameWeek, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'
import { memo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { checkOffHabit } from '../../../actions/checkOffHabit'
import { logEventPressedActionDetails } from '../../../analytics/elementEvents'
import AnimatedCheckbox from '../../../components/inputs/AnimatedCheckbox'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { navigateToActionDetailsScreen } from '../../../navigation/todayStack'
import { isDoneToday } from '../../../store/completions'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type PatientAction, startOf } from '../../../store/patientAction'
import { selectPatientActionById } from '../../../store/slices/patientActions'
import { logHabitClick } from './logHabitClick'

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: { borderBottomWidth: 1, borderBottomColor: Theme.borderLight },
  checkbox: { justifyContent: 'center', paddingRight: Space[4] },
  sending: { opacity: 0.4 },
  item: { flex: 1 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: Space[2],
    paddingVertical: Space[1],
    paddingHorizontal: Space[3],
    borderRadius: Space[2],
    backgroundColor: Colors.phosphorousOrange100,
  },
})

const Tag = () => (
  <View style={styles.tag}>
    <AppText bold size={3} color="phosphorousOrange900" message={messages.newThisWeek} />
  </View>
)

interface Props {
  patientActionId: string
  isLastActionInList: boolean
  /** Called when the habit was recorded as done. */
  onActionCompletion: (isLastOfDay: boolean) => void
}

/** What the row shows of a habit. */
const shownOf = (action: PatientAction) => ({
  title: action.populatedTitle,
  isDone: isDoneToday(action.completions),
  isRecurring: !!action.isRecurring,
  frequency: action.frequency,
  cadence: action.cadence,
  isNew: isSameWeek(new Date(startOf(action)), Date.now(), WEEK_STARTS_ON_MONDAY),
})

const Row = ({
  patientActionId: id,
  isLastActionInList,
  onActionCompletion,
  title,
  isDone,
  isRecurring,
  frequency,
  cadence,
  isNew,
}: Props & ReturnType<typeof shownOf>) => {
  const dispatch = useDispatch()
  const [isSending, setSending] = useState(false)
  const hint = useMessageText(messages.toggleHabit, { title })
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyText = useMessageText(messages.biomarkerFrequencyAtLeast, {
    frequency,
    cadence: cadenceText,
  })

  const running = useRef<Promise<void>>(undefined)
  const send = async (isNowDone: boolean) => {
    setSending(true)
    const { isRecorded, isLastOfDay } = await dispatch(checkOffHabit(id, isNowDone))
    setSending(false)
    if (isRecorded && isNowDone) onActionCompletion(isLastOfDay)
  }
  const checkOff = (isNowDone: boolean) => {
    running.current = send(isNowDone)
  }
  const toggle = useSinglePress(() => checkOff(!isDone))
  const markAsCompleted = async () => {
    // The details can be opened during a check-off. Its answer has the id that the day's completion is to keep.
    await running.current
    checkOff(true)
  }
  const openDetails = () => {
    dispatch(logHabitClick(logEventPressedActionDetails, id, TODAY_SCREEN_ID))
    void navigateToActionDetailsScreen({
      patientActionId: id,
      handleMarkAsCompleted: () => void markAsCompleted(),
    })
  }
  return (
    <View style={[styles.row, !isLastActionInList && styles.divider]}>
      {isRecurring && (
        <PressTarget
          accessibilityRole="checkbox"
          accessibilityLabel={title}
          accessibilityHint={hint}
          aria-checked={isDone}
          aria-busy={isSending}
          disabled={isSending}
          hitSlop={Space[4]}
          onPress={toggle}
          style={[styles.checkbox, isSending && styles.sending]}
        >
          <View aria-hidden>
            <AnimatedCheckbox isChecked={isDone} />
          </View>
        </PressTarget>
      )}
      <View style={styles.item}>
        <MenuItem
          title={title}
          hasStrike={isDone}
          textSize="Large"
          noIndent
          smallPadding
          omitBorder
          colorfulArrow
          subtitleValue={frequency && cadence ? frequencyText : undefined}
          lightSubtitleValue
          subElement={
            <>
              {isNew && <Tag />}
              {/* Screen readers can't see the line through the title. */}
              {isDone && <AppText message={messages.done} style={visuallyHidden} />}
            </>
          }
          onPress={openDetails}
        />
      </View>
    </View>
  )
}

/** Drawn again only when something changes that it shows: each reload of the habits brings new records. */
const MemoizedRow = memo(Row)

/** A habit of today. */
export const TaskAction = (props: Props) => {
  const action = useSelector(state => selectPatientActionById(state, props.patientActionId))
  return action && <MemoizedRow {...props} {...shownOf(action)} />
}
