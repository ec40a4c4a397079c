import type { ServerAssistantDialog } from '@zelto/wire/chat'
import { hasClinician } from '../carePlan/careTeam'
import type { Locale } from '../content/Locale'
import { languageOf, sayIn } from '../language'
import type { Person } from '../people'
import { HttpError } from '../server/HttpError'
import {
  answersTo,
  FOOD_LOG_ANSWERS,
  isDelicate,
  PICTURE_ANSWERS,
  SEARCH,
  secondLinesTo,
  SKIPPED_ANSWERS,
} from './answers'
import { Conversation, type Message } from './Conversation'
import { makeFoodLogDialog } from './foodLogDialog'
import { SAMPLE_TALKS } from './sampleTalks'
import { makeSearchResults } from './searchResults'

/** "Log", but not "log in" or "log out". */
const FOOD_LOG = /\b(log(?! ?(in|out)\b)|registrar|registro|anotar)\b/i
const SEARCH_DURATION_MS = 2000

/** How the simulated care team reacts to a message. */
const reactionTo = ({ content, pictures }: Message) => {
  if (pictures) return 'thanks'
  if (isDelicate(content)) return 'answer'
  if (FOOD_LOG.test(content)) return 'food log'
  return SEARCH.test(content) ? 'search' : 'answer'
}

/** Whether the app should ask the assistant to search for something that answers this message. */
export const isForAssistant = (message: Message) => reactionTo(message) === 'search'

export const dialogOf = ({ assistantData }: Message) =>
  assistantData?.assistant_conversation_dialog?.dialog_data

/** The person's responses to a prompt of a dialog, without the empty ones. Pictures are stored, and replaced by their paths. */
const responsesOf = (
  dialog: ServerAssistantDialog,
  promptId: number,
  storePicture: (name: string) => string,
) =>
  (dialog.prompts.find(({ dialog_prompt_id }) => dialog_prompt_id === promptId)?.responses ?? [])
    .filter(({ response_value }) => response_value)
    .map(response =>
      response.response_type === 'image'
        ? { ...response, response_value: storePicture(response.response_value) }
        : response,
    )

/** The chat of a patient with the simulated care team. */
export class PatientChat {
  readonly conversation: Conversation
  /** The messages that each request has led to. */
  private results = new Map<string, Message[]>()

  constructor(private readonly person: Person) {
    const say = sayIn(languageOf(person))
    this.conversation = new Conversation(say, SAMPLE_TALKS[person.sampleEmail]?.(say) ?? [])
  }

  /** Adds a patient's message and the answer to it. The app has given the message this `clientToken`. */
  send(clientToken: string, makeMessage: () => Pick<Message, 'content' | 'pictures'>) {
    const { conversation } = this
    const [message] = this.once(`message ${clientToken}`, () => {
      const sent = conversation.add({ from: 'person', ...makeMessage() })
      this.react(sent)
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
    const [found] = this.once(`search ${question.id}`, () => {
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
    return this.once(`dialog ${dialogId}`, () => {
      const responses = dialog.prompts.map(({ dialog_prompt_id }) =>
        responsesOf(answered, dialog_prompt_id, storePicture),
      )
      const valuesOf = (type: string) =>
        responses
          .flat()
          .filter(({ response_type }) => response_type === type)
          .map(({ response_value }) => response_value)
      const [description] = valuesOf('free_text')
      const content = description ?? valuesOf('structured')[0]
      if (!content) throw new HttpError(422, 'An answer is missing.')
      dialog.prompts = dialog.prompts.map((prompt, index) => ({ ...prompt, responses: responses[index] }))
      const answer = conversation.add({ from: 'person', content, pictures: valuesOf('image') })
      const thanks = conversation.answer(description ? FOOD_LOG_ANSWERS : SKIPPED_ANSWERS, content)
      conversation.answerLater()
      return [question, answer, thanks]
    })
  }

  private react(message: Message) {
    const { conversation } = this
    const { content } = message
    const reaction = reactionTo(message)
    if (reaction === 'food log') return this.offerFoodLog()
    const answers = answersTo(content, hasClinician(this.person))
    // The assistant answers first, as soon as the app asks for it.
    if (reaction === 'search') return conversation.answerLater(answers, content)
    conversation.answer(reaction === 'thanks' ? PICTURE_ANSWERS : answers, content)
    return conversation.answerLater(secondLinesTo(content))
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
  private once(requestId: string, handle: () => Message[]) {
    const messages = this.results.get(requestId) ?? handle()
    this.results.set(requestId, messages)
    return messages
  }
}
