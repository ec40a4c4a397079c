import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { LinkedPages, type LinkedPagesProps } from './LinkedPages'
import { resolvePage } from './resolvePage'
import { WebPageError } from './WebPageError'

interface Props extends LinkedPagesProps {
  /** An address, or a path of the website. */
  url: string
}

/** Shows any page of the programme's website. Its links open screens of the app if there are any, and otherwise other pages. */
export const ZeltoWebview = ({ url, ...pageProps }: Props) => {
  const websiteURL = useSelector(selectWebsiteURL)
  const address = resolvePage(url, websiteURL)
  if (!address) return <WebPageError address={websiteURL} />
  // Another `url` replaces the page to which a link has led.
  return <LinkedPages key={url} initialAddress={address} {...pageProps} />
}
