import type { FastifyRequest } from 'fastify'

/** The address that the request has called, with its port. */
export const siteOf = ({ host }: FastifyRequest) => `http://${host}`
