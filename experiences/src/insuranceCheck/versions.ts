import { type ButtonProps } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type Coverage } from '@zelto/wire/insurance'
import { createContext, useContext } from 'react'
import { type Stage } from './checkState'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, ON_ITS_OWN, type Place } from './places'
import { type IsSame, isSameText, isStored } from './readers'

/** What the first form says. */
interface FormTexts {
  title: MessageDescriptor
  aboveFields: MessageDescriptor[]
  belowFields: MessageDescriptor[]
}

/** A button's label, and the name by which its presses are reported. */
export interface ResultButton {
  label: MessageDescriptor
  event: string
}

/** All that differs between the two versions of the check. */
export interface Version {
  /** Whether it loads its data anew if the website gives it another client. */
  followsClient: boolean
  /** Whether names and ids are the same. */
  isSame: IsSame
  /** Whether a screen that gets other data is reported as seen again. */
  repeatsPageViews: boolean

  /** For people who come by themselves (`isDTP`), and for those of an employer or a health plan. */
  formTexts: { direct: FormTexts; enterprise: FormTexts }
  /** Whether people who come by themselves have to let the insurance pay the programme. */
  asksConsent: boolean
  /** Whether the first form has the button "Skip". */
  hasSkipButton: (form: { isDTP: boolean; epLocation?: Place; coverage: Coverage }) => boolean
  /** Which of the website's functions is called once people who come by themselves have sent the first form. */
  callAfterForm: 'onSkip' | 'onContinue'
  groupHint: MessageDescriptor
  /** Whether any text can be the insurer, or only one of those that are offered. */
  takesAnyInsurer: boolean
  correctionsTitle: MessageDescriptor
  /** Stands above what was entered, once the insurer has refused it. */
  enteredTitle?: MessageDescriptor
  unansweredText: (epLocation: Place | undefined) => MessageDescriptor

  /** The results that nobody has to confirm within the health history: the website goes on at once. */
  unconfirmed: Stage[]
  /** The button of a result, if it has one there. `event` is what the newer version reports. */
  resultButton: (epLocation: Place | undefined, event: string) => ResultButton | undefined

  /** That of the main buttons. */
  intent: ButtonProps['intent']
  /** Of the drawing of a covered card, if it has a size of its own. */
  drawingSize?: { width: number; height: number }
  /** Whether the check is a card with smaller texts and wider fields, or stands in the page as it is. */
  isCard: boolean
}

const plainForm: FormTexts = {
  title: messages.insuranceFormHeader,
  aboveFields: [messages.primaryInsuranceEntry],
  belowFields: [],
}

const BACK: ResultButton = { label: messages.back, event: 'Back' }
const NEXT: ResultButton = { label: messages.next, event: 'Next' }
const BUTTONS: Partial<Record<Place, ResultButton>> = {
  [IN_FINAL_STEPS]: BACK,
  [IN_BASIC_INFORMATION]: NEXT,
}

/** `EligibilityCheckExperience` */
export const version1: Version = {
  followsClient: false,
  isSame: isSameText,
  repeatsPageViews: false,

  formTexts: {
    direct: { ...plainForm, belowFields: [messages.newInsuranceCoverage, messages.insuranceDisclaimer] },
    enterprise: plainForm,
  },
  asksConsent: false,
  hasSkipButton: ({ isDTP, epLocation, coverage }) =>
    epLocation !== ON_ITS_OWN && (!!isDTP || epLocation === IN_BASIC_INFORMATION || isStored(coverage)),
  callAfterForm: 'onSkip',
  groupHint: messages.optional,
  takesAnyInsurer: true,
  correctionsTitle: messages.possibleUpdates,
  unansweredText: epLocation =>
    epLocation === IN_FINAL_STEPS || epLocation === ON_ITS_OWN
      ? messages.verifyingCoverageParagraph
      : messages.timeoutCoverage,

  unconfirmed: ['eligible', 'unsettled', 'unanswered'],
  resultButton: epLocation => epLocation && BUTTONS[epLocation],

  intent: 'primary',
  isCard: false,
}

/** `EligibilityCheckExperienceV2` */
export const version2: Version = {
  followsClient: true,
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
  callAfterForm: 'onContinue',
  groupHint: messages.insuranceGroupInputHelperText,
  takesAnyInsurer: false,
  correctionsTitle: messages.letsCheckInsurance,
  enteredTitle: messages.insuranceFormHeader,
  unansweredText: () => messages.timeoutCoverage,

  unconfirmed: ['unanswered'],
  resultButton: (_, event) => ({ ...NEXT, event }),

  intent: 'secondary',
  drawingSize: { width: 184, height: 126 },
  isCard: true,
}

/** Tells the screens to which version they belong. */
export const VersionContext = createContext(version2)
export const useVersion = () => useContext(VersionContext)
