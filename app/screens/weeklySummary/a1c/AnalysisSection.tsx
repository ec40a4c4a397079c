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

/** The diagnoses for which the back end can estimate the A1c. */
const CONDITIONS = ['Prediabetes', 'Type 2 Diabetes']

/** The estimate of the A1c. Only for patients on the reversal plan with one of these diagnoses. */
export const AnalysisSection = () => {
  const status = useSelector(selectA1cEstimationStatus)
  const baseline = useSelector(getBaselineA1c)
  const estimate = useSelector(getLastSundayA1cEstimation)
  const isEnabled = useSelector(selectShouldDisplayEA1c)
  const isOnReversalPlan = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const hasCondition = CONDITIONS.includes(String(useSelector(selectBillableCondition)))
  // A status says whether there is an estimate, or why there is none. The section shows either.
  const hasA1cEstimate = !!status || !!(baseline && estimate)
  if (!isEnabled || !isOnReversalPlan || !hasCondition || !hasA1cEstimate) return null
  return <A1cEstimation status={status} baseline={baseline} estimate={estimate} />
}
