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

/** A reading that was just saved may be missing then. */
const selectIsNewestMissing = ({ activity }: RootState) => !!activity.error && !activity.lastFetch

/** Before the first load there is nothing to show either. */
const selectIsWaiting = ({ activity }: RootState) =>
  activity.isFetching || (!activity.lastFetch && !activity.error)

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'center' } })

/** What was logged and measured, day by day. */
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
        loading={useSelector(selectIsWaiting)}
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
