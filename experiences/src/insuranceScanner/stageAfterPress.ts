import { Stage } from './Stage'

/** The buttons and links that open another screen. */
export type Press = 'continue' | 'back' | 'noCard' | 'skip'

interface State {
  stage: Stage
  isPhone: boolean
  /** Whether the person has entered the card by hand before. */
  hasSwitchedToManual: boolean
}

/** Returns the screen that a press opens. A press that isn't in the table changes nothing. */
export const stageAfterPress = ({ stage, isPhone, hasSwitchedToManual }: State, press: Press): Stage => {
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
