import { Button } from '@zelto/components/buttons/Button'
import { Card } from '@zelto/components/cards/Card'
import { Divider } from '@zelto/components/layout/layout'
import { Callout } from '@zelto/components/notices/Callout'
import { Heading2 } from '@zelto/components/text/textFamily'
import { DownloadIcon } from '@zelto/icons/handDrawnIcons'
import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { onLabOrderFormClick, type PortalPdf } from '@zelto/utils/labOrder'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type PortalModal } from '../PortalModal'
import { FindALabHeader } from './FindALabHeader'
import { LabParagraph } from './LabParagraph'
import { LabSupportModal } from './LabSupportModal'

interface Props {
  applicantFirstName?: string
  applicantLastName?: string
  /** Called when the applicant wants to find a lab. The app then opens the lab company's page. */
  onFindLabClick?: () => void
  /** Called when the applicant has found no lab nearby. The app then opens a screen with contacts. */
  onNoLabClick?: () => void
  /** The lab order that the applicant can download. If there is no PDF, it's the web page with the form. */
  labOrderFormPdf?: PortalPdf
  labOrderFormUrl?: string
  showHeader?: boolean
  onBack?: () => void
  /** Only for websites: the lab company's page, which opens after `onFindLabClick`. */
  externalRedirectLocation?: string
  /**
   * Only for websites: their modal window, which opens with contacts for applicants who have found no lab nearby. "PA" stands
   * for the patient app.
   */
  PAModal?: PortalModal
}

/** Explains to an applicant how to get their lab work done, and leads to the page on which they find a lab. */
export const FindALab = ({
  applicantFirstName = '',
  applicantLastName = '',
  onFindLabClick,
  onNoLabClick,
  labOrderFormPdf,
  labOrderFormUrl,
  showHeader = true,
  onBack,
  externalRedirectLocation,
  PAModal,
}: Props) => {
  const [isSupportModalOpen, setSupportModalOpen] = useState(false)
  const hasLabOrder = !!labOrderFormPdf || !!labOrderFormUrl
  const findLab = () => {
    onFindLabClick?.()
    if (externalRedirectLocation) followLink(externalRedirectLocation)
  }
  const showSupport = () => {
    onNoLabClick?.()
    setSupportModalOpen(true)
  }
  return (
    <View style={[styles.column, showHeader && styles.withHeader]}>
      {PAModal && (
        <LabSupportModal
          PAModal={PAModal}
          isOpen={isSupportModalOpen}
          closeModal={() => setSupportModalOpen(false)}
        />
      )}
      {showHeader && <FindALabHeader onBack={onBack} />}
      <Card style={styles.card}>
        <Heading2 message={messages.findALabCorp} style={styles.title} />
        <LabParagraph weight="500" message={messages.anOrderGenerated} />
        <View>
          <LabParagraph
            weight="500"
            message={{ message: messages.firstNameLabOrder, values: { firstName: applicantFirstName } }}
          />
          <LabParagraph
            weight="500"
            message={{ message: messages.lastNameLabOrder, values: { lastName: applicantLastName } }}
          />
        </View>
        {hasLabOrder && (
          <Button
            intent="tertiary"
            iconBefore={<DownloadIcon />}
            labelMessage={messages.downloadLabOrder}
            onPress={() => onLabOrderFormClick({ pdf: labOrderFormPdf, url: labOrderFormUrl })}
            testID="downloadLabOrderButton"
          />
        )}
        <Callout intent="info" description={messages.ifNotName} style={styles.notice} />
        <Divider />
        <LabParagraph message={messages.checkLocationDetails} />
        <Callout intent="info" description={messages.fastingReminder} style={styles.notice} />
        <LabParagraph message={messages.selectRoutineLabwork} />
        <Button
          intent="secondary"
          width="wide"
          labelMessage={messages.findALabCorp}
          onPress={findLab}
          style={styles.findButton}
        />
        <LabParagraph
          {...textPress(showSupport)}
          weight="500"
          color="secondary"
          message={messages.noLabcorp}
          style={styles.noLabLink}
        />
      </Card>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 476, marginBottom: 40 },
  withHeader: { marginTop: 40 },
  card: { gap: 10, padding: 20 },
  title: { marginBottom: 8 },
  notice: { paddingVertical: 20, paddingHorizontal: 20 },
  findButton: { marginTop: 10 },
  noLabLink: { textAlign: 'center' },
})
