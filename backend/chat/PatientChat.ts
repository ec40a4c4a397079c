import type { ServerAssistantDialog } from '@zelto/wire/chat'
import { careTeamOf } from '../carePlan/careTeam'
import type { Edition } from '../content/Edition'
import { languageOf, sayIn } from '../language'
import type { Person } from '../people'
import { Refusal } from '../server/refusal'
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

const FOOD_LOG = /\b(log|registrar|registro|anotar)\b/i
const SEARCH_MS = 2000

/** What the care team does with a message. */
const reactionTo = ({ content, pictures }: Message) => {
  if (pictures) return 'thanks'
  if (isDelicate(content)) return 'answer'
  if (FOOD_LOG.test(content)) return 'food log'
  return SEARCH.test(content) ? 'search' : 'answer'
}

/** The app asks the assistant next. */
export const isForAssistant = (message: Message) => reactionTo(message) === 'search'

export const dialogOf = ({ assistantData }: Message) =>
  assistantData?.assistant_conversation_dialog?.dialog_data

/** What was answered to a prompt. Pictures that weren't chosen are left out. */
const responsesOf = (dialog: ServerAssistantDialog, promptId: number, keep: (name: string) => string) =>
  (dialog.prompts.find(({ dialog_prompt_id }) => dialog_prompt_id === promptId)?.responses ?? [])
    .filter(({ response_value }) => response_value)
    .map(response =>
      response.response_type === 'image'
        ? { ...response, response_value: keep(response.response_value) }
        : response,
    )

/** The chat of a patient with the care team. */
export class PatientChat {
  readonly conversation: Conversation
  private done = new Map<string, Message[]>()

  constructor(private readonly person: Person) {
    const say = sayIn(languageOf(person))
    this.conversation = new Conversation(say, SAMPLE_TALKS[person.sampleEmail]?.(say) ?? [])
  }

  /** Adds a message and the answer to it. */
  send(clientToken: string, makeMessage: () => Pick<Message, 'content' | 'pictures'>) {
    const { conversation } = this
    const [message] = this.once(`message ${clientToken}`, () => {
      const sent = conversation.add({ from: 'person', ...makeMessage() })
      this.react(sent)
      return [sent]
    })
    return message!
  }

  /** Has the assistant look for what could help with a message. */
  async search(messageId: unknown, edition: Edition) {
    const { say, messages } = this.conversation
    const question = messages.find(({ id }) => id === messageId)
    if (!question) throw new Refusal(404, 'There is no such message.')
    await new Promise(resolve => setTimeout(resolve, SEARCH_MS).unref())
    const [found] = this.once(`search ${question.id}`, () => {
      const results = makeSearchResults(edition)
      const content = say('This could help you.', 'Esto podría ayudarle.')
      const assistantData = { assistant_search_result: { results } }
      return [this.conversation.add({ from: 'assistant', content, assistantData })]
    })
    return found!.assistantData!.assistant_search_result!
  }

  /**
   * Takes the answers to a dialog. `keep` gives the path of a picture in it. Gives the message with the dialog and those
   * that came of it.
   */
  answerDialog(answered: ServerAssistantDialog, keep: (name: string) => string) {
    const { conversation } = this
    const dialogId = Number(answered.conversation_dialog_id)
    const question = conversation.messages.find(each => dialogOf(each)?.conversation_dialog_id === dialogId)
    if (!question) throw new Refusal(404, 'There is no such dialog.')
    const dialog = dialogOf(question)!
    return this.once(`dialog ${dialogId}`, () => {
      const responses = dialog.prompts.map(({ dialog_prompt_id }) =>
        responsesOf(answered, dialog_prompt_id, keep),
      )
      const valuesOf = (type: string) =>
        responses
          .flat()
          .filter(({ response_type }) => response_type === type)
          .map(({ response_value }) => response_value)
      const [description] = valuesOf('free_text')
      const content = description ?? valuesOf('structured')[0]
      if (!content) throw new Refusal(422, 'An answer is missing.')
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
    // The assistant answers first.
    const answers = answersTo(content, !!careTeamOf(this.person, '').permanent_clinician)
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

  /** A request that comes again changes nothing more, and gets the same messages. */
  private once(request: string, run: () => Message[]) {
    const messages = this.done.get(request) ?? run()
    this.done.set(request, messages)
    return messages
  }
}
