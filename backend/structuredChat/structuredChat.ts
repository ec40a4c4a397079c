import type {
  SendActivityRequest,
  StartConversationRequest,
  StructuredChatActivitiesAnswer,
  StructuredChatConversationsAnswer,
  StructuredChatTopicsAnswer,
} from '@zelto/wire/structuredChat'
import { languageOf, sayIn } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { timeDaysAgo } from '../sampleDates'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { makeTopics } from './flows'
import { StructuredChatSession } from './StructuredChatSession'

/** The sample patient's conversations, one in each of the last three months. `replies` are the indexes of the chosen quick replies. */
const SAMPLES: [daysAgo: number, flow: string, replies: number[]][] = [
  [70, 'meter_error', [0, 0]],
  [40, 'supplies_late', [0, 0]],
  [10, 'missing_reading', [1, 1]],
]

/** The troubleshooting bot, which guides patients through prepared conversations. */
export const structuredChat: Feature = {
  addRoutes: (app, context) => {
    const { requirePerson } = context
    const topicsOf = (person: Person) =>
      makeTopics(sayIn(languageOf(person)), `${context.outsideUrl}/hc/en-us/sections/meters`)

    const findFlow = (person: Person, code: unknown) => {
      const flow = topicsOf(person)
        .flatMap(({ flows }) => flows)
        .find(each => each.code === code)
      if (!flow) throw new HttpError(404, 'There is no such topic.')
      return flow
    }

    /** A person's conversations, the oldest first. */
    const sessionsOf = perPerson(person =>
      (person.sampleEmail === 'reversal@example.com' ? SAMPLES : []).map(([daysAgo, code, replies]) => {
        const session = new StructuredChatSession(findFlow(person, code), timeDaysAgo(daysAgo, 20).getTime())
        for (const index of replies) session.answer({ text: session.replies[index] })
        return session
      }),
    )

    app.get('/api/v1/structured_chat/topics', async (request): Promise<StructuredChatTopicsAnswer> => ({
      topics: topicsOf(requirePerson(request)).map(({ name, flows }) => ({
        topic_name: name,
        flows: flows.map(flow => ({ flow_name: flow.name, flow_code: flow.code })),
      })),
    }))

    app.get<{ Querystring: { watermark?: string } }>(
      '/api/v1/structured_chat/conversations',
      async (request): Promise<StructuredChatConversationsAnswer> => {
        const since = Date.parse(request.query.watermark ?? '') || 0
        const sessions = sessionsOf(requirePerson(request)).filter(({ startedAt }) => startedAt >= since)
        return { conversations: sessions.map(session => session.load()).reverse() }
      },
    )
    app.post('/api/v1/structured_chat/conversations', async (request, reply) => {
      const person = requirePerson(request)
      const { conversationTopic } = (request.body ?? {}) as Partial<StartConversationRequest>
      sessionsOf(person).push(new StructuredChatSession(findFlow(person, conversationTopic)))
      return reply.code(204).send()
    })

    app.post<{ Params: { id: string } }>('/api/v1/structured_chat/:id/activities', async (request, reply) => {
      const session = sessionsOf(requirePerson(request)).find(({ id }) => id === request.params.id)
      if (!session) throw new HttpError(404, 'There is no such session.')
      session.answer((request.body ?? {}) as SendActivityRequest)
      return reply.code(204).send()
    })

    app.get<{ Querystring: { max_activities?: string } }>(
      '/api/v1/structured_chat/activities',
      async (request): Promise<StructuredChatActivitiesAnswer> => ({
        activities: sessionsOf(requirePerson(request))
          .toReversed()
          .flatMap(({ activities }) => activities.toReversed())
          .slice(0, Number(request.query.max_activities ?? Infinity)),
      }),
    )
  },
}
