import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { READING_LIMITS } from './limits'
import { validateNumber } from './validators'

// Each check gives the message for the first thing that is wrong with an entry, or undefined. The message is to be
// formatted with READING_LIMITS.

const limits = READING_LIMITS

const firstProblem = (...rules: [isWrong: boolean, message: MessageDescriptor][]) =>
  rules.find(([isWrong]) => isWrong)?.[1]

export const checkWeight = (text: string) => {
  const pounds = Number(text)
  return firstProblem(
    [!validateNumber(text), messages.validWeightPrompt],
    [pounds <= limits.MIN_WEIGHT || pounds >= limits.MAX_WEIGHT, messages.validWeightBetweenPrompt],
  )
}

export const checkGlucose = (text: string, measurementTime?: string) => {
  const glucose = Number(text)
  return firstProblem(
    // With a point it is in mmol/L, of which 22.5 are dangerously high. 22 mg/dl are dangerously low.
    [text.includes('.'), messages.wholeGlucosePrompt],
    [!validateNumber(text), messages.validGlucosePrompt],
    [glucose > limits.MAX_GLUCOSE_VALUE, messages.glucoseTooHighPrompt],
    [glucose < limits.MIN_GLUCOSE_VALUE, messages.validGlucosePrompt],
    [!measurementTime, messages.measurementTypeRequired],
  )
}

export const checkKetones = (text: string) =>
  firstProblem(
    [!validateNumber(text), messages.validKetonesPrompt],
    [/\.\d\d/.test(text), messages.singleDecimalPrompt],
    [Number(text) < 0, messages.ketonesTooLowPrompt],
    [Number(text) > limits.MAX_KETONE_VALUE, messages.ketonesTooHighPrompt],
  )

const isOutside = (value: number, min: number, max: number) => value < min || value > max

export const checkBloodPressure = (systolic: string, diastolic: string) => {
  const [top, bottom] = [Number(systolic), Number(diastolic)]
  return firstProblem(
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

/** `others` has everything else that the patient may have chosen. */
export const checkSymptoms = (otherSymptoms = '', ...others: (string | undefined)[]) =>
  firstProblem(
    [otherSymptoms.length > limits.MAX_OTHER_SYMPTOMS_LENGTH, messages.otherSymptomsMaxLengthError],
    [![otherSymptoms.trim(), ...others].some(Boolean), messages.symptomsAtLeastOnePrompt],
  )
