import { showOverlay } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { screen } from '../navigation/rootLayout'
import { BANNER_ID, BANNER_NAME } from '../navigation/screenIds'

/** Brings the overlay that shows alerts. One that is there already stays. */
export const BannerOverlayController = () => {
  useEffect(() => {
    void showOverlay(screen([BANNER_ID, BANNER_NAME]))
  }, [])
  return null
}
