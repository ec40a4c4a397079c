import { type ButtonProps } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type Coverage } from '@zelto/wire/insurance'
import { createContext, useContext } from 'react'
import {
  BI_APPLICATION_LOCATION,
  FINAL_STEPS_LOCATION,
  type Location,
  STAND_ALONE_LOCATION,
} from './constants'
import { type IsSame, isSameText, isStored } from './readers'
import { Stage } from './Stage'

/** What the first form says. */
interface EntryTexts {
  title: MessageDescriptor
  above: MessageDescriptor[]
  /** Below its fields. */
  below: MessageDescriptor[]
}

interface Entry {
  isDTP?: boolean
  epLocation?: Location
  coverage: Coverage
}

/** A button's label, and the name by which its presses are reported. */
export interface ResultButton {
  label: MessageDescriptor
  event: string
}

/** All that differs between the two versions of the check. */
export interface Version {
  /** Whether it begins anew for another client. */
  followsClient: boolean
  /** How names and ids are compared. */
  isSame: IsSame
  /** After the first form a direct-to-patient applicant skips the rest, or else goes on. */
  skipsAfterEntry: boolean
  /** Whether a screen that gets other data is reported as seen again. */
  repeatsPageViews: boolean

  /** By whether the applicant comes directly. */
  entry: { direct: EntryTexts; enterprise: EntryTexts }
  /** Whether applicants who come directly have to let the insurance pay the programme. */
  asksConsent: boolean
  canSkipEntry: (entry: Entry) => boolean
  groupHint: MessageDescriptor
  /** Whether any text can be the insurer, or only one of those that are offered. */
  takesAnyInsurer: boolean
  correctionsTitle: MessageDescriptor
  /** Stands above what was entered, once the insurer has refused it. */
  enteredTitle?: MessageDescriptor
  timeoutText: (epLocation: Location | undefined) => MessageDescriptor

  /** The results that nobody has to confirm within the health history. */
  passesOn: Stage[]
  /** The button of a result, if it has one there. `event` is what the newer version reports. */
  resultButton: (epLocation: Location | undefined, event: string) => ResultButton | undefined

  /** That of the main buttons. */
  intent: ButtonProps['intent']
  /** Of the drawing of a covered card, if it has a size of its own. */
  drawingSize?: { width: number; height: number }
  /** The newer look: a card with smaller texts and wider fields. */
  isCard: boolean
}

const plainEntry: EntryTexts = {
  title: messages.insuranceFormHeader,
  above: [messages.primaryInsuranceEntry],
  below: [],
}

const BACK: ResultButton = { label: messages.back, event: 'Back' }
const NEXT: ResultButton = { label: messages.next, event: 'Next' }
const BUTTONS: Partial<Record<Location, ResultButton>> = {
  [FINAL_STEPS_LOCATION]: BACK,
  [BI_APPLICATION_LOCATION]: NEXT,
}

export const version1: Version = {
  followsClient: false,
  isSame: isSameText,
  skipsAfterEntry: true,
  repeatsPageViews: false,

  entry: {
    direct: { ...plainEntry, below: [messages.newInsuranceCoverage, messages.insuranceDisclaimer] },
    enterprise: plainEntry,
  },
  asksConsent: false,
  canSkipEntry: ({ isDTP, epLocation, coverage }) =>
    epLocation !== STAND_ALONE_LOCATION &&
    (!!isDTP || epLocation === BI_APPLICATION_LOCATION || isStored(coverage)),
  groupHint: messages.optional,
  takesAnyInsurer: true,
  correctionsTitle: messages.possibleUpdates,
  timeoutText: epLocation =>
    epLocation === FINAL_STEPS_LOCATION || epLocation === STAND_ALONE_LOCATION
      ? messages.verifyingCoverageParagraph
      : messages.timeoutCoverage,

  passesOn: [Stage.ELIGIBLE, Stage.INELIGIBLE, Stage.TIMEOUT],
  resultButton: epLocation => epLocation && BUTTONS[epLocation],

  intent: 'primary',
  isCard: false,
}

export const version2: Version = {
  followsClient: true,
  isSame: Object.is,
  skipsAfterEntry: false,
  repeatsPageViews: true,

  entry: {
    direct: {
      title: messages.letsSeeIfCovered,
      above: [messages.whenYouSubmitInfo, messages.ifNotCovered],
      below: [],
    },
    enterprise: {
      title: messages.goodNews,
      above: [messages.zeltoIsOffered],
      below: [messages.noCostToApplyEnterprise],
    },
  },
  asksConsent: true,
  canSkipEntry: ({ isDTP }) => !!isDTP,
  groupHint: messages.insuranceGroupInputHelperText,
  takesAnyInsurer: false,
  correctionsTitle: messages.letsCheckInsurance,
  enteredTitle: messages.insuranceFormHeader,
  timeoutText: () => messages.timeoutCoverage,

  passesOn: [Stage.TIMEOUT],
  resultButton: (_, event) => ({ ...NEXT, event }),

  intent: 'secondary',
  drawingSize: { width: 184, height: 126 },
  isCard: true,
}

/** Tells the screens to which version they belong. */
export const VersionContext = createContext(version2)
export const useVersion = () => useContext(VersionContext)
