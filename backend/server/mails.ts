import { randomBytes } from 'node:crypto'
import type { Person } from '../people'
import { HttpError } from './HttpError'

export interface Mail {
  /** An email address, or a phone number if it is a text message. Notifications go to the address, too. */
  to: string
  text: string
  /** A path of the app. In mails and text messages its last part is a token that works once. Empty if there is none. */
  link: string
}

/** Collects the mails, text messages and notifications that a real back end would send. */
export class Mails {
  sent: Mail[] = []
  /** Called with each new mail, for example to print it. */
  onSend?: (mail: Mail) => void
  /** Who got which link. A link that was used is no longer in here. */
  private recipients = new Map<string, Person>()

  /** Sends a mail with a link that works once. Its token is added to `path`. */
  sendLink(person: Person, to: string, text: string, path: string) {
    const mail = { to, text, link: `${path}/${randomBytes(16).toString('hex')}` }
    this.recipients.set(mail.link, person)
    this.send(mail)
  }

  send(mail: Mail) {
    this.sent.push(mail)
    this.onSend?.(mail)
  }

  /** Returns the person who got this link, or refuses the request if the link was used already. */
  requireRecipient(link: string): Person {
    const person = this.recipients.get(link)
    if (!person) throw new HttpError(410, 'This link has been used already or is no longer valid.')
    return person
  }

  expireLink(link: string) {
    this.recipients.delete(link)
  }

  /**
   * After an email address was corrected: sends new links to the new address, and makes the unused links in the mails to the old
   * one invalid. The old address may belong to somebody else, who could set a password with such a link.
   */
  resendUnusedLinks(from: string, to: string) {
    // The mails that this loop adds go to the new address, so it skips them.
    for (const { to: address, text, link } of this.sent) {
      const person = this.recipients.get(link)
      if (address !== from || !person) continue
      this.expireLink(link)
      this.sendLink(person, to, text, link.slice(0, link.lastIndexOf('/')))
    }
  }
}
