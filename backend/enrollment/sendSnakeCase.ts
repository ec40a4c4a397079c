import { formatBody } from '@zelto/utils/keyCase'
import type { FastifyReply } from 'fastify'

/** Sends a response with all keys in snake case, as the app expects them from the enrollment portal. */
export const sendSnakeCase = (reply: FastifyReply, body: unknown) =>
  reply.type('application/json').send(formatBody(body))
