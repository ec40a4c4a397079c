/*
 * Lets applicants choose photos of their card and hands them to `postImages`. The chosen files
 * live in this component's own state, while the upload and its progress belong to the caller, who
 * reports them through `isUploadingImages`. The page view and both buttons get the same path.
 */
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { View } from 'react-native'
import { type Tracking } from '../CheckProps'
import { ButtonRow } from '../parts/ButtonRow'
import { InsuranceHeading2 } from '../parts/headings'
import { Paragraph } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton, TrackedButton } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { CardSide } from './CardSide'

const PATH = '/image-upload'

interface Props extends Tracking {
  /**
   * Shows the upload button as loading. The skip button doesn't get this flag.
   */
  isUploadingImages: boolean
  /**
   * `back` is undefined if only the front was chosen.
   */
  postImages: (front: File, back?: File) => void
  onSkip: () => void
}

/** Asks for photos of the insurance card. Only the front is required. */
export const Photos = ({ isUploadingImages, postImages, onSkip, ...tracking }: Props) => {
  // Undefined until a file is chosen. Until then the upload button is disabled, and its handler
  // checks `front` once more, which also narrows the type for `postImages`.
  const [front, setFront] = useState<File>()
  const [back, setBack] = useState<File>()
  usePageView(PATH, tracking)
  return (
    <Screen testID="image-upload-container">
      <InsuranceHeading2 message={messages.uploadImage} />
      <Paragraph message={messages.attachImageTroubleShooting} />
      <View>
        <Paragraph message={messages.fileTypes} />
        <Paragraph message={messages.imageFileSize} />
      </View>
      <CardSide label={messages.front} file={front} onChoose={setFront} />
      <CardSide label={messages.cameraDirectionBack} file={back} onChoose={setBack} />
      <ButtonRow>
        <TrackedButton
          {...tracking}
          path={PATH}
          event="Upload"
          labelMessage={messages.upload}
          disabled={!front}
          loading={isUploadingImages}
          onPress={() => front && postImages(front, back)}
          testID="timeoutContinueButton"
        />
        <SkipButton {...tracking} path={PATH} onPress={onSkip} />
      </ButtonRow>
    </Screen>
  )
}
