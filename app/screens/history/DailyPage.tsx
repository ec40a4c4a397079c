import { ActivityList } from '@zelto/experiences/activityList/ActivityList'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { memo, useCallback } from 'react'
import { StyleSheet } from 'react-native'
import { fetchMoreActivity } from '../../actions/activityActions'
import { updateGlucoseMeasurementTime } from '../../actions/meter/updateGlucoseMeasurementTime'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { HISTORY_SCREEN_ID } from '../../navigation/screenIds'
import { useDispatch, useSelector } from '../../store/hooks'
import { type RootState } from '../../store/rootReducer'
import {
  selectActivityEntries,
  selectActivityError,
  selectActivityNextLink,
} from '../../store/slices/activity'

/** Whether the list may lack the latest reading: it was saved, but the following load of the list has failed. */
const selectIsNewestMissing = ({ activity }: RootState) => !!activity.error && !activity.lastFetch

/** Whether the list is loading, or will load soon because it never has. */
const selectIsLoading = ({ activity }: RootState) =>
  activity.isFetching || (!activity.lastFetch && !activity.error)

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'center' } })

/** All readings and notes, day by day. */
export const DailyPage = memo(() => {
  const dispatch = useDispatch()
  const saveMeasurementTime = useCallback(
    (update: MeasurementTimeRequest) => dispatch(updateGlucoseMeasurementTime(update, HISTORY_SCREEN_ID)),
    [dispatch],
  )
  return (
    <ScreenWidth style={styles.page}>
      <ActivityList
        data={useSelector(selectActivityEntries)}
        loading={useSelector(selectIsLoading)}
        nextLink={useSelector(selectActivityNextLink)}
        error={useSelector(selectActivityError)}
        isNewestMissing={useSelector(selectIsNewestMissing)}
        onLoadMore={() => void dispatch(fetchMoreActivity())}
        inline
        onBiomarkerEditPress={saveMeasurementTime}
      />
    </ScreenWidth>
  )
})
