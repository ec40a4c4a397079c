import { Button } from '@zelto/components/buttons/Button'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Divider } from '@zelto/components/layout/layout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { Body, HelperText } from '@zelto/components/text/textFamily'
import { chooseFile } from '@zelto/platform/fileChooser'
import { InterposeView } from '@zelto/theme/InterposeView'
import {
  type CoverageDocumentReference,
  type EligibilityResponse,
  type SfDeployment,
} from '@zelto/wire/insurance'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type CardImage } from '../cards/CardImage'
import {
  getResponseLastCheckedText,
  getResponseReasonCode,
  getResponseReasonText,
  getResponseStatusText,
} from '../coverageReaders'
import { CardFile } from './CardFile'
import { DeploymentLink } from './DeploymentLink'

const ADD_CARD = 'Add Insurance Card Image'
const UPDATING_CARDS = 'Updating images'
const RETRIEVING = 'Retrieving a new eligibility response...'
const SELECT_FILE = { id: 'select-image', defaultMessage: 'Select file' }

const styles = StyleSheet.create({
  column: { width: 200, gap: 16 },
  box: { padding: 12, borderRadius: 8 },
  entry: { gap: 4 },
  value: { fontSize: 16 },
  pending: { gap: 12, alignItems: 'center' },
  pendingText: { fontWeight: '700', textAlign: 'center' },
})

interface EntryProps {
  label: string
  /** Whether screen readers announce each new value. */
  isAnnounced?: boolean
  children: ReactNode
}

/** A label above its value. */
const Entry = ({ label, isAnnounced = false, children }: EntryProps) => (
  <View role={isAnnounced ? 'status' : undefined} style={styles.entry}>
    <HelperText>{label}</HelperText>
    {typeof children === 'string' ? <Body style={styles.value}>{children}</Body> : children}
  </View>
)

interface Props {
  /** The newest response. Missing values are displayed as "--". */
  eligibilityResponse?: EligibilityResponse
  /** Whether a save or the response to it is pending. */
  pollInProgress?: boolean
  deployments?: SfDeployment[]
  /** The files of the insurance cards. */
  images?: CardImage[]
  /** The records of the insurance cards. */
  documentReferences?: CoverageDocumentReference[]
  /** Whether a card is being added or removed. */
  imageUpdateInProgress?: boolean
  onAddCard: (file: File) => void
  onRemoveCard: (documentReferenceId: string) => void
}

/** The insurer's newest response about a patient, and the patient's insurance cards. */
export const InnerEligibilityResponse = ({
  eligibilityResponse,
  pollInProgress = false,
  deployments,
  images = [],
  documentReferences = [],
  imageUpdateInProgress = false,
  onAddCard,
  onRemoveCard,
}: Props) => {
  const { tableRowShadedColor: backgroundColor } = useTheme()
  const chooseCard = async () => {
    const file = await chooseFile({ accept: 'image/*,application/pdf', id: 'imageUpload' })
    if (file) onAddCard(file)
  }
  const findReference = (image: CardImage) =>
    documentReferences.find(({ id }) => id?.value === image.document_reference_id)
  const cards = [
    <Entry key="add" label={ADD_CARD}>
      <Button size="small" intent="secondary" labelMessage={SELECT_FILE} onPress={() => void chooseCard()} />
    </Entry>,
    ...images.map(image => (
      <CardFile
        key={image.document_reference_id}
        image={image}
        reference={findReference(image)}
        onRemove={() => onRemoveCard(image.document_reference_id)}
      />
    )),
  ]
  return (
    <View style={styles.column}>
      <InterposeView with={<Divider />} flexDirection="column" style={[styles.box, { backgroundColor }]}>
        <Entry label="Eligibility Status" isAnnounced>
          {getResponseStatusText(eligibilityResponse)}
        </Entry>
        <Entry label="Eligibility Reason">{getResponseReasonText(eligibilityResponse)}</Entry>
        <Entry label="Eligibility Reason Code">{getResponseReasonCode(eligibilityResponse)}</Entry>
        <Entry label="Deployment">
          <DeploymentLink response={eligibilityResponse} deployments={deployments} />
        </Entry>
        <Entry label="Last Checked At" isAnnounced>
          {getResponseLastCheckedText(eligibilityResponse)}
        </Entry>
        {/* An array and not a fragment, so that there is also a divider between the cards. */}
        {imageUpdateInProgress ? (
          <Entry key="updating" label={UPDATING_CARDS}>
            <Spinner size="large" />
          </Entry>
        ) : (
          cards
        )}
      </InterposeView>
      {/* Always rendered: screen readers only announce a text that appears in an existing status. */}
      <View role="status">
        {pollInProgress && (
          <View style={styles.pending}>
            <Body style={styles.pendingText}>{RETRIEVING}</Body>
            <Spinner size="large" />
          </View>
        )}
      </View>
    </View>
  )
}

export const EligibilityResponseTable = withZelto(InnerEligibilityResponse)
