import { MenuItem } from '@zelto/components/rows/MenuItem'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { visuallyHidden } from '@zelto/platform/announcements/visuallyHidden'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { StyleSheet, View } from 'react-native'
import { logEventPressedActionDetails } from '../../../analytics/elementEvents'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { navigateToActionDetailsScreen } from '../../../navigation/todayStack'
import { useDispatch } from '../../../store/hooks'
import { type PatientAction } from '../../../store/patientAction'
import { HabitCheckbox } from './HabitCheckbox'
import { logHabitClick } from './logHabitClick'
import { useCheckOff } from './useCheckOff'

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: { borderBottomWidth: 1, borderBottomColor: Theme.borderLight },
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

/** The look of a `MenuItem` in this list, which has its own margins and dividers. */
const ITEM_LOOK = {
  textSize: 'Large',
  noIndent: true,
  smallPadding: true,
  omitBorder: true,
  colorfulArrow: true,
  lightSubtitleValue: true,
} as const

/** Marks a habit that has begun this week. */
const Tag = () => (
  <View style={styles.tag}>
    <AppText bold size={3} color="phosphorousOrange900" message={messages.newThisWeek} />
  </View>
)

interface Props extends Pick<PatientAction, 'frequency' | 'cadence'> {
  id: string
  title: string
  isDone: boolean
  /** Habits that are done only once have no checkbox. Patients complete them on the screen with the details. */
  isRecurring: boolean
  isNew: boolean
  isLastInList: boolean
  /** Called once the back end has recorded that the habit is done. */
  onCompleted: (isLastOfDay: boolean) => void
}

/** A habit in the list on Today. A press on the checkbox checks it off, and one beside it opens the details. */
export const HabitRow = ({
  id,
  title,
  isDone,
  isRecurring,
  isNew,
  frequency,
  cadence,
  isLastInList,
  onCompleted,
}: Props) => {
  const dispatch = useDispatch()
  const { isSending, checkOff } = useCheckOff({ habitId: id, onCompleted })
  const toggle = useSinglePress(() => checkOff(!isDone))
  const openDetails = () => {
    dispatch(logHabitClick(logEventPressedActionDetails, id, TODAY_SCREEN_ID))
    void navigateToActionDetailsScreen({
      patientActionId: id,
      handleMarkAsCompleted: () => checkOff(true),
    })
  }

  const checkboxHint = useMessageText(messages.toggleHabit, { title })
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyText = useMessageText(messages.biomarkerFrequencyAtLeast, {
    frequency,
    cadence: cadenceText,
  })
  return (
    <View style={[styles.row, !isLastInList && styles.divider]}>
      {isRecurring && (
        <HabitCheckbox
          title={title}
          hint={checkboxHint}
          isChecked={isDone}
          isSending={isSending}
          onPress={toggle}
        />
      )}
      <View style={styles.item}>
        <MenuItem
          {...ITEM_LOOK}
          title={title}
          hasStrike={isDone}
          subtitleValue={frequency && cadence ? frequencyText : undefined}
          subElement={
            <>
              {isNew && <Tag />}
              {/* Says what the line through the title shows, for people who use a screen reader. */}
              {isDone && <AppText message={messages.done} style={visuallyHidden} />}
            </>
          }
          onPress={openDetails}
        />
      </View>
    </View>
  )
}
