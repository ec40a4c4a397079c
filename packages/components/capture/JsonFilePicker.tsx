import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type EncodedFile, encodeFiles } from './encodeFiles'
import { FileDropZone, type FileDropZoneProps } from './FileDropZone'

interface Props extends Omit<FileDropZoneProps, 'onSetFiles'> {
  /** Called once for each drop or choice, unless none of its files could be read. */
  setEncodedFiles: (files: EncodedFile[]) => void
  /** Called with true for each drop or choice, and with false when its files have been read: that may take a while. */
  onReading?: (isReading: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** Turns files that are dropped or chosen into records for JSON. Only web pages show it. */
export const JsonFilePicker = ({ setEncodedFiles, onReading, style, ...zone }: Props) => {
  const encode = async (files: File[]) => {
    onReading?.(true)
    const encoded = await encodeFiles(files)
    if (encoded.length) setEncodedFiles(encoded)
    onReading?.(false)
  }
  return (
    <View style={[{ borderWidth: 2, borderStyle: 'solid', borderColor: 'black' }, style]}>
      <FileDropZone {...zone} onSetFiles={files => void encode(files)} />
    </View>
  )
}
