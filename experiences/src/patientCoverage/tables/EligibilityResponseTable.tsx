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

const ADD = 'Add Insurance Card Image'
const UPDATING = 'Updating images'
const WAITING = 'Retrieving a new eligibility response...'
const SELECT = { id: 'select-image', defaultMessage: 'Select file' }

const styles = StyleSheet.create({
  column: { width: 200, gap: 16 },
  box: { padding: 12, borderRadius: 8 },
  entry: { gap: 4 },
  value: { fontSize: 16 },
  waiting: { gap: 12, alignItems: 'center' },
  waitingText: { fontWeight: '700', textAlign: 'center' },
})

interface EntryProps {
  label: string
  /** Has screen readers tell of each new value. */
  isTold?: boolean
  children: ReactNode
}

const Entry = ({ label, isTold = false, children }: EntryProps) => (
  <View role={isTold ? 'status' : undefined} style={styles.entry}>
    <HelperText>{label}</HelperText>
    {typeof children === 'string' ? <Body style={styles.value}>{children}</Body> : children}
  </View>
)

interface Props {
  /** May be an empty record. */
  eligibilityResponse?: EligibilityResponse
  /** Whether a new response is being waited for. */
  pollInProgress?: boolean
  deployments?: SfDeployment[]
  images?: CardImage[]
  documentReferences?: CoverageDocumentReference[]
  /** Whether a card is being added or removed. */
  imageUpdateInProgress?: boolean
  onAddCard: (file: File) => void
  onRemoveCard: (documentReferenceId: string) => void
}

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
  const choose = async () => {
    const file = await chooseFile({ accept: 'image/*,application/pdf', id: 'imageUpload' })
    if (file) onAddCard(file)
  }
  const cards = imageUpdateInProgress
    ? [
        <Entry key="updating" label={UPDATING}>
          <Spinner size="large" />
        </Entry>,
      ]
    : [
        <Entry key="add" label={ADD}>
          <Button size="small" intent="secondary" labelMessage={SELECT} onPress={() => void choose()} />
        </Entry>,
        ...images.map(image => (
          <CardFile
            key={image.document_reference_id}
            image={image}
            reference={documentReferences.find(({ id }) => id?.value === image.document_reference_id)}
            onRemove={() => onRemoveCard(image.document_reference_id)}
          />
        )),
      ]
  return (
    <View style={styles.column}>
      <InterposeView with={<Divider />} flexDirection="column" style={[styles.box, { backgroundColor }]}>
        <Entry label="Eligibility Status" isTold>
          {getResponseStatusText(eligibilityResponse)}
        </Entry>
        <Entry label="Eligibility Reason">{getResponseReasonText(eligibilityResponse)}</Entry>
        <Entry label="Eligibility Reason Code">{getResponseReasonCode(eligibilityResponse)}</Entry>
        <Entry label="Deployment">
          <DeploymentLink response={eligibilityResponse} deployments={deployments} />
        </Entry>
        <Entry label="Last Checked At" isTold>
          {getResponseLastCheckedText(eligibilityResponse)}
        </Entry>
        {cards}
      </InterposeView>
      {/* It stands there before its text, or else screen readers miss it. */}
      <View role="status">
        {pollInProgress && (
          <View style={styles.waiting}>
            <Body style={styles.waitingText}>{WAITING}</Body>
            <Spinner size="large" />
          </View>
        )}
      </View>
    </View>
  )
}

export const EligibilityResponseTable = withZelto(InnerEligibilityResponse)
