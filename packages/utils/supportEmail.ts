/** The programme's mailbox for support. */
export const SUPPORT_EMAIL = 'support@zelto.example'
