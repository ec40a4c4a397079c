// The two kinds of scripts that a screen can give to its web view: `script`, for the pages of all sites, and `siteScript`, for those of
// one site.

import { originOf } from '../links'
import type { WebViewProps } from './types'

/** On iOS a script has to end with a value that can be sent back to the app (`evaluateJS` in RNCWebViewImpl.m). */
export const withResult = (script: string) => `${script}\n;true;`

/** Wraps a `script` in a block, so that it may declare the same names as the page. On iOS that would be an error. */
export const wrapScript = (script: string) => withResult(`{\n${script}\n}`)

/** Wraps a `siteScript`, so that it does nothing in pages of other sites. They mustn't get the token that it may contain. */
export const wrapSiteScript = ({ site, script }: NonNullable<WebViewProps['siteScript']>) =>
  withResult(`if (location.origin === ${JSON.stringify(originOf(site) ?? '')}) {\n${script}\n}`)
