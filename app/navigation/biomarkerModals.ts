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
import { openModal } from './operations'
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
import { type Props, type PropsOf } from './screenProps'

/** The forms for all kinds of readings have the same properties. */
type FormProps = PropsOf<typeof ADD_GLUCOSE_ID>

/** Opens the form for a kind of reading by its path, such as "glucose". Does nothing for other paths. */
export const navigateToAddBiomarkerModalUsingBiomarkerPath = (path: string, passProps?: FormProps) => {
  const biomarker = Object.values(BIOMARKERS).find(({ formId }) => formId === `/${path}`)
  return biomarker && openModal(biomarker.formId, passProps)
}

/** Opens the form for a kind of reading by the type of the task that asks for it. Does nothing for other tasks. */
export const navigateToAddBiomarkerModalUsingTaskType = (taskType: string, passProps?: FormProps) => {
  const biomarker = Object.values(BIOMARKERS).find(each => each.taskType === taskType)
  return biomarker && openModal(biomarker.formId, passProps)
}

/** What opens after a reading: a question, guidance or a badge, in most cases as the back end asks for it. */
export interface ResponseModalTarget {
  /** The id of a modal, or any other target for the router. */
  location: string
  passProps?: Props
  /** Whether the reading may be dangerous: glucose that is low, or above 400. */
  isUrgent?: boolean
}

/** The app's own guidance for a dangerous glucose value, for when the back end has sent none. */
export const glucoseGuidance = (danger: GlucoseDanger): ResponseModalTarget => ({
  location: GLUCOSE_GUIDANCE_MODAL_ID,
  passProps: { danger },
})

/** The danger that the app's own guidance is about. Undefined if that modal isn't open. */
export const shownGlucoseGuidance = () => propsOfModal(GLUCOSE_GUIDANCE_MODAL_ID)?.danger

/**
 * Opens the app's own guidance for a dangerous glucose value on top of all modals. If it is there already, it only gets the new
 * properties.
 */
const openGlucoseGuidance = (passProps?: Props) => {
  if (openModalIds().at(-1) === GLUCOSE_GUIDANCE_MODAL_ID) {
    updateProps(GLUCOSE_GUIDANCE_MODAL_ID, { ...passProps, renewedAt: Date.now() })
    return
  }
  // If the guidance is open below another modal, it closes there first.
  void dismissGlucoseGuidanceModal()
  void navigateToGlucoseGuidanceModal(passProps)
}

/** The functions that open the app's own modals. The router opens all other locations. */
const MODAL_OPENERS: Partial<Record<string, (passProps?: Props) => unknown>> = {
  [GLUCOSE_GUIDANCE_MODAL_ID]: openGlucoseGuidance,
  [REFLECTION_MODAL_ID]: navigateToReflectionModal,
  [REFLECTION_RESPONSE_MODAL_ID]: navigateToReflectionResponseModal,
  [UNIVERSAL_ACHIEVEMENT_MODAL_ID]: navigateToUniversalAchievementModal,
  [BIOMETRICS_MESSAGES_MODAL_ID]: navigateToBiometricsMessagesModal,
  [STRUCTURED_CHAT_MODAL_ID]: navigateToStructuredChatModal,
  [ZELTO_METER_SYNC_SUCCESS_MODAL_ID]: navigateToZeltoMeterSyncSuccessModal,
}

/**
 * Whether a response is important enough to close a web page, although the person loses what they have typed there. Questions
 * are, even after a harmless reading, because the guidance that follows depends on the answer.
 */
const mayCloseWebPage = ({ location, isUrgent }: ResponseModalTarget) =>
  isUrgent || location === GLUCOSE_GUIDANCE_MODAL_ID || location === REFLECTION_MODAL_ID

/** Opens what follows a reading. Overlays lie above all modals and would hide it, so they close first if it is important. */
export const navigateToBiomarkerResponseModal = (response: ResponseModalTarget) => {
  const { location, passProps } = response
  if (modalKindOf(location).mustBeRead) {
    void dismissAddBiomarkerMenuOverlay()
    void dismissImageModalOverlay()
    void dismissVideoOverlay()
  }
  if (mayCloseWebPage(response)) void dismissInAppWebBrowserOverlay()

  const open = MODAL_OPENERS[location]
  if (open) void open(passProps)
  else navigateTo({ id: location, passProps })
}
