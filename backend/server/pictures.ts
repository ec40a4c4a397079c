import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { FastifyInstance } from 'fastify'
import { Refusal } from './refusal'

/** JPEG pictures by their paths. All servers share them, since nobody can guess the path of a person's own. */
const pictures = new Map<string, Blob | Buffer>()

/** Gives the path of the picture. */
export const keepPicture = (picture: Blob | Buffer) => {
  const path = `/pictures/${randomUUID()}`
  pictures.set(path, picture)
  return path
}

const SAMPLES = [
  'alex',
  'avocado',
  'berries',
  'bread',
  'casey',
  'dana',
  'elena',
  'evening',
  'jordan',
  'lucia',
  'lunch',
  'meter',
  'pizza',
  'riley',
  'sam',
  'soup',
  'vegetables',
  'walk',
] as const

export type SamplePicture = (typeof SAMPLES)[number]

/** Its path stays the same when the back end is started anew, since the app keeps some for days. */
export const samplePicture = (name: SamplePicture) => `/pictures/${name}`

for (const name of SAMPLES)
  pictures.set(samplePicture(name), readFileSync(new URL(`pictures/${name}.jpg`, import.meta.url)))

/** Needs no token: an <img> can't send one. */
export const servePictures = (app: FastifyInstance) =>
  app.get('/pictures/:id', async (request, reply) => {
    // The app asks for thumbnails by the width in the query. Here they are the whole pictures.
    const picture = pictures.get(request.url.split('?')[0]!)
    if (!picture) throw new Refusal(404, 'Not found')
    const content = picture instanceof Blob ? Buffer.from(await picture.arrayBuffer()) : picture
    return reply.type('image/jpeg').send(content)
  })
