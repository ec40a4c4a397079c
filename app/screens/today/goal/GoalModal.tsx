/*
 * Lays out a goal's title, dates, objective and description, each detail under its own label. The
 * goal's fields decide which of them appear, and both dates are formatted in the language of the
 * app and against the same current day.
 */
import { AppText } from '@zelto/theme/AppText'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { formatCalendarDay } from '@zelto/utils/calendar'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import FormLabel from '../../../components/text/FormLabel'
import ModalHeader from '../../../components/text/ModalHeader'
import { type GoalRecord } from '../../../store/slices/goal'

/**
 * The two dates stand side by side and wrap on a narrow screen; `rowGap` then keeps them as far
 * apart as the other details.
 */
const styles = StyleSheet.create({
  details: { gap: Space[5] },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Space[8], rowGap: Space[5] },
  text: { fontSize: FontSize[5] },
})

/** A detail of the goal below its label. */
const Detail = ({ label, text }: { label: MessageDescriptor; text?: string }) => (
  <View>
    <FormLabel message={label} />
    <AppText style={styles.text}>{text}</AppText>
  </View>
)

/** The content of a modal with the details of a goal. */
export const GoalModal = ({ goal }: { goal: GoalRecord }) => {
  const language = textLanguage(useIntl())
  const today = new Date(useToday())
  // `hideDuration` removes both dates together. The label of the second one depends on
  // `completionState`, by the same test with which GoalCard picks its form, so that the card and
  // the details agree on whether the goal is over. An empty description loses its label too,
  // whereas the objective keeps its place even without a text.
  return (
    <View>
      <ModalHeader headerText={goal.title} />
      <View style={styles.details}>
        {!goal.hideDuration && (
          <View style={styles.dates}>
            <Detail label={messages.goalStarted} text={formatCalendarDay(goal.startDate, language, today)} />
            <Detail
              label={goal.completionState ? messages.goalEnded : messages.goalEnds}
              text={formatCalendarDay(goal.endDate, language, today)}
            />
          </View>
        )}
        <Detail label={messages.goalObjective} text={goal.objective} />
        {!!goal.description && <Detail label={messages.goalDescription} text={goal.description} />}
      </View>
    </View>
  )
}
