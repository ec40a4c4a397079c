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
import { isGlucose, isPersonalNote, isSymptom, kindOf } from './entryKinds'

/** Of texts that may take several lines, as a multiple of the font size. */
export const LINE_HEIGHT = 1.2

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  // With large texts the time moves below the reading.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  group: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  reading: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  time: { marginLeft: 'auto' },
  value: { maxWidth: '100%', fontWeight: '600' },
  inline: { paddingVertical: 6 },
})

const MEASUREMENT_TIMES = {
  FASTING: messages.glucoseFasting,
  BEFORE_MEAL: messages.glucoseBeforeMeal,
  AFTER_MEAL: messages.glucoseAfterMeal,
  OTHER: undefined,
}

/** "Fasting BG" for glucose of a known time. */
export const useEntryLabel = ({ name, glucoseMeasurementTime }: ActivityEntry) => {
  const { formatMessage } = useIntl()
  if (name !== 'Glucose' || !glucoseMeasurementTime) return name
  const time = MEASUREMENT_TIMES[glucoseMeasurementTime]
  return [...(time ? [formatMessage(time)] : []), formatMessage(messages.glucoseAcronym)].join(' ')
}

interface Props {
  activity: ActivityEntry
  isFirstInList: boolean
  isLastInList: boolean
  /** In one line, with an icon in place of the verb. */
  inline?: boolean
  /** Stands below glucose readings. */
  glucoseEditComponent?: ReactNode
}

export const ActivityEntryRow = ({
  activity,
  isFirstInList,
  isLastInList,
  inline = false,
  glucoseEditComponent,
}: Props) => {
  const theme = useTheme()
  const { formatMessage } = useIntl()
  const label = useEntryLabel(activity)
  const { type, verb, createdOn, value, unitType } = activity
  const kind = kindOf(type)
  const isNote = isPersonalNote(type)
  const isSynced = verb === formatMessage(messages.syncedResult)
  const meta = { fontSize: theme.activitiesMetaTextFontSize, color: theme.activitiesMetaTextFontColor }
  const time = <Base style={[meta, { marginLeft: theme.standardSpacingIcons }]}>{createdOn}</Base>
  return (
    <ListContainer isFirstInList={isFirstInList} isLastInList={isLastInList}>
      <View style={inline && styles.inline}>
        {!inline && (
          <View style={[styles.header, { marginBottom: theme.standardSpacingSmall }]}>
            <Base style={meta}>{verb}</Base>
            {time}
          </View>
        )}
        <View style={[styles.line, { marginTop: theme.standardSpacingSmall }]}>
          <View style={styles.group}>
            {kind && (
              <View style={kind.iconStyle}>
                <kind.Icon />
              </View>
            )}
            <View style={styles.reading}>
              <Base
                style={{
                  fontSize: theme.activitiesTypeTextFontSize,
                  color: theme.activitiesValueTextFontColor,
                }}
              >
                {label}
              </Base>
              {!isNote && (
                <Base
                  // A daily log has long words, which have to fit a narrow phone.
                  maxFontSizeMultiplier={isSymptom(type) ? 1.25 : undefined}
                  style={[
                    styles.value,
                    {
                      fontSize: theme.activitiesValueTextFontSize,
                      lineHeight: theme.activitiesValueTextFontSize * LINE_HEIGHT,
                      color: theme.activitiesTypeTextFontColor,
                    },
                  ]}
                >
                  {value}
                </Base>
              )}
              <Base
                style={{
                  fontSize: theme.activitiesUnitTextFontSize,
                  color: theme.activitiesUnitTextFontColor,
                }}
              >
                {unitType}
              </Base>
            </View>
          </View>
          {inline && (
            <View style={[styles.group, styles.time]}>
              <View accessible role="img" aria-label={verb}>
                {isSynced ? <SourceSyncIcon /> : <TouchpadFingerIcon />}
              </View>
              {time}
            </View>
          )}
        </View>
        {isNote && <BodyText weight="light" text={String(value ?? '')} />}
      </View>
      {isGlucose(type) && glucoseEditComponent}
    </ListContainer>
  )
}
