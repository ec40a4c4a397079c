import { Stage } from './Stage'

/** The buttons and links that open another screen. */
export type Press = 'continue' | 'back' | 'noCard' | 'skip'

/** The part of the scanner's state that decides where a press leads. */
export interface ScreenState {
  stage: Stage
  isPhone: boolean
  /**
   * Whether the person has been on the form for typed data, since they have no card or the website has forced it. The form
   * leads to the end of the flow. So this matters only if the website stops forcing it, and the person scans a card after
   * all.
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
