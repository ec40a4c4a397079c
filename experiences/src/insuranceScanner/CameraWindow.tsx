import { ImageCaptureComponent } from '@zelto/components/capture/ImageCaptureComponent'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { showFullScreen } from '@zelto/platform/fullScreen'
import { messages } from '@zelto/translations/enrollment'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { useEffect } from 'react'

/** The id of the camera's view, by which the browser shows it in full screen. */
const ID = 'ImageCaptureComponent'

interface Props {
  onExit: () => void
  onAcceptPhoto: (photo: string) => void
}

/** The camera, in a modal window over the scanner. The form below keeps what was typed. */
export const CameraWindow = ({ onExit, onAcceptPhoto }: Props) => {
  useEffect(() => showFullScreen(ID), [])
  return (
    <ModalWindow isOpen onClose={onExit} accessibilityLabel={useMessageText(messages.scanInsuranceHeader)}>
      <ImageCaptureComponent id={ID} onExit={onExit} onAcceptPhoto={onAcceptPhoto} />
    </ModalWindow>
  )
}
