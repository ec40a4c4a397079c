import { readFileSync } from 'node:fs'
import type { FastifyReply } from 'fastify'

/** A silent clip of five seconds, which stands in for all videos. */
const CLIP = readFileSync(new URL('sunrise.webm', import.meta.url))

/** Sends the sample clip as the response. */
export const sendClip = (reply: FastifyReply) => reply.type('video/webm').send(CLIP)
