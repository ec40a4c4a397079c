import { withoutSecrets } from '@zelto/platform/links'
import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { type VideoSource } from '@zelto/platform/video'
import { dismissVideoOverlay } from '../../navigation/overlays'
import { useOverlayScreen } from '../../navigation/screenTracking'
import { VideoModal } from './VideoModal'

const close = () => {
  // Fails if the person has already closed the overlay with the phone's back button.
  dismissVideoOverlay().catch(() => {})
}

/** Plays a video above everything else. */
const VideoOverlay = ({ componentId, source }: ScreenProps & { source: VideoSource }) => {
  useOverlayScreen(componentId, {
    uri: typeof source === 'number' ? source : withoutSecrets(source.uri),
  })
  return <VideoModal source={source} onCloseVideo={close} />
}
VideoOverlay.options = {
  layout: { background: 'transparent' },
  overlay: { interceptTouches: true },
} satisfies Options

export default VideoOverlay
