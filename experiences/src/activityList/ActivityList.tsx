import { SectionList } from '@legendapp/list/section-list'
import { Button } from '@zelto/components/buttons/Button'
import { Callout } from '@zelto/components/notices/Callout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { messages } from '@zelto/translations/messages'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { type ReactElement, useCallback, useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ActivityEmpty, WrapperLarge } from './ActivityEmpty'
import { type ActivityDay, type ActivityEntry } from './ActivityEntry'
import { activityEntryKeys } from './activityEntryKeys'
import { DayTitle } from './DayTitle'
import { EditableEntryRow } from './EditableEntryRow'
import { useNextDayFocus } from './useNextDayFocus'

export const ACTIVITYLIST_SECTIONLIST_TESTID = 'ActivityList_SectionList'
export const ACTIVITYLIST_MOREBUTTON_TESTID = 'ActivityList_MoreButton'

/** How far beyond the window rows are drawn, in points. A quick fling would otherwise outrun them on a slow phone. */
const DRAW_DISTANCE = 2000

const styles = StyleSheet.create({
  list: { flex: 1 },
  // So that large letters leave room for the days on a low window.
  notice: { flexGrow: 0, maxHeight: '50%' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})

type Save = (update: MeasurementTimeRequest) => Promise<unknown>

/** What was corrected here, until `data` brings the entry anew. It outlives the rows, which go when they scroll out. */
const useCorrections = (onBiomarkerEditPress?: Save) => {
  const [corrections, setCorrections] = useState(new Map<ActivityEntry, ActivityEntry>())
  const save = useCallback(
    async (entry: ActivityEntry, update: MeasurementTimeRequest) => {
      await onBiomarkerEditPress?.(update)
      const corrected = { ...entry, glucoseMeasurementTime: update.measurement_time }
      setCorrections(all => new Map(all).set(entry, corrected))
    },
    [onBiomarkerEditPress],
  )
  return { corrections, save }
}

interface Props {
  /** Shown in this order. */
  data: ActivityDay[]
  loading?: boolean
  /** There is a further page. */
  nextLink?: string | null
  onLoadMore?: () => void
  /** Why the last load failed. */
  error?: string | null
  /** That load was for the newest days. The error then stands above them, or nobody would find it. */
  isNewestMissing?: boolean
  /** Each entry in one line. */
  inline?: boolean
  /** Saves when glucose was measured. Rejects if that isn't possible. Without it nothing can be changed. */
  onBiomarkerEditPress?: Save
  useWrapper?: boolean
  centerDates?: boolean
  /** Every glucose reading shows its editor at once. */
  isAllActivitiesEditable?: boolean
  listHeaderComponent?: ReactElement
}

/** What went wrong, or the way to the days before. */
const More = ({ error, nextLink, loading, onLoadMore }: Props) => {
  const theme = useTheme()
  const button = { onPress: onLoadMore, loading }
  if (error)
    return (
      <Callout
        title={error}
        primaryActionProps={onLoadMore && { ...button, labelMessage: messages.tryAgain }}
      />
    )
  if (!nextLink) return null
  return (
    <Button
      {...button}
      labelMessage={messages.viewMoreActivities}
      intent="secondary"
      appearance="outline"
      style={{ marginVertical: theme.activitiesMoreButtonMargin }}
      testID={ACTIVITYLIST_MOREBUTTON_TESTID}
    />
  )
}

/** Readings, logs and notes by day. */
export const ActivityList = (props: Props) => {
  const {
    data,
    loading = false,
    error,
    isNewestMissing = false,
    onLoadMore,
    inline = false,
    onBiomarkerEditPress,
    useWrapper = true,
    centerDates = false,
    isAllActivitiesEditable = false,
    listHeaderComponent,
  } = props
  const theme = useTheme()
  const [openEditorKey, setOpenEditorKey] = useState<string>()
  const { corrections, save } = useCorrections(onBiomarkerEditPress)
  const keys = useMemo(() => activityEntryKeys(data), [data])
  const sections = useMemo(
    () => data.flatMap(Object.entries<ActivityEntry[]>).map(([key, entries]) => ({ key, data: entries })),
    [data],
  )
  const { awaitNextDay, titleRef } = useNextDayFocus(sections)
  const loadMore = () => {
    awaitNextDay()
    onLoadMore?.()
  }
  if (loading && !data.length)
    return (
      <View style={styles.loading} testID="ActivityList_ActivityIndicatorView">
        <Spinner size="large" />
      </View>
    )
  const Wrapper = useWrapper ? WrapperLarge : View
  return (
    <Wrapper style={styles.list} testID={ACTIVITYLIST_SECTIONLIST_TESTID}>
      {/* Not in the list, which keeps its days in place when something comes above them. */}
      {isNewestMissing && (
        <ScrollView style={[styles.notice, { marginTop: theme.activitiesHeaderMargin }]}>
          <More {...props} />
        </ScrollView>
      )}
      <SectionList
        sections={sections}
        keyExtractor={entry => keys.get(entry)!}
        // Without it, the list would ask for its rows again only when the data is new.
        extraData={{}}
        renderItem={({ item: entry, index, section }) => {
          const entryKey = keys.get(entry)!
          return (
            <EditableEntryRow
              day={section.key}
              entryKey={entryKey}
              entry={entry}
              corrected={corrections.get(entry)}
              isFirstInList={!index}
              isLastInList={index === section.data.length - 1}
              inline={inline}
              isEditable={!!onBiomarkerEditPress}
              isEditorOpen={isAllActivitiesEditable || entryKey === openEditorKey}
              openEditor={setOpenEditorKey}
              save={save}
            />
          )
        }}
        renderSectionHeader={({ section: { key } }) => (
          <DayTitle ref={titleRef(key)} day={key} isCentered={centerDates} />
        )}
        renderSectionFooter={() => <View style={{ height: theme.activitiesSectionSpacerMargin }} />}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          listHeaderComponent ?? <View style={{ marginTop: theme.activitiesHeaderMargin }} />
        }
        // To say that nothing was logged would be wrong when the load has failed.
        ListEmptyComponent={error ? null : <ActivityEmpty />}
        ListFooterComponent={isNewestMissing ? null : <More {...props} onLoadMore={onLoadMore && loadMore} />}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        drawDistance={DRAW_DISTANCE}
        recycleItems
      />
    </Wrapper>
  )
}
