import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ReactNode } from 'react'
import { type ModalId } from './modalTable'
import { modalDismisser, modalOpener, openModal } from './operations'
import {
  ADD_BLOOD_PRESSURE_ID,
  ADD_DAILY_LOG_ID,
  ADD_GLUCOSE_ID,
  ADD_KETONES_ID,
  ADD_WEIGHT_ID,
  BASIC_MODAL_ID,
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
  CAN_NOT_FIND_LAB_MODAL_ID,
  CONTENT_PAGE_ID,
  COURSE_DETAILS_MODAL_ID,
  DEBUG_MENU_SCREEN_ID,
  ELIGIBILITY_MODAL_ID,
  GLUCOSE_GUIDANCE_MODAL_ID,
  GLUCOSE_READING_TYPES_MODAL_ID,
  INFO_MODAL_ID,
  INSIGHT_FEEDBACK_MODAL_ID,
  LOADING_LOGIN_MODAL_ID,
  PERSONAL_NOTE_INFO_MODAL_ID,
  PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  STAGE_DETAILS_MODAL_ID,
  STARTER_KIT_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_METER_DELETING_MODAL_ID,
  ZELTO_METER_SYNC_OFFLINE_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
  ZENDESK_SCREEN_ID,
} from './screenIds'
import { type PropsOf } from './screenProps'

export const navigateToAddBloodPressureModal = modalOpener(ADD_BLOOD_PRESSURE_ID)
export const navigateToAddDailyLogModal = modalOpener(ADD_DAILY_LOG_ID)
export const navigateToAddGlucoseModal = modalOpener(ADD_GLUCOSE_ID)
export const navigateToAddKetonesModal = modalOpener(ADD_KETONES_ID)
export const navigateToAddWeightModal = modalOpener(ADD_WEIGHT_ID)
export const navigateToBehavioralRoviviScreenerModal = modalOpener(BEHAVIORAL_ROVIVI_SCREENER_ID)
export const navigateToBiometricsMessagesModal = modalOpener(BIOMETRICS_MESSAGES_MODAL_ID)
export const navigateToCanNotFindLabModal = modalOpener(CAN_NOT_FIND_LAB_MODAL_ID)
export const navigateToContentPageModal = modalOpener(CONTENT_PAGE_ID)
export const navigateToCourseDetails = modalOpener(COURSE_DETAILS_MODAL_ID)
export const navigateToDebugMenu = modalOpener(DEBUG_MENU_SCREEN_ID)
export const navigateToEligibilityModal = modalOpener(ELIGIBILITY_MODAL_ID)
export const navigateToGlucoseGuidanceModal = modalOpener(GLUCOSE_GUIDANCE_MODAL_ID)
export const navigateToGlucoseReadingTypes = modalOpener(GLUCOSE_READING_TYPES_MODAL_ID)
export const navigateToHelpCenterModal = modalOpener(ZENDESK_SCREEN_ID)
export const navigateToInfoModal = modalOpener(INFO_MODAL_ID)
export const navigateToInsightFeedbackModal = modalOpener(INSIGHT_FEEDBACK_MODAL_ID)
export const navigateToLoadingLoginModal = modalOpener(LOADING_LOGIN_MODAL_ID)
export const navigateToPersonalNoteInfoModal = modalOpener(PERSONAL_NOTE_INFO_MODAL_ID)
export const navigateToPushNotifcationsPermissionModal = modalOpener(PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID)
export const navigateToReflectionModal = modalOpener(REFLECTION_MODAL_ID)
export const navigateToReflectionResponseModal = modalOpener(REFLECTION_RESPONSE_MODAL_ID)
export const navigateToStageDetails = modalOpener(STAGE_DETAILS_MODAL_ID)
export const navigateToStarterKit = modalOpener(STARTER_KIT_MODAL_ID)
export const navigateToStructuredChatModal = modalOpener(STRUCTURED_CHAT_MODAL_ID)
export const navigateToTreatmentJourney = modalOpener(TREATMENT_JOURNEY_MODAL_ID)
export const navigateToTreatmentJourneyFeedbackModal = modalOpener(TREATMENT_JOURNEY_FEEDBACK_MODAL_ID)
export const navigateToUniversalAchievementModal = modalOpener(UNIVERSAL_ACHIEVEMENT_MODAL_ID)
export const navigateToZeltoMeterConnectingModal = modalOpener(ZELTO_METER_CONNECTING_MODAL_ID)
export const navigateToZeltoMeterDeletingModal = modalOpener(ZELTO_METER_DELETING_MODAL_ID)
export const navigateToZeltoMeterSyncOfflineModal = modalOpener(ZELTO_METER_SYNC_OFFLINE_MODAL_ID)
export const navigateToZeltoMeterSyncSuccessModal = modalOpener(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

/**
 * Opens a modal with any content. A second call within a moment is dropped as a double press, unless it has another
 * `guardKey`. So callers that open different contents right after each other need different keys.
 */
export const navigateToBasicModal = (passProps?: PropsOf<typeof BASIC_MODAL_ID>, guardKey?: string) =>
  openModal(BASIC_MODAL_ID, passProps, guardKey)

export const navigateToActionDetails = (children: ReactNode, guardKey?: string) =>
  void navigateToBasicModal({ children }, guardKey)

/**
 * Closes the form for a reading, and the keyboard first: otherwise the keyboard would stay until the modal has disappeared.
 */
export const dismissForm = (id: ModalId) => {
  hideKeyboard()
  return modalDismisser(id)()
}

export const dismissAddBloodPressureModal = () => dismissForm(ADD_BLOOD_PRESSURE_ID)
export const dismissAddDailyLogModal = () => dismissForm(ADD_DAILY_LOG_ID)
export const dismissAddGlucoseModal = () => dismissForm(ADD_GLUCOSE_ID)
export const dismissAddKetonesModal = () => dismissForm(ADD_KETONES_ID)
export const dismissAddWeightModal = () => dismissForm(ADD_WEIGHT_ID)

export const dismissBasicModal = modalDismisser(BASIC_MODAL_ID)
export const dismissBehavioralRoviviScreenerModal = modalDismisser(BEHAVIORAL_ROVIVI_SCREENER_ID)
export const dismissBiometricsMessagesModal = modalDismisser(BIOMETRICS_MESSAGES_MODAL_ID)
export const dismissContentPageModal = modalDismisser(CONTENT_PAGE_ID)
export const dismissCourseDetails = modalDismisser(COURSE_DETAILS_MODAL_ID)
export const dismissEligibilityModal = modalDismisser(ELIGIBILITY_MODAL_ID)
export const dismissGlucoseGuidanceModal = modalDismisser(GLUCOSE_GUIDANCE_MODAL_ID)
export const dismissInsightFeedbackModal = modalDismisser(INSIGHT_FEEDBACK_MODAL_ID)
export const dismissLoadingLoginModal = modalDismisser(LOADING_LOGIN_MODAL_ID)
export const dismissPersonalNoteInfo = modalDismisser(PERSONAL_NOTE_INFO_MODAL_ID)
export const dismissPushNotifcationsPermissionModal = modalDismisser(PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID)
export const dismissReflectionModal = modalDismisser(REFLECTION_MODAL_ID)
export const dismissReflectionResponseModal = modalDismisser(REFLECTION_RESPONSE_MODAL_ID)
export const dismissStageDetails = modalDismisser(STAGE_DETAILS_MODAL_ID)
export const dismissStarterKitModal = modalDismisser(STARTER_KIT_MODAL_ID)
export const dismissTreatmentJourney = modalDismisser(TREATMENT_JOURNEY_MODAL_ID)
export const dismissUniversalAchievementModal = modalDismisser(UNIVERSAL_ACHIEVEMENT_MODAL_ID)
export const dismissZeltoMeterConnectingModal = modalDismisser(ZELTO_METER_CONNECTING_MODAL_ID)
export const dismissZeltoMeterDeletingModal = modalDismisser(ZELTO_METER_DELETING_MODAL_ID)
export const dismissZeltoMeterSyncSuccessModal = modalDismisser(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

/** Closes the treatment journey, and first the modals that it may have opened. */
export const dismissAllTJModals = async () => {
  for (const dismiss of [dismissBasicModal, dismissCourseDetails, dismissStageDetails])
    // The promise rejects if the modal isn't open.
    await dismiss().catch(() => {})
  return dismissTreatmentJourney()
}
