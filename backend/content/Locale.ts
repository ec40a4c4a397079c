import type { FastifyRequest } from 'fastify'
import { type Language, languageOf, type Say, sayIn } from '../language'
import type { Person } from '../people'
import type { BackendContext } from '../server/context'
import { type SamplePicture, samplePicture } from '../server/pictures'
import { siteOf } from '../server/siteOf'

/** What content needs to be written in one language. */
export interface Locale {
  language: Language
  say: Say
  /** The address of this website. */
  site: string
  /** The address of the services outside the programme. */
  outsideUrl: string
  /** The address that recipes of other websites name, if it is another one. */
  recipeSite?: string
}

export const makeLocale = (
  language: Language,
  { site, outsideUrl, recipeSite }: Pick<Locale, 'site' | 'outsideUrl' | 'recipeSite'>,
): Locale => ({ language, say: sayIn(language), site, outsideUrl, recipeSite })

/** The locale of the language that a person reads. */
export const localeOfPerson = (person: Person, site: string, { outsideUrl, recipeSite }: BackendContext) =>
  makeLocale(languageOf(person), { site, outsideUrl, recipeSite })

/** The locale of the person who has sent the request. */
export const localeOfRequest = (request: FastifyRequest, context: BackendContext) =>
  localeOfPerson(context.requirePerson(request), siteOf(request), context)

export const pictureUrl = ({ site }: Locale, picture: SamplePicture) => site + samplePicture(picture)
