import { ImageCaptureComponent } from '@zelto/components/capture/ImageCaptureComponent'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { showFullScreen } from '@zelto/platform/fullScreen'
import { messages } from '@zelto/translations/enrollment'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { useEffect } from 'react'

const ID = 'ImageCaptureComponent'

interface Props {
  onExit: () => void
  onAcceptPhoto: (photo: string) => void
}

/** The camera, over everything else: what has been typed below stays. */
export const CameraWindow = ({ onExit, onAcceptPhoto }: Props) => {
  useEffect(() => showFullScreen(ID), [])
  return (
    <ModalWindow isOpen onClose={onExit} accessibilityLabel={useMessageText(messages.scanInsuranceHeader)}>
      <ImageCaptureComponent id={ID} onExit={onExit} onAcceptPhoto={onAcceptPhoto} />
    </ModalWindow>
  )
}
