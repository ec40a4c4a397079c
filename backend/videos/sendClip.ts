import { readFileSync } from 'node:fs'
import type { FastifyReply } from 'fastify'

/** Five seconds, without a sound. It stands for all videos. */
const CLIP = readFileSync(new URL('sunrise.webm', import.meta.url))

export const sendClip = (reply: FastifyReply) => reply.type('video/webm').send(CLIP)
