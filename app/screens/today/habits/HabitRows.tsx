import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { dayKey } from '@zelto/utils/days'
import { StyleSheet } from 'react-native'
import { shallowEqual } from 'react-redux'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import { useSelector } from '../../../store/hooks'
import { isOnDiabetesManagementNonClinical } from '../../../store/plans'
import { type RootState } from '../../../store/rootReducer'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { TaskAction } from './TaskAction'

const styles = StyleSheet.create({ text: { paddingVertical: Space[4] } })

/** Selects the ids of a day's habits, starting with those that are done only once. Undefined until the day has loaded. */
const selectIdsOfDay = ({ patientActions: { byId, byDate } }: RootState, day: number) => {
  const ids = byDate[dayKey(day)]
  const isDoneOnce = (id: string) => byId[id]?.isRecurring === false
  return ids && [...ids.filter(isDoneOnce), ...ids.filter(id => !isDoneOnce(id))]
}

interface Props {
  /** The time at which today began. */
  today: number
  isLoading: boolean
  reload: () => void
  /** `isLastOfDay` says whether all of today's habits are done now. */
  onHabitCompleted: (isLastOfDay: boolean) => void
}

/** Today's habits, or what stands in their place: a spinner, an error, or a text for patients who have none today. */
export const HabitRows = ({ today, isLoading, reload, onHabitCompleted }: Props) => {
  const ids = useSelector(state => selectIdsOfDay(state, today), shallowEqual)
  const plan = useSelector(selectCurrentPlanDefinitionName)

  if (!ids && isLoading) return <SectionSpinner />
  if (!ids) return <SectionNotLoaded title={messages.habitsNotLoaded} tryAgain={reload} />
  if (!ids.length) {
    const message = isOnDiabetesManagementNonClinical(plan) ? messages.noHabitsYet : messages.noHabits
    return <AppText message={message} style={styles.text} />
  }
  return ids.map((id, index) => (
    <TaskAction
      key={id}
      patientActionId={id}
      isLastActionInList={index === ids.length - 1}
      onActionCompletion={onHabitCompleted}
    />
  ))
}
