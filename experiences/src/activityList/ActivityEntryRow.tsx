import { ListContainer } from '@zelto/components/rows/ListContainer'
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { SourceSyncIcon, TouchpadFingerIcon } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { type ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { isGlucose, isPersonalNote } from './entryKinds'
import { EntryReading } from './EntryReading'

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  // With a large font, the time wraps below the reading.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  originAndTime: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  inline: { paddingVertical: 6 },
})

interface Props {
  activity: ActivityEntry
  isFirstInList: boolean
  isLastInList: boolean
  /** Shows the entry in one line, with an icon in place of "Logged" or "Synced". */
  inline?: boolean
  /** Shown below glucose readings, to change their measurement time. */
  glucoseEditComponent?: ReactNode
}

/** A row of the activity list: a reading, a daily log or a note. */
export const ActivityEntryRow = ({
  activity,
  isFirstInList,
  isLastInList,
  inline = false,
  glucoseEditComponent,
}: Props) => {
  const theme = useTheme()
  const { formatMessage } = useIntl()
  const { type, verb, createdOn, value } = activity
  // Only this text, in the patient's language, says whether an entry came from a meter. The back end has to use the same
  // translation, or the entry gets the icon for "Logged".
  const isSynced = verb === formatMessage(messages.syncedResult)

  const metaStyle = { fontSize: theme.activitiesMetaTextFontSize, color: theme.activitiesMetaTextFontColor }
  const time = <Base style={[metaStyle, { marginLeft: theme.standardSpacingIcons }]}>{createdOn}</Base>
  return (
    <ListContainer isFirstInList={isFirstInList} isLastInList={isLastInList}>
      <View style={inline && styles.inline}>
        {!inline && (
          <View style={[styles.header, { marginBottom: theme.standardSpacingSmall }]}>
            <Base style={metaStyle}>{verb}</Base>
            {time}
          </View>
        )}
        <View style={[styles.line, { marginTop: theme.standardSpacingSmall }]}>
          <EntryReading entry={activity} />
          {inline && (
            <View style={styles.originAndTime}>
              <View accessible role="img" aria-label={verb}>
                {isSynced ? <SourceSyncIcon /> : <TouchpadFingerIcon />}
              </View>
              {time}
            </View>
          )}
        </View>
        {isPersonalNote(type) && <BodyText weight="light" text={String(value ?? '')} />}
      </View>
      {isGlucose(type) && glucoseEditComponent}
    </ListContainer>
  )
}
