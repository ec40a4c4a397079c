import { outsidePage } from '@zelto/platform/configuration/outsideUrl'

/** The programme's public website, which needs no login. */
export const PUBLIC_WEBSITE = 'https://www.zelto.example'

export const PRIVACY_POLICY_URL = outsidePage(`${PUBLIC_WEBSITE}/privacy`)
export const FAQ_URL = outsidePage(`${PUBLIC_WEBSITE}/faq`)
