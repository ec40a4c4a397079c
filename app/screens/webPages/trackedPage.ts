import { withoutSecrets } from '@zelto/platform/links'

/** What analytics hears of a web page that is shown: not what its query holds. */
export const trackedPage = (url: string, label?: string) => ({ url: withoutSecrets(url), label })
