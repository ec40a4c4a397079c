import type { FastifyRequest } from 'fastify'
import type { Language } from '../language'

/** For pages whose addresses name no language. */
export const languageOfBrowser = ({ headers }: FastifyRequest): Language =>
  headers['accept-language']?.startsWith('es') ? 'es' : 'en'
