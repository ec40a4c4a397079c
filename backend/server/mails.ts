import { randomBytes } from 'node:crypto'
import type { Person } from '../people'
import { Refusal } from './refusal'

export interface Mail {
  /** An email address, or a phone number if it is a text message. */
  to: string
  text: string
  /** A path of the app. Its last part is a token that works once. */
  link: string
}

/** The mails and text messages that the back end would send. */
export class Mails {
  sent: Mail[] = []
  /** Called with each new mail. */
  onSend?: (mail: Mail) => void
  private readers = new Map<string, Person>()

  send(person: Person, to: string, text: string, path: string) {
    const mail = { to, text, link: `${path}/${randomBytes(16).toString('hex')}` }
    this.readers.set(mail.link, person)
    this.sent.push(mail)
    this.onSend?.(mail)
  }

  /** The person who got this link. It is refused once it has been used. */
  readerOf(link: string): Person {
    const person = this.readers.get(link)
    if (!person) throw new Refusal(410, 'This link has been used already or is no longer valid.')
    return person
  }

  markUsed(link: string) {
    this.readers.delete(link)
  }
}
