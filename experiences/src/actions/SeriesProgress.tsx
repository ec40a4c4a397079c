import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading4 } from '@zelto/components/text/textFamily'
import { CopyIcon } from '@zelto/icons/handDrawnIcons'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'
import { IconRow } from './IconRow'

export interface ActionSeriesDetails {
  title: MessageDescriptor
  /** The number of completed actions … */
  completedActions: number
  /** … and of all actions in the series. */
  totalActions: number
}

/** How far the patient is in a series: its title, a progress bar, and "2 of 5 completed in this series". */
export const SeriesProgress = ({ title, completedActions, totalActions }: ActionSeriesDetails) => {
  const { greenProgress, standardSpacingSmall } = useTheme()
  return (
    <View style={{ alignItems: 'center', gap: standardSpacingSmall }}>
      <Heading4 message={title} style={{ textAlign: 'center' }} />
      <ProgressBar current={completedActions} total={totalActions} colorInProgress={greenProgress} />
      <IconRow
        icon={
          <View style={{ marginRight: standardSpacingSmall }}>
            <CopyIcon />
          </View>
        }
      >
        <BodySmall
          message={{
            ...messages.actionDetailsSeriesProgress,
            values: { completed: completedActions, total: totalActions },
          }}
        />
      </IconRow>
    </View>
  )
}
