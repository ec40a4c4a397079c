import { SectionList } from '@legendapp/list/section-list'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { type ReactElement, useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ActivityEmpty, WrapperLarge } from './ActivityEmpty'
import { type ActivityDay, type ActivityEntry } from './ActivityEntry'
import { getUniqueEntryKeys } from './activityEntryKeys'
import { ActivityListFooter, type ActivityListFooterProps } from './ActivityListFooter'
import { DayTitle } from './DayTitle'
import { EditableEntryRow, type EditorState } from './EditableEntryRow'
import { type SaveMeasurementTime, useCorrections } from './useCorrections'
import { useNextDayFocus } from './useNextDayFocus'

export const ACTIVITYLIST_SECTIONLIST_TESTID = 'ActivityList_SectionList'

/**
 * How far beyond the visible area rows are rendered, in points. With less, a quick fling shows blank space on a slow phone.
 */
const DRAW_DISTANCE = 2000

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The error scrolls if it takes more than half of the height, as with a large font, so that the days stay visible.
  errorAbove: { flexGrow: 0, maxHeight: '50%' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})

interface Props extends ActivityListFooterProps {
  /** The days in the order in which they are shown. */
  data: ActivityDay[]
  /** Whether the failed load was for the newest days. The error then stands above the days, where it is noticed. */
  isNewestMissing?: boolean
  /** Shows each entry in one line. */
  inline?: boolean
  /** Saves when glucose was measured, and rejects if that fails. Without it, the list can't be edited. */
  onBiomarkerEditPress?: SaveMeasurementTime
  /** Whether the list has the usual padding on the left and the right, as by default. */
  useWrapper?: boolean
  centerDates?: boolean
  /** Shows the editor of every glucose reading, without a button to open it. */
  isAllActivitiesEditable?: boolean
  /** Scrolls with the list, above the first day. */
  listHeaderComponent?: ReactElement
}

/** The readings, daily logs and notes of a patient, grouped by day. */
export const ActivityList = ({
  data,
  loading = false,
  nextLink,
  onLoadMore,
  error,
  isNewestMissing = false,
  inline = false,
  onBiomarkerEditPress,
  useWrapper: hasSidePadding = true,
  centerDates = false,
  isAllActivitiesEditable = false,
  listHeaderComponent,
}: Props) => {
  const theme = useTheme()
  const [openEditorKey, setOpenEditorKey] = useState<string>()
  const { correctedEntries, saveCorrection } = useCorrections(onBiomarkerEditPress)
  const keys = useMemo(() => getUniqueEntryKeys(data), [data])
  const sections = useMemo(
    () => data.flatMap(Object.entries<ActivityEntry[]>).map(([key, entries]) => ({ key, data: entries })),
    [data],
  )
  const { focusNextDay, getTitleRef } = useNextDayFocus(sections)

  if (loading && !data.length)
    return (
      <View style={styles.loading} testID="ActivityList_ActivityIndicatorView">
        <Spinner size="large" />
      </View>
    )

  const getEditorState = (entryKey: string): EditorState => {
    if (!onBiomarkerEditPress) return 'none'
    return isAllActivitiesEditable || entryKey === openEditorKey ? 'open' : 'closed'
  }

  /** For the button below the last day. The one above the days loads the newest, so no new day follows the last one. */
  const loadOlderDays = () => {
    focusNextDay()
    onLoadMore?.()
  }
  const footer = { loading, nextLink, error }
  const Wrapper = hasSidePadding ? WrapperLarge : View
  return (
    <Wrapper style={styles.list} testID={ACTIVITYLIST_SECTIONLIST_TESTID}>
      {/* Not inside the list: it keeps the visible days in place, so the error would appear out of view. */}
      {isNewestMissing && (
        <ScrollView style={[styles.errorAbove, { marginTop: theme.activitiesHeaderMargin }]}>
          <ActivityListFooter {...footer} onLoadMore={onLoadMore} />
        </ScrollView>
      )}
      <SectionList
        sections={sections}
        keyExtractor={entry => keys.get(entry)!}
        // A new object in each render. With the same one, the list wouldn't render its rows again when an editor opens.
        extraData={{}}
        renderItem={({ item: entry, index, section }) => {
          const entryKey = keys.get(entry)!
          return (
            <EditableEntryRow
              day={section.key}
              entryKey={entryKey}
              loadedEntry={entry}
              shownEntry={correctedEntries.get(entry) ?? entry}
              isFirstInList={!index}
              isLastInList={index === section.data.length - 1}
              inline={inline}
              editorState={getEditorState(entryKey)}
              openEditor={setOpenEditorKey}
              saveCorrection={saveCorrection}
            />
          )
        }}
        renderSectionHeader={({ section: { key } }) => (
          <DayTitle ref={getTitleRef(key)} day={key} isCentered={centerDates} />
        )}
        renderSectionFooter={() => <View style={{ height: theme.activitiesSectionSpacerMargin }} />}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          listHeaderComponent ?? <View style={{ marginTop: theme.activitiesHeaderMargin }} />
        }
        // After a failed load nobody knows whether the patient has logged anything.
        ListEmptyComponent={error ? null : <ActivityEmpty />}
        ListFooterComponent={
          isNewestMissing ? null : <ActivityListFooter {...footer} onLoadMore={onLoadMore && loadOlderDays} />
        }
        showsVerticalScrollIndicator={false}
        style={styles.list}
        drawDistance={DRAW_DISTANCE}
        recycleItems
      />
    </Wrapper>
  )
}
