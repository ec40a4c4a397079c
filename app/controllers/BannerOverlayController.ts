import { whenIdle } from '@zelto/platform/idle'
import { showOverlay } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { screen } from '../navigation/rootLayout'
import { BANNER_ID } from '../navigation/screenIds'

/** Opens the overlay that shows alerts, unless it is open. */
export const BannerOverlayController = () => {
  useEffect(() => {
    // When idle, so that it doesn't delay the first screen. Until then alerts wait in the store.
    void whenIdle().then(() => showOverlay(screen(BANNER_ID)))
  }, [])
  return null
}
