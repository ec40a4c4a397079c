import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Divider } from '@zelto/components/layout/layout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'
import { InterposeView } from '@zelto/theme/InterposeView'
import {
  type CoverageDocumentReference,
  type EligibilityResponse,
  type SfDeployment,
} from '@zelto/wire/insurance'
import { StyleSheet, View } from 'react-native'
import { type CardImage } from '../cards/CardImage'
import {
  getResponseLastCheckedText,
  getResponseReasonCode,
  getResponseReasonText,
  getResponseStatusText,
} from '../readers/responseReaders'
import { DeploymentLink } from './DeploymentLink'
import { InsuranceCards } from './InsuranceCards'
import { LabeledEntry } from './LabeledEntry'

const RETRIEVING = 'Retrieving a new eligibility response...'

const styles = StyleSheet.create({
  column: { width: 200, gap: 16 },
  box: { padding: 12, borderRadius: 8 },
  pending: { gap: 12, alignItems: 'center' },
  pendingText: { fontWeight: '700', textAlign: 'center' },
})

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

/** A narrow column with the insurer's newest response about a patient, and below it the patient's insurance cards. */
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
  return (
    <View style={styles.column}>
      <InterposeView with={<Divider />} flexDirection="column" style={[styles.box, { backgroundColor }]}>
        <LabeledEntry label="Eligibility Status" isAnnounced>
          {getResponseStatusText(eligibilityResponse)}
        </LabeledEntry>
        <LabeledEntry label="Eligibility Reason">{getResponseReasonText(eligibilityResponse)}</LabeledEntry>
        <LabeledEntry label="Eligibility Reason Code">
          {getResponseReasonCode(eligibilityResponse)}
        </LabeledEntry>
        <LabeledEntry label="Deployment">
          <DeploymentLink response={eligibilityResponse} deployments={deployments} />
        </LabeledEntry>
        <LabeledEntry label="Last Checked At" isAnnounced>
          {getResponseLastCheckedText(eligibilityResponse)}
        </LabeledEntry>
        <InsuranceCards
          images={images}
          references={documentReferences}
          isUpdating={imageUpdateInProgress}
          onAdd={onAddCard}
          onRemove={onRemoveCard}
        />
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
