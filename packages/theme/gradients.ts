import { Colors } from './colors'
import { lookupTable } from './lookupTable'
import { withOpacity } from './mixColors'

export const Gradients = {
  /** The direction of all gradients. */
  angle: { start: { x: 1, y: 1 }, end: { x: 0.6, y: -0.5 } },
  overlay: { start: withOpacity(Colors.calciumBlue900, 0.97), end: withOpacity(Colors.oxygenBlue900, 0.92) },
  cards: lookupTable({
    // Dark enough for white text.
    action: { start: Colors.oxygenBlue700, end: Colors.oxygenBlue900 },
    video: { start: Colors.nitrogenPurple700, end: Colors.nitrogenPurple900 },
    // These start colours are also the colours of texts on the dark `overlay`. For two of them, `Colors` has none that is light
    // enough.
    glucose_measurement: { start: 'rgb(253, 170, 165)', end: Colors.ironRed700 },
    ketone_measurement: { start: Colors.oxygenBlue300, end: Colors.oxygenBlue700 },
    blood_pressure_measurement: { start: 'rgb(211, 184, 225)', end: Colors.nitrogenPurple700 },
    symptoms: { start: Colors.hydrogenGreen300, end: Colors.hydrogenGreen700 },
    weight_measurement: { start: Colors.phosphorousOrange300, end: Colors.phosphorousOrange700 },
  }),
}

interface GradientColors {
  start: string
  end: string
}

/** The colours of the card for a type of task. Unknown types have those of "action". */
export const getTaskCardGradient = (type = 'action'): GradientColors =>
  (Gradients.cards as Record<string, GradientColors | undefined>)[type] ?? Gradients.cards.action
