import { readFileSync } from 'node:fs'
import type { Subject } from '../server/Subject'

const IMAGES = ['lineup1280.png', 'lineupglucose1280.png', 'video-poster.jpg']

/** Pictures that belong to the app, but aren't in it. */
export const imageHost: Subject = {
  start: app => {
    for (const name of IMAGES) {
      const picture = readFileSync(new URL(name, import.meta.url))
      const type = name.endsWith('png') ? 'image/png' : 'image/jpeg'
      app.get(`/${name}`, async (_request, reply) => reply.type(type).send(picture))
    }
  },
}
