import { ListContainer } from '@zelto/components/rows/ListContainer'
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { SourceSyncIcon, TouchpadFingerIcon } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { type ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { isGlucose, isPersonalNote, isSymptom } from './entryKinds'
import { EntryReading, EntryValue, TEXT_LEFT } from './EntryReading'

/** In a window with less room for its letters, a long value may not fit beside the time. */
const LEAST_WIDTH_FOR_TIME = 280

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  originAndTime: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  inline: { paddingVertical: 6 },
  longText: { paddingLeft: TEXT_LEFT },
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
  const { width, fontScale } = useWindowDimensions()
  // With a large font, the time may wrap below the reading.
  const flexWrap = width / fontScale < LEAST_WIDTH_FOR_TIME ? 'wrap' : 'nowrap'
  const { type, verb, createdOn, value } = activity
  // Only this text, in the patient's language, says whether an entry came from a meter. The back end has to use the same
  // translation, or the entry gets the icon for "Logged".
  const isSynced = verb === formatMessage(messages.syncedResult)

  const metaStyle = { fontSize: theme.activitiesMetaTextFontSize, color: theme.activitiesMetaTextFontColor }
  const longText = isPersonalNote(type) ? (
    <BodyText weight="light" text={String(value ?? '')} />
  ) : (
    isSymptom(type) && <EntryValue entry={activity} />
  )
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
        <View style={[styles.line, { flexWrap, marginTop: theme.standardSpacingSmall }]}>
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
        {longText && <View style={styles.longText}>{longText}</View>}
      </View>
      {isGlucose(type) && glucoseEditComponent}
    </ListContainer>
  )
}
