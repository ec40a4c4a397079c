import type {
  ApplicantMessage,
  ApplicantMessagesData,
  CreateApplicantMessageData,
  MarkApplicantMessagesAsReadData,
} from '@zelto/wire/chat'
import { makeAdvisor } from '../carePlan/careTeam'
import { languageOf, sayIn } from '../language'
import { namesOf, type Person } from '../people'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { answersToApplicant, secondLinesTo } from './answers'
import { APPLICANT_CHAT_SCHEMA } from './applicantChatSchema'
import { Conversation, type Message } from './Conversation'
import { formatTime } from './formatTime'
import { makeApplicantTalks } from './sampleTalks'

const PAGE_SIZE = 8

/** How many days ago a sample account's last message to the enrollment advisor was written. */
const LAST_MESSAGE_DAYS_AGO: Partial<Record<string, number>> = {
  'reversal@example.com': 425,
  'applicant@example.com': 0,
}

const chatOf = perPerson(person => {
  const say = sayIn(languageOf(person))
  const end = LAST_MESSAGE_DAYS_AGO[person.sampleEmail]
  return new Conversation(say, end === undefined ? [] : makeApplicantTalks(say, end))
})

/** Converts a message to its form in GraphQL. `site` is the address of this website. */
const toApplicantMessage = (person: Person, site: string, message: Message): ApplicantMessage => {
  const chat = chatOf(person)
  const { firstName, photoUrl, operatorId } = makeAdvisor(chat.say, site)
  const [userFirstName = null, userLastName = null] = namesOf(person)
  return {
    messageId: String(message.id),
    operator: { operatorId: String(operatorId), firstName, photoUrl },
    user: { firstName: userFirstName, lastName: userLastName },
    toUser: message.from !== 'person',
    content: message.content,
    zeltoId: person.zeltoId,
    state: chat.isUnread(message) ? 'UNREAD' : 'READ',
    sentOnTime: formatTime(message.sentAt, message.id),
  }
}

/** The chat of an applicant with the enrollment advisor. Patients can still read it. */
export const applicantChat: Feature = {
  schema: APPLICANT_CHAT_SCHEMA,
  createResolvers: ({ person, site }) => ({
    /** Returns the newest messages, or with a `nextPageToken` older ones. The token is the id of the oldest message so far. */
    applicantMessages: ({
      nextPageToken,
    }: {
      nextPageToken?: string
    }): ApplicantMessagesData['applicantMessages'] => {
      const { messages } = chatOf(person)
      const older = nextPageToken ? messages.filter(({ id }) => id < Number(nextPageToken)) : messages
      const page = older.slice(-PAGE_SIZE)
      return {
        messages: page.map(message => toApplicantMessage(person, site, message)),
        nextPageToken: older.length > page.length ? String(page[0]!.id) : '',
      }
    },

    createApplicantMessage: ({
      content,
    }: {
      content: string
    }): CreateApplicantMessageData['createApplicantMessage'] => {
      const chat = chatOf(person)
      const message = chat.add({ from: 'person', content })
      chat.answer(answersToApplicant(content), content)
      chat.answerLater(secondLinesTo(content))
      return { message: toApplicantMessage(person, site, message) }
    },

    markApplicantMessagesAsRead: (): MarkApplicantMessagesAsReadData['markApplicantMessagesAsRead'] => {
      chatOf(person).markRead()
      return { success: true }
    },
  }),
}
