import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import type { Language, Say } from '../language'

/** A text of the app, without its tags. */
export const textOf = (say: Say, message: MessageDescriptor) => {
  const textIn = (language: Language) =>
    intlFor(language).formatMessage(message, { b: parts => parts.join('') }) as string
  return say(textIn('en'), textIn('es'))
}

/** "When this happens:", "1) Eat something." and "2) Measure again.", each on a line of its own. */
export const guidance = (say: Say, introduction: MessageDescriptor[], suggestions: MessageDescriptor[]) =>
  [
    ...introduction.map(message => textOf(say, message)),
    ...suggestions.map((message, index) => `${index + 1}) ${textOf(say, message)}`),
  ].join('\n')

/** In mmol/L. Above it there is guidance, whether they were typed in or synced. */
export const HIGH_KETONES = 3

/** Says what to do with symptoms and what without, so it also suits people who weren't asked about them. */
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

/** For glucose that is to be treated at once, with symptoms or without. */
export const lowGlucoseTreatment = (say: Say) =>
  guidance(
    say,
    [messages.dmocUnder70Prompt],
    [messages.dmocUnder70Suggestion1, messages.dmocUnder70Suggestion2, messages.dmocUnder70Suggestion3],
  )
