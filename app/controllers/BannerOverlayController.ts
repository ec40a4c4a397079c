import { whenIdle } from '@zelto/platform/idle'
import { showOverlay } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { screen } from '../navigation/rootLayout'
import { BANNER_ID } from '../navigation/screenIds'

/** Brings the overlay that shows alerts. One that is there already stays. */
export const BannerOverlayController = () => {
  useEffect(() => {
    // Alerts wait for it in the store, and the screen beside it stands sooner.
    void whenIdle().then(() => showOverlay(screen(BANNER_ID)))
  }, [])
  return null
}
