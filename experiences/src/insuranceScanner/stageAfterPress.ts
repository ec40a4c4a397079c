import { Stage } from './Stage'

/** The buttons and links that open another screen. `noCard` is the link "I do not have my insurance card". */
export type Press = 'continue' | 'back' | 'noCard' | 'skip'

/** The part of the scanner's state that decides where a press leads. */
export interface ScreenState {
  stage: Stage
  isPhone: boolean
  /**
   * Whether the person has been on the form for typed data (`MANUAL`), since they have no card or the website has forced it.
   * Such a person can scan a card after all only if the website stops forcing the form. "Back" then leads to the form, which
   * now contains the scanned data.
   */
  hasSwitchedToManual: boolean
}

/** Returns the screen that a press opens. A press that isn't in the table changes nothing. */
export const stageAfterPress = (
  { stage, isPhone, hasSwitchedToManual }: ScreenState,
  press: Press,
): Stage => {
  const stages: Partial<Record<Stage, Partial<Record<Press, Stage>>>> = {
    [Stage.INITIAL]: { continue: isPhone ? Stage.CAPTURE : Stage.SMS, noCard: Stage.MANUAL },
    [Stage.SMS]: { noCard: Stage.MANUAL },
    [Stage.CAPTURE]: { noCard: Stage.MANUAL },
    [Stage.SCANNERTROUBLE]: { back: Stage.CAPTURE, continue: Stage.MANUAL },
    [Stage.PRIMARY]: { back: hasSwitchedToManual ? Stage.MANUAL : Stage.CAPTURE },
    [Stage.MANUAL]: { skip: Stage.CONFIRMATION },
  }
  return stages[stage]?.[press] ?? stage
}

/** The presses by which somebody decides to type the data instead of scanning the card, each with its screen. */
const SWITCHES_TO_MANUAL: Partial<Record<Stage, Press>> = {
  [Stage.INITIAL]: 'noCard',
  [Stage.CAPTURE]: 'noCard',
  [Stage.SCANNERTROUBLE]: 'continue',
}

/**
 * Whether a website is told that the person types the data instead of scanning the card. The same link on `SMS` isn't
 * reported.
 */
export const isSwitchToManual = (stage: Stage, press: Press) => SWITCHES_TO_MANUAL[stage] === press
