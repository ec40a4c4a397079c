import {
  determineIfReminderShouldBeDisplayed,
  getReminderThresholdHours,
} from '../../../actions/meter/syncReminder'
import { useSelector } from '../../../store/hooks'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { selectDateSynced, selectLastReminderDate } from '../../../store/slices/zeltoMeter'
import { getShownActions } from '../biomarkers/getShownActions'

/**
 * Whether the patient should sync the blood meter again. How soon depends on how often they were asked for the readings that
 * the meter takes. The caller has to render again as time passes.
 */
export const useIsReminderDue = () => {
  const actions = Object.values(useSelector(selectBiomarkerActionsByIdMap))
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const lastSync = useSelector(selectDateSynced)
  const lastReminder = useSelector(selectLastReminderDate)
  const meterActions = getShownActions(actions, plan).filter(({ type }) => /ketone|glucose/.test(type))
  return determineIfReminderShouldBeDisplayed(getReminderThresholdHours(meterActions), lastSync, lastReminder)
}
