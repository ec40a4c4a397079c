/** The address of the external help centre, and the ids that identify this app there. */
export interface HelpCenterSettings {
  appId?: string
  clientId?: string
  url?: string
}

/** The person who writes to support. */
export interface HelpCenterUser {
  name: string
  email: string
}

/**
 * Sends a ticket to support, in the name of the person who is logged in. The attachments are the addresses of pictures on the
 * device. Rejects if support hasn't received the ticket.
 */
export type CreateRequest = (subject: string, body: string, attachments: string[]) => Promise<void>
