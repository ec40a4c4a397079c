import { Button } from '@zelto/components/buttons/Button'
import { Divider } from '@zelto/components/layout/layout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { chooseFile } from '@zelto/platform/fileChooser'
import { InterposeView } from '@zelto/theme/InterposeView'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { type CardImage } from '../cards/CardImage'
import { CardFile } from './CardFile'
import { LabeledEntry } from './LabeledEntry'

const SELECT_FILE = { id: 'select-image', defaultMessage: 'Select file' }

interface Props {
  /** The files of the cards. */
  images: CardImage[]
  /** The records of the cards. */
  references: CoverageDocumentReference[]
  /** Whether a card is being added or removed. A spinner replaces the cards meanwhile. */
  isUpdating: boolean
  onAdd: (file: File) => void
  onRemove: (documentReferenceId: string) => void
}

/** A patient's insurance cards in the coverage editor, with buttons that add and remove one. */
export const InsuranceCards = ({ images, references, isUpdating, onAdd, onRemove }: Props) => {
  if (isUpdating)
    return (
      <LabeledEntry label="Updating images">
        <Spinner size="large" />
      </LabeledEntry>
    )

  const chooseCard = async () => {
    const file = await chooseFile({ accept: 'image/*,application/pdf', id: 'imageUpload' })
    if (file) onAdd(file)
  }
  return (
    <InterposeView with={<Divider />}>
      <LabeledEntry label="Add Insurance Card Image">
        <Button
          size="small"
          intent="secondary"
          labelMessage={SELECT_FILE}
          onPress={() => void chooseCard()}
        />
      </LabeledEntry>
      {images.map(image => {
        const id = image.document_reference_id
        return (
          <CardFile
            key={id}
            image={image}
            reference={references.find(reference => reference.id?.value === id)}
            onRemove={() => onRemove(id)}
          />
        )
      })}
    </InterposeView>
  )
}
