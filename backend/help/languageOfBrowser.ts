import type { FastifyRequest } from 'fastify'
import type { Language } from '../language'

/** The language of the browser that has sent a request. For pages that don't know who reads them. */
export const languageOfBrowser = ({ headers }: FastifyRequest): Language =>
  headers['accept-language']?.startsWith('es') ? 'es' : 'en'
