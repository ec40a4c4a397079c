import { Button } from '@zelto/components/buttons/Button'
import { Divider } from '@zelto/components/layout/layout'
import { Callout } from '@zelto/components/notices/Callout'
import { Heading2 } from '@zelto/components/text/textFamily'
import { DownloadIcon } from '@zelto/icons/handDrawnIcons'
import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/enrollment'
import { onLabOrderFormClick, type PortalPdf } from '@zelto/utils/labOrder'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isMobile as isPhone } from '../isMobile'
import { type PortalModal } from '../PortalModal'
import { FindALabHeader } from './FindALabHeader'
import { LabParagraph } from './LabParagraph'
import { LabSupportModal } from './LabSupportModal'

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 476, marginBottom: 40 },
  belowTop: { marginTop: 40 },
  card: { gap: 10, padding: 30, borderRadius: 20, backgroundColor: Colors.white },
  title: { marginBottom: 8 },
  notice: { paddingVertical: 20, paddingHorizontal: 20 },
  find: { marginTop: 22 },
  centred: { textAlign: 'center' },
})

interface Props {
  applicantFirstName?: string
  applicantLastName?: string
  onFindLabClick?: () => void
  onNoLabClick?: () => void
  /** The order to take along: a PDF, or else the address of a form. */
  labOrderFormPdf?: PortalPdf
  labOrderFormUrl?: string
  showHeader?: boolean
  onBack?: () => void
  /** Of the websites: the page where labs are found. The app opens it by itself. */
  externalRedirectLocation?: string
  /** Of the websites: shows where to get help if no lab is near. */
  PAModal?: PortalModal
  /** Whether this is the phone's app, also in a browser. */
  isMobile?: boolean
}

/** Tells an applicant how to get the lab work done. */
export const FindALab = ({
  applicantFirstName: firstName = '',
  applicantLastName: lastName = '',
  onFindLabClick,
  onNoLabClick,
  labOrderFormPdf: pdf,
  labOrderFormUrl: url,
  showHeader = true,
  onBack,
  externalRedirectLocation,
  PAModal,
  isMobile = isPhone(),
}: Props) => {
  const [isSupportOpen, setSupportOpen] = useState(false)
  return (
    <View style={[styles.column, showHeader && styles.belowTop]}>
      {PAModal && !isMobile && (
        <LabSupportModal PAModal={PAModal} isOpen={isSupportOpen} closeModal={() => setSupportOpen(false)} />
      )}
      {showHeader && <FindALabHeader onBack={onBack} />}
      <View style={styles.card}>
        <Heading2 message={messages.findALabCorp} style={styles.title} />
        <LabParagraph weight="500" message={messages.anOrderGenerated} />
        <View>
          <LabParagraph
            weight="500"
            message={{ message: messages.firstNameLabOrder, values: { firstName } }}
          />
          <LabParagraph weight="500" message={{ message: messages.lastNameLabOrder, values: { lastName } }} />
        </View>
        {(pdf || url) && (
          <Button
            intent="tertiary"
            iconBefore={<DownloadIcon />}
            labelMessage={messages.downloadLabOrder}
            onPress={() => onLabOrderFormClick({ pdf, url })}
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
          onPress={() => {
            onFindLabClick?.()
            if (externalRedirectLocation) followLink(externalRedirectLocation)
          }}
          style={styles.find}
        />
        <LabParagraph
          {...textPress(() => {
            onNoLabClick?.()
            setSupportOpen(true)
          })}
          weight="500"
          color="secondary"
          message={messages.noLabcorp}
          style={styles.centred}
        />
      </View>
    </View>
  )
}
