import { useState } from 'react'

/**
 * Remembers the pages that a web view in a browser has shown. `screenAddress` is what the screen wants to show: when it changes, it
 * becomes the next page.
 */
export const usePageHistory = (screenAddress: string) => {
  const [history, setHistory] = useState({
    /** The page on screen is the last one. */
    addresses: [screenAddress],
    /** The React key of the iframe. */
    frameKey: 0,
    previousScreenAddress: screenAddress,
  })
  const { addresses, frameKey, previousScreenAddress } = history

  // Each page gets a new iframe. If one iframe loaded several pages, the browser's own back button would go through them.
  const showInNewFrame = (newAddresses: string[]) =>
    setHistory({
      addresses: newAddresses,
      frameKey: frameKey + 1,
      previousScreenAddress: screenAddress,
    })
  const open = (address: string) => showInNewFrame([...addresses, address])

  // React then renders the component again at once, so the previous page isn't shown under the new address.
  if (screenAddress !== previousScreenAddress) open(screenAddress)

  const canGoBack = addresses.length > 1
  return {
    address: addresses.at(-1)!,
    frameKey,
    canGoBack,
    open,
    reload: () => showInNewFrame(addresses),
    /** Does nothing on the first page. */
    goBack: () => {
      if (canGoBack) showInNewFrame(addresses.slice(0, -1))
    },
  }
}
