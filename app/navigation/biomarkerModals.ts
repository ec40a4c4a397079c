import {
  navigateToAddBloodPressureModal,
  navigateToAddDailyLogModal,
  navigateToAddGlucoseModal,
  navigateToAddKetonesModal,
  navigateToAddWeightModal,
  navigateToBiometricsMessagesModal,
  navigateToReflectionModal,
  navigateToReflectionResponseModal,
  navigateToStructuredChatModal,
  navigateToUniversalAchievementModal,
} from './modals'
import { type Props } from './operations'
import { navigateTo } from './router'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
} from './screenIds'

type Open = (passProps?: Props) => Promise<string>

const FORMS: Partial<Record<string, Open>> = {
  glucose: navigateToAddGlucoseModal,
  ketones: navigateToAddKetonesModal,
  weight: navigateToAddWeightModal,
  daily_log: navigateToAddDailyLogModal,
  blood_pressure: navigateToAddBloodPressureModal,
}

/** The forms by the names that tasks have for the readings. */
const FORMS_OF_TASKS: Partial<Record<string, Open>> = {
  glucose_measurement: navigateToAddGlucoseModal,
  ketone_measurement: navigateToAddKetonesModal,
  weight_measurement: navigateToAddWeightModal,
  symptoms: navigateToAddDailyLogModal,
  blood_pressure_measurement: navigateToAddBloodPressureModal,
}

/** Opens the form for a reading. Does nothing for any other path. */
export const navigateToAddBiomarkerModalUsingBiomarkerPath = (path: string, passProps?: Props) =>
  FORMS[path]?.(passProps)

export const navigateToAddBiomarkerModalUsingTaskType = (taskType: string, passProps?: Props) =>
  FORMS_OF_TASKS[taskType]?.(passProps)

/** What the answer to a reading calls for: one of the app's screens, or any place that the router finds. */
export interface ResponseModalTarget {
  location: string
  passProps?: Props
}

const RESPONSES: Partial<Record<string, Open>> = {
  [REFLECTION_MODAL_ID]: navigateToReflectionModal,
  [REFLECTION_RESPONSE_MODAL_ID]: navigateToReflectionResponseModal,
  [UNIVERSAL_ACHIEVEMENT_MODAL_ID]: navigateToUniversalAchievementModal,
  [BIOMETRICS_MESSAGES_MODAL_ID]: navigateToBiometricsMessagesModal,
  [STRUCTURED_CHAT_MODAL_ID]: navigateToStructuredChatModal,
}

export const navigateToBiomarkerResponseModal = ({ location, passProps }: ResponseModalTarget) => {
  const open = RESPONSES[location]
  if (open) void open(passProps)
  else navigateTo({ id: location, passProps })
}
