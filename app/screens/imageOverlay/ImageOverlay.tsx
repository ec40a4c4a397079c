import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { useOverlayScreen } from '../../navigation/screenTracking'
import ImageModal from './ImageModal'

const ImageOverlay = ({ componentId, uri }: ScreenProps & { uri: string }) => {
  useOverlayScreen(componentId)
  return <ImageModal uri={uri} />
}
ImageOverlay.options = {
  layout: { background: 'transparent' },
  overlay: { interceptTouches: true },
} satisfies Options

export default ImageOverlay
