/*
 * Shows the file pickers and the camera on one gallery page, each with a way to see what it hands
 * back. The pickers for reports and pictures write their result as text through the setter that
 * Kept passes to its child function, and the same function prints that text below. The camera
 * needs more than a text, so InsuranceCard holds the open window and the accepted photo itself.
 */
import { Button } from '@zelto/components/buttons/Button'
import { AcceptedFileTypes } from '@zelto/components/capture/AcceptedFileTypes'
import { FileDropZone } from '@zelto/components/capture/FileDropZone'
import { ImageCaptureComponent } from '@zelto/components/capture/ImageCaptureComponent'
import { JsonFilePicker } from '@zelto/components/capture/JsonFilePicker'
import { Body } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { Kept } from '../Kept'
import { type Page } from '../Page'

/**
 * React Native cannot work out the size of an image given by uri, so without a width and height
 * the photo would not show.
 */
const styles = StyleSheet.create({
  photo: { width: 240, height: 180 },
  noBorder: { borderWidth: 0 },
})

/**
 * Leaving the camera or closing the window changes isOpen alone, so a photo accepted earlier stays
 * on the page. Until the first one is accepted, photo is undefined and no Image is drawn.
 */
const InsuranceCard = () => {
  const [isOpen, setOpen] = useState(false)
  const [photo, setPhoto] = useState<string>()
  const close = () => setOpen(false)
  return (
    <>
      <Button labelMessage={messages.hintBoxHeader} onPress={() => setOpen(true)} />
      {photo && <Image accessibilityLabel="Insurance card" source={{ uri: photo }} style={styles.photo} />}
      <ModalWindow isOpen={isOpen} onClose={close} accessibilityLabel="Camera">
        <ImageCaptureComponent
          id="ImageCaptureComponent"
          onExit={close}
          onAcceptPhoto={accepted => {
            // The new photo replaces the former one. Accepting does not close the window by itself
            // here, hence the call of close that follows.
            setPhoto(accepted)
            close()
          }}
        />
      </ModalWindow>
    </>
  )
}

/**
 * Everything but pdf counts as a picture, so a type added to AcceptedFileTypes also turns up in
 * the FileDropZone sample.
 */
const { pdf, ...pictures } = AcceptedFileTypes

/**
 * Each new choice of files replaces the text shown before. For pictures only the names are kept:
 * a.png and b.png become 'a.png, b.png'.
 */
export const capture: Page = {
  title: 'Files and camera',
  samples: {
    'JsonFilePicker, for reports': () => (
      <Kept start="">
        {(records, setRecords) => (
          <>
            <JsonFilePicker
              accept={[pdf]}
              setEncodedFiles={files => setRecords(JSON.stringify(files, undefined, 1))}
            />
            <Body>{records}</Body>
          </>
        )}
      </Kept>
    ),
    'JsonFilePicker without its border, with a label of its own': () => (
      <JsonFilePicker
        accept={[pdf]}
        labelMessage={messages.scanInsuranceHeader}
        setEncodedFiles={() => {}}
        style={styles.noBorder}
      />
    ),
    'FileDropZone, for pictures': () => (
      <Kept start="">
        {(names, setNames) => (
          <>
            <FileDropZone
              accept={Object.values(pictures)}
              onSetFiles={files => setNames(files.map(({ name }) => name).join(', '))}
            />
            <Body>{names}</Body>
          </>
        )}
      </Kept>
    ),
    'ImageCaptureComponent, with its CameraPreview': () => <InsuranceCard />,
  },
}
