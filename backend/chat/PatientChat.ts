import type { ServerAssistantDialog } from '@zelto/wire/chat'
import { hasClinician } from '../carePlan/careTeam'
import type { Locale } from '../content/Locale'
import { languageOf, sayIn } from '../language'
import type { Person } from '../people'
import { HttpError } from '../server/HttpError'
import {
  answersTo,
  FOOD_LOG_ANSWERS,
  PICTURE_ANSWERS,
  SEARCH,
  secondLinesTo,
  SKIPPED_ANSWERS,
} from './answers'
import { Conversation, type Message } from './Conversation'
import { isDelicate } from './delicateAnswers'
import { dialogOf, readDialogAnswer } from './dialogAnswer'
import { makeFoodLogDialog } from './foodLogDialog'
import { SAMPLE_TALKS } from './sampleTalks'
import { makeSearchResults } from './searchResults'

/** "Log", but not "log in" or "log out". */
const FOOD_LOG = /\b(log(?! ?(in|out)\b)|registrar|registro|anotar)\b/i
const SEARCH_DURATION_MS = 2000

/** What a message is about. The simulated care team reacts to each of these in another way. */
const subjectOf = ({ content, pictures }: Message) => {
  if (pictures) return 'picture'
  if (isDelicate(content)) return 'other'
  if (FOOD_LOG.test(content)) return 'food log'
  return SEARCH.test(content) ? 'search' : 'other'
}

/** Whether the app should ask the assistant to search for something that answers this message. */
export const isForAssistant = (message: Message) => subjectOf(message) === 'search'

/** The chat of a patient with the simulated care team. */
export class PatientChat {
  readonly conversation: Conversation
  /** The messages that each request has led to. */
  private messagesByRequest = new Map<string, Message[]>()

  constructor(private readonly person: Person) {
    const say = sayIn(languageOf(person))
    this.conversation = new Conversation(say, SAMPLE_TALKS[person.sampleEmail]?.(say) ?? [])
  }

  /** Adds a patient's message and the answer to it. The app has given the message this `clientToken`. */
  send(clientToken: string, makeMessage: () => Pick<Message, 'content' | 'pictures'>) {
    const [message] = this.handleOnce(`message ${clientToken}`, () => {
      const sent = this.conversation.add({ from: 'person', ...makeMessage() })
      this.answer(sent)
      return [sent]
    })
    return message!
  }

  /** Lets the assistant search for something that answers a message. */
  async search(messageId: unknown, locale: Locale) {
    const { say, messages } = this.conversation
    const question = messages.find(({ id }) => id === messageId)
    if (!question) throw new HttpError(404, 'There is no such message.')
    await new Promise(resolve => setTimeout(resolve, SEARCH_DURATION_MS).unref())
    const [found] = this.handleOnce(`search ${question.id}`, () => {
      const results = makeSearchResults(locale)
      const content = say('This could help you.', 'Esto podría ayudarle.')
      const assistantData = { assistant_search_result: { results } }
      return [this.conversation.add({ from: 'assistant', content, assistantData })]
    })
    return found!.assistantData!.assistant_search_result!
  }

  /**
   * Stores the patient's answers to a dialog. `storePicture` stores a picture that came with them, and returns its path. Returns the
   * message that contains the dialog, and the new messages.
   */
  answerDialog(answered: ServerAssistantDialog, storePicture: (name: string) => string) {
    const { conversation } = this
    const dialogId = Number(answered.conversation_dialog_id)
    const question = conversation.messages.find(each => dialogOf(each)?.conversation_dialog_id === dialogId)
    if (!question) throw new HttpError(404, 'There is no such dialog.')
    const dialog = dialogOf(question)!
    return this.handleOnce(`dialog ${dialogId}`, () => {
      const { prompts, typedText, chosenOption, pictures } = readDialogAnswer(dialog, answered, storePicture)
      const content = typedText ?? chosenOption
      if (!content) throw new HttpError(422, 'An answer is missing.')
      dialog.prompts = prompts
      const answer = conversation.add({ from: 'person', content, pictures })
      const thanks = conversation.answer(typedText ? FOOD_LOG_ANSWERS : SKIPPED_ANSWERS, content)
      conversation.answerLater()
      return [question, answer, thanks]
    })
  }

  /** Lets the care team answer a patient's message. */
  private answer(message: Message) {
    const { conversation } = this
    const { content } = message
    const subject = subjectOf(message)
    if (subject === 'food log') {
      this.offerFoodLog()
      return
    }
    const answers = answersTo(content, hasClinician(this.person))
    if (subject === 'search') {
      // The app now asks the assistant to search. The coach waits, so that the results stand before the answer.
      conversation.answerLater(answers, content)
      return
    }
    conversation.answer(subject === 'picture' ? PICTURE_ANSWERS : answers, content)
    conversation.answerLater(secondLinesTo(content))
  }

  private offerFoodLog() {
    const { conversation } = this
    const content = conversation.say(
      'Would you like to add something to your food log?',
      '¿Quiere añadir algo a su registro de comidas?',
    )
    const dialog_data = makeFoodLogDialog(conversation.say, content)
    conversation.add({
      from: 'assistant',
      content,
      assistantData: { assistant_conversation_dialog: { dialog_data } },
    })
  }

  /** Handles a request. If the app repeats it, because it got no response, it gets the same messages, and nothing else happens. */
  private handleOnce(requestId: string, handle: () => Message[]) {
    const messages = this.messagesByRequest.get(requestId) ?? handle()
    this.messagesByRequest.set(requestId, messages)
    return messages
  }
}
