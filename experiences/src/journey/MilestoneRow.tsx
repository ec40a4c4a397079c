import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { colors } from '@zelto/ui-kit/core/tokens'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { StyleSheet, View } from 'react-native'
import { MilestoneCard, type MilestoneCardProps } from './MilestoneCard'
import { isSeriesComplete } from './progress'

const ICON_TOP = 16

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  iconAndLine: { alignItems: 'center', paddingTop: ICON_TOP },
  // The negative margin lets the line reach down to the icon of the next row.
  line: { flexGrow: 1, width: 1, marginBottom: -ICON_TOP, backgroundColor: colors.gray300 },
  cardColumn: { flex: 1 },
})

/** A milestone of the treatment journey: an icon that says whether it is complete, a line to the next one, and its card. */
export const MilestoneRow = ({ isLast, ...card }: MilestoneCardProps & { isLast: boolean }) => {
  const { milestone } = card
  const iconLabel = useMessageText(messages.actionsCompleted, {
    COMPLETED: milestone.actions.filter(({ endDate }) => endDate).length,
    TOTAL: milestone.actions.length,
  })
  return (
    <View style={styles.row}>
      <View style={styles.iconAndLine}>
        <Icon
          name={isSeriesComplete(milestone) ? 'checked' : 'unchecked'}
          accessibilityLabel={iconLabel}
          width={16}
          height={16}
        />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.cardColumn}>
        <MilestoneCard {...card} />
      </View>
    </View>
  )
}
