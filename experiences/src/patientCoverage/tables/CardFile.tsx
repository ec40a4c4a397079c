import { Button } from '@zelto/components/buttons/Button'
import { Spacer } from '@zelto/components/layout/layout'
import { useTheme } from '@zelto/components/styled'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { FileLink, PdfFile, PictureFile } from '@zelto/platform/openedFiles'
import { PDF } from '@zelto/platform/openedFiles/safeType'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { View } from 'react-native'
import { type CardImage } from '../cards/CardImage'
import { getResponseLastCheckedText } from '../coverageReaders'

const OPEN = 'Click here to open in new tab'
const SAVE = 'Click here to save the file'
const CARD = 'Insurance card'
const REMOVE = { id: 'update', defaultMessage: 'Remove image' }

interface Props {
  image: CardImage
  /** The record of the card. */
  reference: CoverageDocumentReference | undefined
  onRemove: () => void
}

/** The file of one insurance card. */
export const CardFile = ({ image: { url, mimetype }, reference, onRemove }: Props) => {
  const { textLinkColor: color } = useTheme()
  const updated = `Last Updated: ${getResponseLastCheckedText(reference)}`
  return (
    <View>
      <HelperText>{updated}</HelperText>
      <Spacer height={8} />
      {mimetype.startsWith('image/') ? (
        <PictureFile url={url} name={CARD} />
      ) : (
        <FileLink url={url}>
          <Base style={{ color, fontSize: 16 }}>{mimetype === PDF ? OPEN : SAVE}</Base>
        </FileLink>
      )}
      {mimetype === PDF && (
        <>
          <Spacer height={8} />
          <PdfFile url={url} name={CARD} />
        </>
      )}
      <Spacer height={8} />
      <Button size="small" intent="secondary" labelMessage={REMOVE} onPress={onRemove} />
    </View>
  )
}
