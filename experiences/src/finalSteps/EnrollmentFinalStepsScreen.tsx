import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { followLink } from '@zelto/platform/links/followLink'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/enrollment'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionCardList } from '../actions/ActionCardList'
import { type ActionListEntry } from '../actions/SingleAction'
import { EnrollmentCallouts } from '../enrollmentCallouts/EnrollmentCallouts'
import { SupportLine } from '../enrollmentStatus/SupportLine'
import { linkTo } from '../linkTo'
import { type PortalModal } from '../PortalModal'
import { DownloadBanner } from './DownloadBanner'
import { Questions } from './Questions'
import { Details } from './textParts'

const styles = StyleSheet.create({
  page: { gap: 24 },
  window: { width: '100%', maxWidth: 540, borderRadius: 20 },
  details: { backgroundColor: designTokens.primitives.color.white, overflow: 'hidden' },
})

const CARE_PROTOCOLS = ['enrollment-web']

/** What the website's window shows. */
interface WindowState {
  isOpen: boolean
  content?: ReactNode
  isOfAction?: boolean
}

interface Props
  extends
    ComponentProps<typeof DownloadBanner>,
    Pick<
      ComponentProps<typeof EnrollmentCallouts>,
      | 'enrollment'
      | 'epGet'
      | 'epGetPdf'
      | 'locale'
      | 'env'
      | 'pushLink'
      | 'showLabOrderDownload'
      | 'showCalendlyForHP'
    > {
  /** The website's own window for details. */
  ModalComponent: PortalModal
  isSkippingIntakeCall?: boolean
  showStreamlinedEnrollment?: boolean
  isAcceleratedOnboarding?: boolean
}

const Welcome = ({
  enrollment: { user },
  showStreamlinedEnrollment,
  pushLink,
}: Pick<Props, 'enrollment' | 'showStreamlinedEnrollment' | 'pushLink'>) => {
  const name = user?.usualName || user?.firstName
  const welcome = useMessageText(name ? messages.welcomeWithName : messages.welcome, { name })
  const info = useMessageText(
    showStreamlinedEnrollment ? messages.dashboardInfo : messages.currentlyReviewing,
    { a: linkTo('/enrollment/about-zelto-optional', pushLink) },
  )
  return (
    <View>
      <Heading size={1}>{welcome}</Heading>
      <Details>{info}</Details>
    </View>
  )
}

/** The home page of the enrollment portal for who has passed the first checks. */
export const EnrollmentFinalStepsScreen = ({
  ModalComponent,
  onTextLinkPress,
  onDownloadAppPress,
  isSkippingIntakeCall = false,
  showStreamlinedEnrollment = false,
  isAcceleratedOnboarding = false,
  ...host
}: Props) => {
  const { enrollment, pushLink } = host
  const [shown, show] = useState<WindowState>({ isOpen: false })
  const setOpen = (isOpen: boolean) => show(last => ({ ...last, isOpen }))
  const [actions, setActions] = useState<ActionListEntry[]>([])
  const [isLoadingActions, setLoadingActions] = useState(true)
  const nextSteps = useMessageText(messages.yourNextSteps)
  const progress = useMessageText(messages.yourProgress)
  return (
    <View style={styles.page}>
      {isAcceleratedOnboarding && <DownloadBanner {...{ onTextLinkPress, onDownloadAppPress }} />}
      <ModalComponent
        isOpen={shown.isOpen}
        requestCloseFn={() => setOpen(false)}
        style={styles.window}
        accessibilityLabel={shown.isOfAction ? nextSteps : progress}
      >
        <View style={[styles.window, styles.details]}>{shown.content}</View>
      </ModalComponent>
      <Welcome {...{ enrollment, showStreamlinedEnrollment, pushLink }} />
      <View>
        <Heading size={3}>{nextSteps}</Heading>
        <ActionCardList
          careProtocols={isAcceleratedOnboarding ? CARE_PROTOCOLS : undefined}
          zeroActionsMessage={messages.noActionsNextSteps}
          onRetrieveActions={entries => {
            setActions(entries)
            setLoadingActions(false)
          }}
          // When the cards can't be loaded, the callouts don't wait for them any longer.
          doneLoading={() => setLoadingActions(false)}
          goToLink={link => (link.startsWith('/') ? pushLink(link) : followLink(link))}
          displayActionDetails={content => show({ isOpen: true, content, isOfAction: true })}
          // Also called a little later, once the step is stored. By then the window may show a call.
          closeActionDetails={() => show(last => (last.isOfAction ? { ...last, isOpen: false } : last))}
        />
      </View>
      <View>
        <Heading size={3}>{progress}</Heading>
        <EnrollmentCallouts
          {...host}
          {...{ isSkippingIntakeCall, showStreamlinedEnrollment, isAcceleratedOnboarding }}
          retrievedActions={actions}
          isRetrievingActions={isLoadingActions}
          setModalContent={content => show({ isOpen: false, content })}
          setModalVisible={setOpen}
        />
      </View>
      {isSkippingIntakeCall ? <Questions {...{ isAcceleratedOnboarding, pushLink }} /> : <SupportLine />}
    </View>
  )
}
