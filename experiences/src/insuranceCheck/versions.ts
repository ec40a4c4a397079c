import { type ButtonProps } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type Coverage } from '@zelto/wire/insurance'
import { createContext, useContext } from 'react'
import { type LastStage } from './checkState'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, ON_ITS_OWN, type Place } from './places'
import { type IsSame, isSameText, isStored } from './readers'

/** What the first form says. */
interface FormTexts {
  title: MessageDescriptor
  aboveFields: MessageDescriptor[]
  belowFields: MessageDescriptor[]
}

/** The button on the last screen, with which the person leaves the check. */
interface ResultButton {
  label: MessageDescriptor
  /** The name by which its presses are reported. */
  event: string
  width?: 'wide'
}

/** All that differs between the two versions of the check. */
export interface Version {
  /** Whether the check loads all anew when the website gives it another client. */
  reloadsWithClient: boolean
  /** Compares the names and ids of insurers and deployments. */
  isSame: IsSame
  /** Whether a screen that gets other data is reported as seen again. */
  repeatsPageViews: boolean

  /** For people who come by themselves (`isDTP`), and for those of an employer or a health plan. */
  formTexts: { direct: FormTexts; enterprise: FormTexts }
  /** Whether people who come by themselves have to let the insurance pay the programme. */
  asksConsent: boolean
  /** Whether the first form has the button "Skip". */
  hasSkipButton: (form: { isDTP: boolean; epLocation?: Place; coverage: Coverage }) => boolean
  /**
   * People who come by themselves don't wait for the insurer once they have sent the first form. Whether that counts as "Skip"
   * for the website.
   */
  skipsAfterForm: boolean
  groupHint: MessageDescriptor
  /** Whether any text can be the insurer, or only one of those that are offered. */
  takesAnyInsurer: boolean
  correctionsTitle: MessageDescriptor
  /** Stands above what was entered, once the insurer has refused it. */
  enteredTitle?: MessageDescriptor
  unansweredText: (epLocation: Place | undefined) => MessageDescriptor

  /** The results after which nobody has to press a button within the health history: the website goes on at once. */
  needsNoPress: LastStage[]
  /** The older version only has a button at some places. */
  resultButton: (result: LastStage, epLocation: Place | undefined) => ResultButton | undefined

  /** The colour of the main buttons. */
  intent: ButtonProps['intent']
  /** Of the drawing on the screen for people who are covered. Without it, the drawing has its own size. */
  drawingSize?: { width: number; height: number }
  /** Whether the check is a white panel, with smaller texts and wider fields, or stands in the page as it is. */
  isPanel: boolean
}

const plainForm: FormTexts = {
  title: messages.insuranceFormHeader,
  aboveFields: [messages.primaryInsuranceEntry],
  belowFields: [],
}

const NEXT: ResultButton = { label: messages.next, event: 'Next' }

const OLDER_BUTTONS: Partial<Record<Place, ResultButton>> = {
  [IN_FINAL_STEPS]: { label: messages.back, event: 'Back' },
  [IN_BASIC_INFORMATION]: NEXT,
}
const NEWER_BUTTONS: Record<LastStage, ResultButton> = {
  eligible: { ...NEXT, event: 'Continue', width: 'wide' },
  unsettled: { ...NEXT, width: 'wide' },
  unanswered: NEXT,
}

/** `EligibilityCheckExperience` */
export const version1: Version = {
  reloadsWithClient: false,
  isSame: isSameText,
  repeatsPageViews: false,

  formTexts: {
    direct: { ...plainForm, belowFields: [messages.newInsuranceCoverage, messages.insuranceDisclaimer] },
    enterprise: plainForm,
  },
  asksConsent: false,
  hasSkipButton: ({ isDTP, epLocation, coverage }) =>
    epLocation !== ON_ITS_OWN && (!!isDTP || epLocation === IN_BASIC_INFORMATION || isStored(coverage)),
  skipsAfterForm: true,
  groupHint: messages.optional,
  takesAnyInsurer: true,
  correctionsTitle: messages.possibleUpdates,
  unansweredText: epLocation =>
    epLocation === IN_FINAL_STEPS || epLocation === ON_ITS_OWN
      ? messages.verifyingCoverageParagraph
      : messages.timeoutCoverage,

  needsNoPress: ['eligible', 'unsettled', 'unanswered'],
  resultButton: (_, epLocation) => epLocation && OLDER_BUTTONS[epLocation],

  intent: 'primary',
  isPanel: false,
}

/** `EligibilityCheckExperienceV2` */
export const version2: Version = {
  reloadsWithClient: true,
  isSame: Object.is,
  repeatsPageViews: true,

  formTexts: {
    direct: {
      title: messages.letsSeeIfCovered,
      aboveFields: [messages.whenYouSubmitInfo, messages.ifNotCovered],
      belowFields: [],
    },
    enterprise: {
      title: messages.goodNews,
      aboveFields: [messages.zeltoIsOffered],
      belowFields: [messages.noCostToApplyEnterprise],
    },
  },
  asksConsent: true,
  hasSkipButton: ({ isDTP }) => isDTP,
  skipsAfterForm: false,
  groupHint: messages.insuranceGroupInputHelperText,
  takesAnyInsurer: false,
  correctionsTitle: messages.letsCheckInsurance,
  enteredTitle: messages.insuranceFormHeader,
  unansweredText: () => messages.timeoutCoverage,

  needsNoPress: ['unanswered'],
  resultButton: result => NEWER_BUTTONS[result],

  intent: 'secondary',
  drawingSize: { width: 184, height: 126 },
  isPanel: true,
}

/** Tells the screens to which version they belong. */
export const VersionContext = createContext(version2)
export const useVersion = () => useContext(VersionContext)
