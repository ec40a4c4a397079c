/**
 * Files a ticket with support, in the name of the person who is logged in. The attachments are pictures on the device.
 * Rejects if support hasn't got it.
 */
export type CreateRequest = (subject: string, body: string, attachments: string[]) => Promise<void>
