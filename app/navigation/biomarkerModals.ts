import { openModalIds, updateProps } from '@zelto/platform/navigation'
import { dangerOf, type KnownValue } from '../readings/KnownValue'
import { type GlucoseDanger, type GlucoseValue } from '../readings/QueuedReading'
import {
  navigateToBiometricsMessagesModal,
  navigateToGlucoseGuidanceModal,
  navigateToReflectionModal,
  navigateToReflectionResponseModal,
  navigateToStructuredChatModal,
  navigateToUniversalAchievementModal,
  navigateToZeltoMeterSyncSuccessModal,
} from './modals'
import { modalKindOf } from './modalTable'
import { dismissAddBiomarkerMenuOverlay, dismissImageModalOverlay, dismissVideoOverlay } from './overlays'
import { navigateTo } from './router'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  GLUCOSE_GUIDANCE_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
} from './screenIds'
import { type Props } from './screenProps'

/** What opens after a reading: a question, guidance or a badge, in most cases as the back end asks for it. */
export interface ResponseModalTarget {
  /** The id of a modal, or any other target for the router. */
  location: string
  passProps?: Props
}

/** What the app's own guidance is about. */
export interface GlucoseGuidanceProps {
  danger?: GlucoseDanger
  /** The value that is low or too high. Earlier versions of the app have stored guidance with several or without. */
  values?: GlucoseValue[]
}

/** The app's own guidance for a value, for when the back end has sent none. Undefined if the value isn't dangerous. */
export const ownGuidanceAbout = (known: KnownValue): ResponseModalTarget | undefined => {
  const danger = dangerOf(known)
  if (danger === 'none') return undefined
  const { value, measuredAt: occurred_on } = known
  return { location: GLUCOSE_GUIDANCE_MODAL_ID, passProps: { danger, values: [{ value, occurred_on }] } }
}

/** Opens the app's own guidance for a dangerous value. If it is on top already, it only gets the new properties. */
const openGlucoseGuidance = (passProps: GlucoseGuidanceProps = {}) => {
  if (openModalIds().at(-1) === GLUCOSE_GUIDANCE_MODAL_ID)
    updateProps(GLUCOSE_GUIDANCE_MODAL_ID, { ...passProps })
  else void navigateToGlucoseGuidanceModal(passProps)
}

/**
 * Modals that open without the router. The router would close any open web page first, but here that depends on what they are about
 * (`actions/readings/showGuidance.ts`).
 */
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
 * Opens what follows a reading. Overlays, such as the menu for new readings, lie above all modals and would hide it. So they close first
 * if it has to be read.
 */
export const navigateToBiomarkerResponseModal = ({ location, passProps }: ResponseModalTarget) => {
  if (modalKindOf(location).mustBeRead) {
    void dismissAddBiomarkerMenuOverlay()
    void dismissImageModalOverlay()
    void dismissVideoOverlay()
  }

  const open = MODAL_OPENERS[location]
  if (open) void open(passProps)
  else navigateTo({ id: location, passProps })
}
