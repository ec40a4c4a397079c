import { randomBytes } from 'node:crypto'
import type { Person } from '../people'
import { Refusal } from './refusal'

export interface Mail {
  /** An email address, or a phone number if it is a text message. Notifications go to the address, too. */
  to: string
  text: string
  /** A path of the app. In mails and text messages its last part is a token that works once. Empty if there is none. */
  link: string
}

/** The mails, text messages and notifications that would be sent. */
export class Mails {
  sent: Mail[] = []
  /** Called with each new mail. */
  onSend?: (mail: Mail) => void
  private readers = new Map<string, Person>()

  send(person: Person, to: string, text: string, path: string) {
    const mail = { to, text, link: `${path}/${randomBytes(16).toString('hex')}` }
    this.readers.set(mail.link, person)
    this.deliver(mail)
  }

  deliver(mail: Mail) {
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

  /**
   * Sends what nobody has opened yet to a person's new address instead. The old one may be somebody else's, who could set a
   * password with it.
   */
  forward(from: string, to: string) {
    for (const { to: reader, text, link } of this.sent) {
      const person = this.readers.get(link)
      if (reader !== from || !person) continue
      this.markUsed(link)
      this.send(person, to, text, link.slice(0, link.lastIndexOf('/')))
    }
  }
}
