import { useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectBillableCondition, selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import {
  getBaselineA1c,
  getLastSundayA1cEstimation,
  selectA1cEstimationStatus,
  selectShouldDisplayEA1c,
} from '../../../store/slices/weeklySummary'
import { A1cEstimation } from './A1cEstimation'

const CONDITIONS = ['Prediabetes', 'Type 2 Diabetes']

/** Only for the conditions and the plan that the estimate is made for. */
export const AnalysisSection = () => {
  const status = useSelector(selectA1cEstimationStatus)
  const baseline = useSelector(getBaselineA1c)
  const estimate = useSelector(getLastSundayA1cEstimation)
  const isWanted = useSelector(selectShouldDisplayEA1c)
  const isOnPlan = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const hasCondition = CONDITIONS.includes(String(useSelector(selectBillableCondition)))
  const hasA1cEstimate = !!status || !!(baseline && estimate)
  if (!isWanted || !isOnPlan || !hasCondition || !hasA1cEstimate) return null
  return <A1cEstimation status={status} baseline={baseline} estimate={estimate} />
}
