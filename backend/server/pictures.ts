import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { FastifyInstance } from 'fastify'
import { HttpError } from './HttpError'

/** JPEG pictures by their paths. All servers share them. Nobody can guess the random path of a person's picture. */
const pictures = new Map<string, Blob | Buffer>()

/** Stores a picture that somebody has sent, and returns its path. */
export const storePicture = (picture: Blob | Buffer) => {
  const path = `/pictures/${randomUUID()}`
  pictures.set(path, picture)
  return path
}

const SAMPLES = [
  'alex',
  'avocado',
  'berries',
  'bread',
  'burger',
  'casey',
  'chair',
  'cookies',
  'dana',
  'elena',
  'evening',
  'frozenPizza',
  'greekSalad',
  'groceries',
  'jordan',
  'label',
  'lake',
  'lucia',
  'lunch',
  'meter',
  'mousse',
  'muffins',
  'notebook',
  'omelet',
  'pizza',
  'pizzaSlice',
  'plate',
  'riley',
  'sam',
  'skillet',
  'soup',
  'spinach',
  'tofu',
  'trend',
  'vegetables',
  'walk',
  'walnuts',
] as const

export type SamplePicture = (typeof SAMPLES)[number]

/** The path of a sample picture. The app stores some of these for days, so they stay the same after a restart. */
export const samplePicture = (name: SamplePicture) => `/pictures/${name}`

for (const name of SAMPLES)
  pictures.set(samplePicture(name), readFileSync(new URL(`pictures/${name}.jpg`, import.meta.url)))

/** Adds the route of all pictures. A picture needs no token, because an `<img>` couldn't send one. */
export const servePictures = (app: FastifyInstance) =>
  app.get('/pictures/:id', async (request, reply) => {
    // The app asks for thumbnails with a width in the query. It gets the whole pictures instead.
    const picture = pictures.get(request.url.split('?')[0]!)
    if (!picture) throw new HttpError(404, 'Not found')
    const content = picture instanceof Blob ? Buffer.from(await picture.arrayBuffer()) : picture
    return reply.type('image/jpeg').send(content)
  })
