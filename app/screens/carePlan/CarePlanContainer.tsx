import { whenIdle } from '@zelto/platform/idle'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { StyleSheet, View } from 'react-native'
import { fetchUserCarePlan } from '../../actions/carePlan'
import { loginErrorHandler } from '../../actions/statusHandlers'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useDispatch, useSelector } from '../../store/hooks'
import { isOnPlan } from '../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { selectUserCareTeam } from '../../store/slices/userCareTeam'
import { getUserMedications } from '../../store/slices/userMedications'
import { getUserNutrition } from '../../store/slices/userNutrition'
import { getUserTracking, selectIsCarePlanLoaded } from '../../store/slices/userTracking'
import { useComeback } from '../today/useComeback'
import { CarePlan } from './CarePlan'

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** Loads the care plan when the screen opens, and each time that the patient returns to the app. */
export const CarePlanContainer = () => {
  const dispatch = useDispatch()
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const userCareTeam = useSelector(selectUserCareTeam)
  const userTracking = useSelector(getUserTracking)
  const userMedications = useSelector(getUserMedications)
  const userNutrition = useSelector(getUserNutrition)
  // The chat also loads the care plan, so the store may have it already.
  const isInStore = useSelector(selectIsCarePlanLoaded)
  const hasPlan = isOnPlan(planDefinitionName)
  const canShowContent = !hasPlan || isInStore
  const { isLoading, hasFailed, tryAgain } = useLoad(async () => {
    // Some patients have no plan, and the page shows only that.
    if (!hasPlan) return true
    // Waits for the animation with which the screen opens.
    await whenIdle()
    return dispatch(fetchUserCarePlan(loginErrorHandler))
  }, planDefinitionName)
  useComeback(tryAgain)
  return (
    <View style={styles.page}>
      {/* `LoadedPage` shows an error only while it has no children. If a later load fails, the care plan stays, with a notice. */}
      <LoadedPage {...{ isLoading, hasFailed, tryAgain }} errorMessage={messages.carePlanNotLoaded}>
        {canShowContent && (
          <CarePlan
            {...{ planDefinitionName, userCareTeam, userTracking, userMedications, userNutrition }}
            tryAgain={hasFailed ? tryAgain : undefined}
          />
        )}
      </LoadedPage>
    </View>
  )
}
