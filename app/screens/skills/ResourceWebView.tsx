/*
 * Shows a lesson in a `SitePage`, resolving its address against the website's URL from the store.
 * If `resolvePage` returns null or undefined, the website's own URL is opened instead.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { resolvePage } from '../webPages/resolvePage'
import { SitePage } from '../webPages/SitePage'

/** A lesson. Its address is usually a path of the website. */
export const ResourceWebView = ({ source: { uri } }: { source: { uri: string } }) => {
  const websiteURL = useSelector(selectWebsiteURL)
  return (
    <SitePage
      addsAppParameter={false}
      name={useMessageText(messages.resourceCenter)}
      address={resolvePage(uri, websiteURL) ?? websiteURL}
    />
  )
}
