import type { FastifyRequest } from 'fastify'
import { type Language, languageOf, type Say, sayIn } from '../language'
import type { Person } from '../people'
import type { BackendContext } from '../server/context'
import { type SamplePicture, samplePicture } from '../server/pictures'
import { siteOf } from '../server/siteOf'

/** What the texts of one language are written with. */
export interface Edition {
  language: Language
  say: Say
  /** The address of this website. */
  site: string
  /** Where the services outside the programme answer. */
  outsideUrl: string
}

export const editionIn = (
  language: Language,
  { site, outsideUrl }: Pick<Edition, 'site' | 'outsideUrl'>,
): Edition => ({ language, say: sayIn(language), site, outsideUrl })

/** The edition that a person reads. */
export const editionOf = (person: Person, site: string, { outsideUrl }: BackendContext) =>
  editionIn(languageOf(person), { site, outsideUrl })

/** The edition of the person who sent a request. */
export const editionFor = (request: FastifyRequest, context: BackendContext) =>
  editionOf(context.callerOf(request), siteOf(request), context)

export const pictureUrl = ({ site }: Edition, picture: SamplePicture) => site + samplePicture(picture)
