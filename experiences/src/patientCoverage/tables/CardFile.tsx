import { Button } from '@zelto/components/buttons/Button'
import { Spacer } from '@zelto/components/layout/layout'
import { useTheme } from '@zelto/components/styled'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { FileLink, PdfFile, PictureFile } from '@zelto/platform/openedFiles'
import { PDF } from '@zelto/platform/openedFiles/safeType'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { View } from 'react-native'
import { type CardImage } from '../cards/CardImage'
import { getLastUpdatedText } from '../readers/responseReaders'

const OPEN_PDF = 'Click here to open in new tab'
const SAVE_FILE = 'Click here to save the file'
const FILE_NAME = 'Insurance card'
const REMOVE = { id: 'update', defaultMessage: 'Remove image' }

interface Props {
  image: CardImage
  /** The record of the card, which has the date of its last change. */
  reference: CoverageDocumentReference | undefined
  onRemove: () => void
}

/**
 * An insurance card in the coverage editor, with a button that removes it. Pictures and PDFs are displayed. Any other file can
 * only be saved, since it might run scripts on the page.
 */
export const CardFile = ({ image: { url, mimetype }, reference, onRemove }: Props) => {
  const { textLinkColor: color } = useTheme()
  const updated = `Last Updated: ${getLastUpdatedText(reference)}`
  return (
    <View>
      <HelperText>{updated}</HelperText>
      <Spacer height={8} />
      {mimetype.startsWith('image/') ? (
        <PictureFile url={url} name={FILE_NAME} />
      ) : (
        <FileLink url={url}>
          <Base style={{ color, fontSize: 16 }}>{mimetype === PDF ? OPEN_PDF : SAVE_FILE}</Base>
        </FileLink>
      )}
      {mimetype === PDF && (
        <>
          <Spacer height={8} />
          <PdfFile url={url} name={FILE_NAME} />
        </>
      )}
      <Spacer height={8} />
      <Button size="small" intent="secondary" labelMessage={REMOVE} onPress={onRemove} />
    </View>
  )
}
