import { openModalIds, propsOfModal, updateProps } from '@zelto/platform/navigation'
import { BIOMARKERS } from '../readings/biomarkers'
import { type GlucoseDanger } from '../readings/QueuedReading'
import {
  dismissGlucoseGuidanceModal,
  navigateToBiometricsMessagesModal,
  navigateToGlucoseGuidanceModal,
  navigateToReflectionModal,
  navigateToReflectionResponseModal,
  navigateToStructuredChatModal,
  navigateToUniversalAchievementModal,
  navigateToZeltoMeterSyncSuccessModal,
} from './modals'
import { modalKindOf } from './modalTable'
import { openModal, type Props, type PropsOf } from './operations'
import {
  dismissAddBiomarkerMenuOverlay,
  dismissImageModalOverlay,
  dismissInAppWebBrowserOverlay,
  dismissVideoOverlay,
} from './overlays'
import { navigateTo } from './router'
import {
  type ADD_GLUCOSE_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
  GLUCOSE_GUIDANCE_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
} from './screenIds'

/** All forms for readings take the same. */
type FormProps = PropsOf<typeof ADD_GLUCOSE_ID>

/** Opens the form for a reading. Does nothing for any other path. */
export const navigateToAddBiomarkerModalUsingBiomarkerPath = (path: string, passProps?: FormProps) => {
  const found = Object.values(BIOMARKERS).find(({ formId }) => formId === `/${path}`)
  return found && openModal(found.formId, passProps)
}

export const navigateToAddBiomarkerModalUsingTaskType = (taskType: string, passProps?: FormProps) => {
  const found = Object.values(BIOMARKERS).find(each => each.taskType === taskType)
  return found && openModal(found.formId, passProps)
}

/** A page that opens after a reading: one of the app's screens, or any place that the router finds. */
export interface ResponseModalTarget {
  location: string
  passProps?: Props
  /** Whether it may be about glucose that is low, or above 400. Then it closes a web page that would hide it. */
  isUrgent?: boolean
}

/** The app's own guidance for a dangerous value. It stands in where the programme doesn't say what to do. */
export const glucoseGuidance = (danger: GlucoseDanger): ResponseModalTarget => ({
  location: GLUCOSE_GUIDANCE_MODAL_ID,
  passProps: { danger },
})

/** The danger that the app's own guidance is about, if it is open. */
export const shownGlucoseGuidance = () => propsOfModal(GLUCOSE_GUIDANCE_MODAL_ID)?.danger

/** Opens the app's own guidance, once for all readings: if it is open, it says from now on what the newest one needs. */
const openGlucoseGuidance = (passProps?: Props) => {
  if (openModalIds().at(-1) === GLUCOSE_GUIDANCE_MODAL_ID) {
    updateProps(GLUCOSE_GUIDANCE_MODAL_ID, { ...passProps, renewedAt: Date.now() })
    return
  }
  // Below another page nobody would read it, so it opens anew.
  void dismissGlucoseGuidanceModal()
  void navigateToGlucoseGuidanceModal(passProps)
}

/** How the app's own screens are opened. */
const RESPONSES: Partial<Record<string, (passProps?: Props) => unknown>> = {
  [GLUCOSE_GUIDANCE_MODAL_ID]: openGlucoseGuidance,
  [REFLECTION_MODAL_ID]: navigateToReflectionModal,
  [REFLECTION_RESPONSE_MODAL_ID]: navigateToReflectionResponseModal,
  [UNIVERSAL_ACHIEVEMENT_MODAL_ID]: navigateToUniversalAchievementModal,
  [BIOMETRICS_MESSAGES_MODAL_ID]: navigateToBiometricsMessagesModal,
  [STRUCTURED_CHAT_MODAL_ID]: navigateToStructuredChatModal,
  [ZELTO_METER_SYNC_SUCCESS_MODAL_ID]: navigateToZeltoMeterSyncSuccessModal,
}

/** The app's own guidance for a dangerous value, and questions: only the answer to one leads to guidance. */
const ALWAYS_URGENT = [GLUCOSE_GUIDANCE_MODAL_ID, REFLECTION_MODAL_ID]

/**
 * Opens a page after a reading. Some windows lie above all modals and would hide it, so they close first:
 *
 * | the window                                  | closes for                                                 |
 * | ------------------------------------------- | ---------------------------------------------------------- |
 * | the menu for readings, a picture or a video | each question and all guidance                             |
 * | a web page from outside                     | only what is urgent: what is typed into the page gets lost |
 */
export const navigateToBiomarkerResponseModal = ({ location, passProps, isUrgent }: ResponseModalTarget) => {
  if (modalKindOf(location).isGuidance) {
    void dismissAddBiomarkerMenuOverlay()
    void dismissImageModalOverlay()
    void dismissVideoOverlay()
  }
  if (isUrgent || ALWAYS_URGENT.includes(location)) void dismissInAppWebBrowserOverlay()

  const open = RESPONSES[location]
  if (open) void open(passProps)
  else navigateTo({ id: location, passProps })
}
