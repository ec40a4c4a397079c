import { readFileSync } from 'node:fs'
import type { Feature } from '../server/Feature'

const IMAGES = ['lineup1280.png', 'lineupglucose1280.png', 'video-poster.jpg']

/** Pictures that the app loads instead of containing them. */
export const imageHost: Feature = {
  addRoutes: app => {
    for (const name of IMAGES) {
      const picture = readFileSync(new URL(name, import.meta.url))
      const type = name.endsWith('png') ? 'image/png' : 'image/jpeg'
      app.get(`/${name}`, async (_request, reply) => reply.type(type).send(picture))
    }
  },
}
