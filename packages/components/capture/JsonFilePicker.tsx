import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type EncodedFile, encodeFiles } from './encodeFiles'
import { FileDropZone, type FileDropZoneProps } from './FileDropZone'

interface Props extends Omit<FileDropZoneProps, 'onSetFiles'> {
  /** Called once for each drop or choice, with the files that could be read. Not called if there are none. */
  setEncodedFiles: (files: EncodedFile[]) => void
  /** Called with `true` when the person has dropped or chosen files, and with `false` when all of them were read. */
  onReading?: (isReading: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A framed `FileDropZone` that encodes the files in base64, so that a JSON request can contain them. Only for browsers. */
export const JsonFilePicker = ({ setEncodedFiles, onReading, style, ...dropZone }: Props) => {
  const readFiles = async (files: File[]) => {
    onReading?.(true)
    const encoded = await encodeFiles(files)
    if (encoded.length) setEncodedFiles(encoded)
    onReading?.(false)
  }
  return (
    <View style={[{ borderWidth: 2, borderStyle: 'solid', borderColor: 'black' }, style]}>
      <FileDropZone {...dropZone} onSetFiles={files => void readFiles(files)} />
    </View>
  )
}
