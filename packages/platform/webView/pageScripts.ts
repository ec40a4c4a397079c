import { originOf } from '../links'
import type { WebViewProps } from './types'

/** On iOS a script has to end with a value that can be sent back to the app (`evaluateJS` in RNCWebViewImpl.m). */
export const withResult = (script: string) => `${script}\n;true;`

/** Wraps the script in a block, so that it may declare the same names as the page. On iOS that would be an error. */
export const inOwnScope = (script: string) => withResult(`{\n${script}\n}`)

/** Makes a script that does nothing in pages of other sites, which mustn't get the token in it. */
export const onlyOnSite = ({ site, script }: NonNullable<WebViewProps['siteScript']>) =>
  withResult(`if (location.origin === ${JSON.stringify(originOf(site) ?? '')}) {\n${script}\n}`)
