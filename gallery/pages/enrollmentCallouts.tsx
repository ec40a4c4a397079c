/*
 * Shows the enrollment callouts, first as whole columns for one sample applicant and then one by
 * one in different states. Column joins the applicant, a client taken from the context and the
 * modal setters, and hands them to EnrollmentCallouts. WithModal owns the modal: a callout
 * receives setters for its content and visibility, and the window is drawn beside the callouts.
 * Call uses the same modal for a single kind of call.
 */
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { EnrollmentDefaults } from '@zelto/experiences/contexts/EnrollmentContext'
import { EnrollmentCallouts } from '@zelto/experiences/enrollmentCallouts/EnrollmentCallouts'
import {
  BasicInfoCallout,
  CalendlyCallout,
  EligibilityCallout,
  FMACallout,
  HPCallout,
  LabsCallout,
  RoviviHistoryCallout,
} from '@zelto/experiences/enrollmentCallouts/enrollmentCalloutsIndex'
import { type EnrollmentCalloutsProps } from '@zelto/experiences/enrollmentCallouts/EnrollmentCalloutsProps'
import { type EventType } from '@zelto/experiences/scheduling/schedulingUrls'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useContext, useState } from 'react'
import { View } from 'react-native'
import { confirmCall } from '../../backend/visits/callAnswers'
import { getSamplePdf } from '../getSamplePdf'
import { type Page } from '../Page'
import { SampleLine } from '../SampleLine'

/**
 * Kept outside Column so that each render passes the same array. A literal in the props would be a
 * new value every time for code that compares by identity.
 */
const NO_CARDS: EnrollmentCalloutsProps['retrievedActions'] = []

/**
 * The defaults come first, and the fields below replace them whole, without a deep merge. The
 * intake task is closed, the visit is scheduled but its task still open, and so are the labs: an
 * applicant midway through.
 */
const applicant: EnrollmentCalloutsProps['enrollment'] = {
  ...EnrollmentDefaults,
  user: { zeltoId: 'sample', firstName: 'Jordan', lastName: 'Lake', primaryEmail: 'jordan@example.com' },
  roviviHistory: { isComplete: true },
  opsTasks: {
    deployment: { deploymentKey: 'exampleworksv1' },
    ic: { enrollmentOpsTaskStatus: 'closed' },
    hp: { enrollmentOpsTaskStatus: 'open', visit: { hpVisitTaskStatus: 'scheduled' } },
    labs: { enrollmentOpsTaskStatus: 'open' },
  },
}

/** Shows the details of a call as a website does. */
const WithModal = ({
  children,
}: {
  /**
   * The children are a function, because the setters exist only inside WithModal.
   */
  children: (modal: {
    setModalContent: (content: ReactNode) => void
    setModalVisible: (isVisible: boolean) => void
  }) => ReactNode
}) => {
  // The state setter is handed out as it is. React would call a function given to it as an
  // updater, but a ReactNode is never a function, so the content is stored unchanged.
  const [content, setModalContent] = useState<ReactNode>()
  // Kept apart from the content: closing only hides the window and leaves the last content in
  // place. A callout therefore has to set both to show something new.
  const [isVisible, setModalVisible] = useState(false)
  return (
    <View style={{ width: '100%' }}>
      {children({ setModalContent, setModalVisible })}
      <ModalWindow
        isOpen={isVisible}
        onClose={() => setModalVisible(false)}
        accessibilityLabel="The details of the call"
      >
        {content}
      </ModalWindow>
    </View>
  )
}

/**
 * The modal setters and then the sample's own props are spread last, so a sample can replace any
 * default, even the setters.
 */
const Column = (props: Partial<EnrollmentCalloutsProps>) => {
  // The assertion below needs a provider above that supplies enrollmentClient; without one,
  // reading get throws during render.
  const { enrollmentClient } = useContext(ZeltoContextComponents)
  return (
    <WithModal>
      {modal => (
        <EnrollmentCallouts
          enrollment={applicant}
          epGet={enrollmentClient!.get}
          epGetPdf={getSamplePdf}
          retrievedActions={NO_CARDS}
          isRetrievingActions={false}
          showLabOrderDownload
          showCalendlyForHP
          pushLink={noop}
          {...modal}
          {...props}
        />
      )}
    </WithModal>
  )
}

/**
 * Months count from 0 in the Date constructor, so this is 5 March 2027 at 10:00 in the local time
 * zone.
 */
const details = {
  callConfirmationSchema: confirmCall('en', new Date(2027, 2, 5, 10)),
  googleCalendarSchedulingEventLink: 'https://calendar.example',
}

/**
 * Shows one kind of call in three stages: complete, upcoming with its details, and still to be
 * scheduled through a link. The first sets both completion flags, so it serves either eventType.
 * Only the second receives the modal setters.
 */
const Call = ({ eventType }: { eventType: EventType }) => (
  <WithModal>
    {modal => (
      <>
        <CalendlyCallout eventType={eventType} isIntakeCallComplete isHPComplete />
        <CalendlyCallout eventType={eventType} call={{ hasUpcomingCall: true, ...details }} {...modal} />
        <CalendlyCallout
          eventType={eventType}
          call={{ schedulingLink: 'https://calendly.example' }}
          pushLink={noop}
        />
      </>
    )}
  </WithModal>
)

const Several = ({ children }: { children: ReactNode }) => <View style={{ width: '100%' }}>{children}</View>

/**
 * The column samples use the line from SampleLine as the key. When it changes, React mounts a new
 * Column, which drops an open modal and other state of the previous one.
 */
export const enrollmentCallouts: Page = {
  title: 'Enrollment callouts',
  samples: {
    'EnrollmentCallouts of the streamlined enrollment': () => (
      <SampleLine>{(_, line) => <Column key={line} showStreamlinedEnrollment />}</SampleLine>
    ),
    'EnrollmentCallouts in the order of before': () => (
      <SampleLine>{(_, line) => <Column key={line} />}</SampleLine>
    ),
    'EnrollmentCallouts on phones': () => (
      <SampleLine>
        {(_, line) => <Column key={line} showStreamlinedEnrollment isSkippingIntakeCall isMobile />}
      </SampleLine>
    ),
    'CalendlyCallout: the intake call': () => <Call eventType="ic" />,
    'CalendlyCallout: the visit to a provider': () => <Call eventType="cic" />,
    'HPCallout: the visit, if the programme’s own calendar has it': () => (
      <Several>
        <HPCallout hpVisitStatus="completed" />
        <HPCallout hpVisitStatus="scheduled" />
        <HPCallout hpVisitStatus="missed" hpVisitUrl="https://calendar.zelto.example" />
      </Several>
    ),
    'BasicInfoCallout, RoviviHistoryCallout, EligibilityCallout': () => (
      <Several>
        <BasicInfoCallout />
        <RoviviHistoryCallout complete />
        <EligibilityCallout eligibilityOutcome="Eligible" />
        <EligibilityCallout eligibilityOutcome="Ineligible" />
      </Several>
    ),
    'LabsCallout, FMACallout': () => (
      <Several>
        <LabsCallout labsStatus="open" pushLink={noop} labOrder={{ url: 'https://labs.example' }} />
        <LabsCallout labsStatus="closed" />
        <FMACallout hpVisitStatus="completed" labsStatus="closed" eligibilityOutcome="Eligible" />
      </Several>
    ),
  },
}
