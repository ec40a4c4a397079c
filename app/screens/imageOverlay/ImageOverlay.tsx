/*
 * Connects ImageModal to navigation as an overlay with a transparent background. Without a photo
 * address it renders nothing and dismisses itself from an effect, since otherwise an empty overlay
 * would stay open and go on intercepting touches.
 */
import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { dismissImageModalOverlay } from '../../navigation/overlays'
import { useOverlayScreen } from '../../navigation/screenTracking'
import ImageModal from './ImageModal'

interface Props extends ScreenProps {
  /** Absent when a link has opened the overlay. */
  uri?: string
}

const ImageOverlay = ({ componentId, uri }: Props) => {
  useOverlayScreen(componentId)
  useEffect(() => {
    if (!uri) void dismissImageModalOverlay()
  }, [uri])
  return uri ? <ImageModal uri={uri} /> : null
}
ImageOverlay.options = {
  layout: { background: 'transparent' },
  overlay: { interceptTouches: true },
} satisfies Options

export default ImageOverlay
