import { formatBody } from '@zelto/utils/keyCase'
import type { FastifyReply } from 'fastify'

/** The portal writes all keys in snake case. */
export const sendSnakeCase = (reply: FastifyReply, body: unknown) =>
  reply.type('application/json').send(formatBody(body))
