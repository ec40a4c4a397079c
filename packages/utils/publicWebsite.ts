import { externalPage } from '@zelto/platform/configuration/externalServices'

/** The programme's public website, which needs no login. */
export const PUBLIC_WEBSITE = 'https://www.zelto.example'

export const PRIVACY_POLICY_URL = externalPage(`${PUBLIC_WEBSITE}/privacy`)
export const FAQ_URL = externalPage(`${PUBLIC_WEBSITE}/faq`)
