import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ReactNode } from 'react'
import { type ModalId } from './modalTable'
import { dismissesModal, openModal, opensModal, type PropsOf } from './operations'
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

export const navigateToAddBloodPressureModal = opensModal(ADD_BLOOD_PRESSURE_ID)
export const navigateToAddDailyLogModal = opensModal(ADD_DAILY_LOG_ID)
export const navigateToAddGlucoseModal = opensModal(ADD_GLUCOSE_ID)
export const navigateToAddKetonesModal = opensModal(ADD_KETONES_ID)
export const navigateToAddWeightModal = opensModal(ADD_WEIGHT_ID)
export const navigateToBehavioralRoviviScreenerModal = opensModal(BEHAVIORAL_ROVIVI_SCREENER_ID)
export const navigateToBiometricsMessagesModal = opensModal(BIOMETRICS_MESSAGES_MODAL_ID)
export const navigateToCanNotFindLabModal = opensModal(CAN_NOT_FIND_LAB_MODAL_ID)
export const navigateToContentPageModal = opensModal(CONTENT_PAGE_ID)
export const navigateToCourseDetails = opensModal(COURSE_DETAILS_MODAL_ID)
export const navigateToDebugMenu = opensModal(DEBUG_MENU_SCREEN_ID)
export const navigateToEligibilityModal = opensModal(ELIGIBILITY_MODAL_ID)
export const navigateToGlucoseGuidanceModal = opensModal(GLUCOSE_GUIDANCE_MODAL_ID)
export const navigateToGlucoseReadingTypes = opensModal(GLUCOSE_READING_TYPES_MODAL_ID)
export const navigateToHelpCenterModal = opensModal(ZENDESK_SCREEN_ID)
export const navigateToInfoModal = opensModal(INFO_MODAL_ID)
export const navigateToInsightFeedbackModal = opensModal(INSIGHT_FEEDBACK_MODAL_ID)
export const navigateToLoadingLoginModal = opensModal(LOADING_LOGIN_MODAL_ID)
export const navigateToPersonalNoteInfoModal = opensModal(PERSONAL_NOTE_INFO_MODAL_ID)
export const navigateToPushNotifcationsPermissionModal = opensModal(PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID)
export const navigateToReflectionModal = opensModal(REFLECTION_MODAL_ID)
export const navigateToReflectionResponseModal = opensModal(REFLECTION_RESPONSE_MODAL_ID)
export const navigateToStageDetails = opensModal(STAGE_DETAILS_MODAL_ID)
export const navigateToStarterKit = opensModal(STARTER_KIT_MODAL_ID)
export const navigateToStructuredChatModal = opensModal(STRUCTURED_CHAT_MODAL_ID)
export const navigateToTreatmentJourney = opensModal(TREATMENT_JOURNEY_MODAL_ID)
export const navigateToTreatmentJourneyFeedbackModal = opensModal(TREATMENT_JOURNEY_FEEDBACK_MODAL_ID)
export const navigateToUniversalAchievementModal = opensModal(UNIVERSAL_ACHIEVEMENT_MODAL_ID)
export const navigateToZeltoMeterConnectingModal = opensModal(ZELTO_METER_CONNECTING_MODAL_ID)
export const navigateToZeltoMeterDeletingModal = opensModal(ZELTO_METER_DELETING_MODAL_ID)
export const navigateToZeltoMeterSyncOfflineModal = opensModal(ZELTO_METER_SYNC_OFFLINE_MODAL_ID)
export const navigateToZeltoMeterSyncSuccessModal = opensModal(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

/** Callers that open different contents give keys of their own, so that the guard doesn't take one for the other. */
export const navigateToBasicModal = (passProps?: PropsOf<typeof BASIC_MODAL_ID>, guardKey?: string) =>
  openModal(BASIC_MODAL_ID, passProps, guardKey)

export const navigateToActionDetails = (children: ReactNode, guardKey?: string) =>
  void navigateToBasicModal({ children }, guardKey)

/** Closes the form for a reading. The keyboard would otherwise stay open until the modal has closed. */
export const dismissForm = (id: ModalId) => {
  hideKeyboard()
  return dismissesModal(id)()
}

export const dismissAddBloodPressureModal = () => dismissForm(ADD_BLOOD_PRESSURE_ID)
export const dismissAddDailyLogModal = () => dismissForm(ADD_DAILY_LOG_ID)
export const dismissAddGlucoseModal = () => dismissForm(ADD_GLUCOSE_ID)
export const dismissAddKetonesModal = () => dismissForm(ADD_KETONES_ID)
export const dismissAddWeightModal = () => dismissForm(ADD_WEIGHT_ID)

export const dismissBasicModal = dismissesModal(BASIC_MODAL_ID)
export const dismissBehavioralRoviviScreenerModal = dismissesModal(BEHAVIORAL_ROVIVI_SCREENER_ID)
export const dismissBiometricsMessagesModal = dismissesModal(BIOMETRICS_MESSAGES_MODAL_ID)
export const dismissContentPageModal = dismissesModal(CONTENT_PAGE_ID)
export const dismissCourseDetails = dismissesModal(COURSE_DETAILS_MODAL_ID)
export const dismissEligibilityModal = dismissesModal(ELIGIBILITY_MODAL_ID)
export const dismissGlucoseGuidanceModal = dismissesModal(GLUCOSE_GUIDANCE_MODAL_ID)
export const dismissInsightFeedbackModal = dismissesModal(INSIGHT_FEEDBACK_MODAL_ID)
export const dismissLoadingLoginModal = dismissesModal(LOADING_LOGIN_MODAL_ID)
export const dismissPersonalNoteInfo = dismissesModal(PERSONAL_NOTE_INFO_MODAL_ID)
export const dismissPushNotifcationsPermissionModal = dismissesModal(PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID)
export const dismissReflectionModal = dismissesModal(REFLECTION_MODAL_ID)
export const dismissReflectionResponseModal = dismissesModal(REFLECTION_RESPONSE_MODAL_ID)
export const dismissStageDetails = dismissesModal(STAGE_DETAILS_MODAL_ID)
export const dismissStarterKitModal = dismissesModal(STARTER_KIT_MODAL_ID)
export const dismissTreatmentJourney = dismissesModal(TREATMENT_JOURNEY_MODAL_ID)
export const dismissUniversalAchievementModal = dismissesModal(UNIVERSAL_ACHIEVEMENT_MODAL_ID)
export const dismissZeltoMeterConnectingModal = dismissesModal(ZELTO_METER_CONNECTING_MODAL_ID)
export const dismissZeltoMeterDeletingModal = dismissesModal(ZELTO_METER_DELETING_MODAL_ID)
export const dismissZeltoMeterSyncSuccessModal = dismissesModal(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

/** Closes the treatment journey with everything that it has opened. Those that aren't open don't matter. */
export const dismissAllTJModals = async () => {
  for (const dismiss of [dismissBasicModal, dismissCourseDetails, dismissStageDetails])
    await dismiss().catch(() => {})
  return dismissTreatmentJourney()
}
