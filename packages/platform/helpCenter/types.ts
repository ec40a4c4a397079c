/** The address of the external help centre, and the ids that identify this app there. */
export interface HelpCenterSettings {
  appId?: string
  clientId?: string
  url?: string
}

/** Who asks for help. */
export interface HelpSeeker {
  name: string
  email: string
}

/**
 * Files a ticket with support, in the name of the person who is logged in. The attachments are pictures on the device.
 * Rejects if support hasn't got it.
 */
export type CreateRequest = (subject: string, body: string, attachments: string[]) => Promise<void>
