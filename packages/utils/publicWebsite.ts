import { externalPage } from '@zelto/platform/configuration/externalServices'

/** The programme's website for everyone. */
export const PUBLIC_WEBSITE = 'https://www.zelto.example'

export const PRIVACY_POLICY_URL = externalPage(`${PUBLIC_WEBSITE}/privacy`)
export const FAQ_URL = externalPage(`${PUBLIC_WEBSITE}/faq`)
