import { MMOL_TO_MG_MULTIPLIER } from '@zelto/platform/bloodMeter/DynamicValue'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { HIGHEST_TYPED_GLUCOSE, READING_LIMITS } from './limits'
import { validateNumber } from './validators'

// Checks what a patient has typed into the form for a reading. Each check returns the message for the first mistake, or
// undefined if there is none. Format it with `READING_LIMITS` as its values: some messages name a limit. Those about glucose also
// need `inBothUnits`. `validateNumber` refuses empty texts and those with a comma, but allows negative numbers.

const limits = READING_LIMITS

/** The message of the first rule that is broken. */
const firstMistake = (...rules: [isBroken: boolean, message: MessageDescriptor][]) =>
  rules.find(([isBroken]) => isBroken)?.[1]

export const checkWeight = (text: string) => {
  const pounds = Number(text)
  return firstMistake(
    [!validateNumber(text), messages.validWeightPrompt],
    // A weight must lie between its limits. The other readings may also be equal to theirs.
    [pounds <= limits.MIN_WEIGHT || pounds >= limits.MAX_WEIGHT, messages.validWeightBetweenPrompt],
    // Such as 206.52: the field has room for one character more than a weight has.
    [text.length > 5, messages.singleDecimalPrompt],
  )
}

/** What the form has people type for "LO", with the point that lies beside the 0. Not so "48.": that may be a 480 whose 0 was missed. */
const LOW_WITH_POINT = `${limits.MIN_GLUCOSE_VALUE}.`

/** Whether a text may be what somebody has read from a meter, or has typed for its "LO" or "HI", such as 0 or 999. */
export const isWholeGlucose = (text: string) =>
  text === LOW_WITH_POINT || (/^\d+$/.test(text) && Number(text) <= HIGHEST_TYPED_GLUCOSE)

/** Glucose that was typed in mmol/L, and the same in mg/dl, as a sync of the blood meter converts it. */
export const inBothUnits = (text: string) => ({
  mmol: Number(text),
  mgdl: Math.round(Number(text) * MMOL_TO_MG_MULTIPLIER),
})

export const checkGlucoseValue = (text: string) => {
  const glucose = Number(text)
  const { mgdl } = inBothUnits(text)
  const isPossibleInMmol = mgdl >= limits.MIN_GLUCOSE_VALUE && mgdl <= limits.MAX_GLUCOSE_VALUE
  const hasDecimals = /\.\d/.test(text)
  const mayBeKetones = hasDecimals && glucose <= limits.MAX_KETONE_VALUE
  return firstMistake(
    // Ketones of 3.2 are high. As 58 mg/dl of glucose, they would bring "Have 4 glucose tabs".
    [mayBeKetones && isPossibleInMmol, messages.ketonesOrMmolGlucosePrompt],
    [mayBeKetones, messages.ketonesInGlucoseFormPrompt],
    // A decimal point means mmol/L. There, 22.5 is dangerously high, while 22 mg/dl is dangerously low. So the patient reads which
    // number to type, and isn't left to round it. Without a digit behind it, the point was hit beside the 0.
    [hasDecimals && isPossibleInMmol, messages.mmolGlucosePrompt],
    [text.includes('.'), messages.wholeGlucosePrompt],
    [!validateNumber(text) || glucose > HIGHEST_TYPED_GLUCOSE, messages.validGlucosePrompt],
    [glucose > limits.MAX_GLUCOSE_VALUE, messages.glucoseTooHighPrompt],
    [glucose < limits.MIN_GLUCOSE_VALUE, messages.validGlucosePrompt],
  )
}

export const checkGlucose = (text: string, measurementTime?: string) =>
  checkGlucoseValue(text) ?? firstMistake([!measurementTime, messages.measurementTypeRequired])

export const checkKetones = (text: string) =>
  firstMistake(
    // Such as 01.8: the beginning of 1.2, typed into an earlier 0.8. A 05 may be a 0.5 whose point was missed.
    [!validateNumber(text) || /^0\d/.test(text), messages.validKetonesPrompt],
    [/\.\d\d/.test(text), messages.singleDecimalPrompt],
    [Number(text) < 0, messages.ketonesTooLowPrompt],
    [Number(text) > limits.MAX_KETONE_VALUE, messages.ketonesTooHighPrompt],
  )

const isOutside = (value: number, min: number, max: number) => value < min || value > max

/** The top (systolic) value isn't compared with the bottom one: each only has to lie within its own limits. */
export const checkBloodPressure = (systolic: string, diastolic: string) => {
  const [top, bottom] = [Number(systolic), Number(diastolic)]
  return firstMistake(
    [!validateNumber(systolic) || !validateNumber(diastolic), messages.validBloodPressurePrompt],
    [!Number.isInteger(top) || !Number.isInteger(bottom), messages.wholeNumberPrompt],
    [
      isOutside(top, limits.MIN_SYSTOLIC_BP_VALUE, limits.MAX_SYSTOLIC_BP_VALUE),
      messages.validBloodPressureTopBetweenPrompt,
    ],
    [
      isOutside(bottom, limits.MIN_DIASTOLIC_BP_VALUE, limits.MAX_DIASTOLIC_BP_VALUE),
      messages.validBloodPressureBottomBetweenPrompt,
    ],
  )
}

/** The patient has to choose or type at least one symptom. `choices` are the answers to all other questions of the form. */
export const checkSymptoms = (otherSymptoms = '', ...choices: (string | undefined)[]) =>
  firstMistake(
    [otherSymptoms.length > limits.MAX_OTHER_SYMPTOMS_LENGTH, messages.otherSymptomsMaxLengthError],
    [![otherSymptoms.trim(), ...choices].some(Boolean), messages.symptomsAtLeastOnePrompt],
  )
