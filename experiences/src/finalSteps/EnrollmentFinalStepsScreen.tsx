import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { followLink } from '@zelto/platform/links/followLink'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/enrollment'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionCardList } from '../actions/ActionCardList'
import { type ActionListEntry } from '../actions/SingleAction'
import { EnrollmentCallouts } from '../enrollmentCallouts/EnrollmentCallouts'
import { type EnrollmentCalloutsProps } from '../enrollmentCallouts/EnrollmentCalloutsProps'
import { SupportLine } from '../enrollmentStatus/SupportLine'
import { type PortalModal } from '../PortalModal'
import { DownloadBanner } from './DownloadBanner'
import { Questions } from './Questions'
import { useDetailsModal } from './useDetailsModal'
import { Welcome } from './Welcome'

const styles = StyleSheet.create({
  page: { gap: 24 },
  modal: { width: '100%', maxWidth: 540, borderRadius: 20 },
  details: { backgroundColor: designTokens.primitives.color.white, overflow: 'hidden' },
})

const CARE_PROTOCOLS = ['enrollment-web']

type CalloutsProps = Pick<
  EnrollmentCalloutsProps,
  | 'enrollment'
  | 'epGet'
  | 'epGetPdf'
  | 'locale'
  | 'env'
  | 'pushLink'
  | 'showLabOrderDownload'
  | 'showCalendlyForHP'
>

interface Props extends ComponentProps<typeof DownloadBanner>, CalloutsProps {
  /** The website's own modal, which shows details. */
  ModalComponent: PortalModal
  // Feature flags of the website, each of which can be on without the others.
  /** Hides the progress of the call with an enrollment advisor. The page then ends with other ways to ask questions. */
  isSkippingIntakeCall?: boolean
  /** Adds the progress of the first steps, such as the health history. */
  showStreamlinedEnrollment?: boolean
  /** Also hides the progress of that call, shows only the cards that are meant for websites, and offers the phone app. */
  isAcceleratedOnboarding?: boolean
}

/**
 * The home page of the enrollment portal, for applicants who have passed the first checks. It shows the next steps as cards,
 * and below them how far each step is.
 */
export const EnrollmentFinalStepsScreen = ({
  ModalComponent,
  onTextLinkPress,
  onDownloadAppPress,
  isSkippingIntakeCall = false,
  showStreamlinedEnrollment = false,
  isAcceleratedOnboarding = false,
  ...calloutsProps
}: Props) => {
  const { enrollment, pushLink } = calloutsProps
  const { modal, setModalVisible, setCallDetails, openActionDetails, closeActionDetails } = useDetailsModal()

  // The callouts below need the cards, too: a step that has a card gets no callout.
  const [actions, setActions] = useState<ActionListEntry[]>([])
  const [isLoadingActions, setLoadingActions] = useState(true)

  const nextSteps = useMessageText(messages.yourNextSteps)
  const progress = useMessageText(messages.yourProgress)
  return (
    <View style={styles.page}>
      {isAcceleratedOnboarding && <DownloadBanner {...{ onTextLinkPress, onDownloadAppPress }} />}
      <ModalComponent
        isOpen={modal.isOpen}
        requestCloseFn={() => setModalVisible(false)}
        style={styles.modal}
        accessibilityLabel={modal.subject === 'action' ? nextSteps : progress}
      >
        <View style={[styles.modal, styles.details]}>{modal.content}</View>
      </ModalComponent>
      <Welcome user={enrollment.user} {...{ showStreamlinedEnrollment, pushLink }} />
      <View>
        <Heading size={3}>{nextSteps}</Heading>
        <ActionCardList
          careProtocols={isAcceleratedOnboarding ? CARE_PROTOCOLS : undefined}
          zeroActionsMessage={messages.noActionsNextSteps}
          onRetrieveActions={entries => {
            setActions(entries)
            setLoadingActions(false)
          }}
          // Also called if the cards can't be loaded. Then the callouts are shown without them.
          doneLoading={() => setLoadingActions(false)}
          goToLink={link => (link.startsWith('/') ? pushLink(link) : followLink(link))}
          displayActionDetails={openActionDetails}
          closeActionDetails={closeActionDetails}
        />
      </View>
      <View>
        <Heading size={3}>{progress}</Heading>
        <EnrollmentCallouts
          {...calloutsProps}
          {...{ isSkippingIntakeCall, showStreamlinedEnrollment, isAcceleratedOnboarding }}
          retrievedActions={actions}
          isRetrievingActions={isLoadingActions}
          setModalContent={setCallDetails}
          setModalVisible={setModalVisible}
        />
      </View>
      {isSkippingIntakeCall ? <Questions {...{ isAcceleratedOnboarding, pushLink }} /> : <SupportLine />}
    </View>
  )
}
