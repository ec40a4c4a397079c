import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import type { Language, Say } from '../language'

/** Returns a text of the app without formatting. */
export const textOf = (say: Say, message: MessageDescriptor) => {
  const textIn = (language: Language) =>
    intlFor(language).formatMessage(message, { b: parts => parts.join('') }) as string
  return say(textIn('en'), textIn('es'))
}

/**
 * Joins texts of the app, one per line, with numbered suggestions at the end:
 *
 *     When this happens:
 *     1) Eat something.
 *     2) Measure again.
 */
export const guidance = (say: Say, introduction: MessageDescriptor[], suggestions: MessageDescriptor[]) =>
  [
    ...introduction.map(message => textOf(say, message)),
    ...suggestions.map((message, index) => `${index + 1}) ${textOf(say, message)}`),
  ].join('\n')

/** In mmol/L. Above this value, patients get guidance, for typed readings as well as for synced ones. */
export const HIGH_KETONES = 3

/** For low glucose. It covers people with and without symptoms, so they needn't be asked first. */
export const lowGlucoseGuidance = (say: Say) =>
  guidance(
    say,
    [messages.lowBGWithSymptomsPrompt],
    [
      messages.lowBGWithSymptomsSuggestion1,
      messages.lowBGWithSymptomsSuggestion2,
      messages.lowBGWithSymptomsSuggestion3,
    ],
  )

/** For glucose that is so low that the patient has to treat it at once, even without symptoms. */
export const lowGlucoseTreatment = (say: Say) =>
  guidance(
    say,
    [messages.dmocUnder70Prompt],
    [messages.dmocUnder70Suggestion1, messages.dmocUnder70Suggestion2, messages.dmocUnder70Suggestion3],
  )
