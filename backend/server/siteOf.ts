import type { FastifyRequest } from 'fastify'

/** The address of the server that has received this request, such as "http://localhost:3000". */
export const siteOf = ({ host }: FastifyRequest) => `http://${host}`
