/*
 * Shows the enrollment dashboard in a control and an accelerated variant, fed with sample data and
 * sample clients. Dashboard builds two things from its props when it mounts: the enrollment from
 * the variant, and the shared context, with its actions client, from the steps. Links pushed by
 * the screen and its two download actions end up as text below it, which shows what was pressed
 * last.
 */
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Body } from '@zelto/components/text/textFamily'
import {
  type EnrollmentContextValue,
  EnrollmentDefaults,
} from '@zelto/experiences/contexts/EnrollmentContext'
import { EnrollmentFinalStepsScreen } from '@zelto/experiences/finalSteps/EnrollmentFinalStepsScreen'
import { Details, ProgressHeading } from '@zelto/experiences/finalSteps/textParts'
import { addressOnSite } from '@zelto/platform/links'
import { followLink } from '@zelto/platform/links/followLink'
import { wait } from '@zelto/utils/wait'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getSamplePdf } from '../getSamplePdf'
import { makeActionsClient } from '../makeActionsClient'
import { makeEnrollmentClient } from '../makeEnrollmentClient'
import { type Page } from '../Page'
import { SampleModal } from '../SampleModal'

const styles = StyleSheet.create({ wide: { width: '100%' } })

/**
 * Made once for the module and shared by the samples. Its send function is wait(300), which takes
 * the place of a request.
 */
const portal = makeEnrollmentClient(() => wait(300))

/**
 * The variant decides one task: control leaves ic open, while another flag, such as accelerated,
 * has it closed. The same flag goes into featureFlags, so the two can't disagree.
 */
const enrollmentBy = (streamlinedEnrollmentFlag: string): EnrollmentContextValue => ({
  ...EnrollmentDefaults,
  user: { zeltoId: 'sample', firstName: 'Jordan', primaryEmail: 'jordan@example.com' },
  roviviHistory: { isComplete: true },
  opsTasks: {
    deployment: { deploymentKey: 'example-works' },
    ic: { enrollmentOpsTaskStatus: streamlinedEnrollmentFlag === 'control' ? 'open' : 'closed' },
    hp: { enrollmentOpsTaskStatus: 'open', visit: { hpVisitTaskStatus: 'scheduled' } },
    labs: { enrollmentOpsTaskStatus: 'open' },
  },
  featureFlags: { streamlinedEnrollmentFlag },
})

/**
 * Props of the screen can be set for a single sample and win over the defaults in Dashboard, since
 * they are spread last.
 */
interface Props extends Partial<ComponentProps<typeof EnrollmentFinalStepsScreen>> {
  variant: string
  /** The steps that are still to be done. */
  steps: string[]
}

/** The page to which the banner leads, beside the sample. */
const openDownloadPage = () => followLink(addressOnSite('/enrollment/download-app?screen=accelerated'))

/** Names the pages of the portal that it would lead to. */
const Dashboard = ({ variant, steps, ...own }: Props) => {
  // Built once, by the initializer, so the client and the context value stay the same when a press
  // renders the dashboard again. Steps that change after mounting are not picked up.
  const [shared] = useState(() => ({ zeltoId: 'sample', gqlClient: makeActionsClient(steps) }))
  const [enrollment] = useState(() => enrollmentBy(variant))
  const [last, setLast] = useState('')
  // Returns a handler and does nothing else yet, so it can be called while rendering. The handler
  // records the text and then follows the link to the download page.
  const sayAndDownload = (text: string) => () => {
    setLast(text)
    openDownloadPage()
  }
  return (
    <ZeltoContextComponents value={shared}>
      <View style={styles.wide}>
        <EnrollmentFinalStepsScreen
          enrollment={enrollment}
          epGet={portal.get}
          showLabOrderDownload
          epGetPdf={getSamplePdf}
          ModalComponent={SampleModal}
          pushLink={setLast}
          onTextLinkPress={sayAndDownload('Text a link')}
          onDownloadAppPress={sayAndDownload('Download the app')}
          {...own}
        />
        {last !== '' && <Body testID="last">{last}</Body>}
      </View>
    </ZeltoContextComponents>
  )
}

export const finalSteps: Page = {
  title: 'Enrollment dashboard',
  samples: {
    'EnrollmentFinalStepsScreen: control': () => (
      <Dashboard variant="control" steps={['add-your-insurance-information']} />
    ),
    'EnrollmentFinalStepsScreen: accelerated': () => (
      <Dashboard
        isAcceleratedOnboarding
        isSkippingIntakeCall
        showStreamlinedEnrollment
        showCalendlyForHP
        variant="accelerated"
        steps={['start-your-labwork']}
      />
    ),
    'Details, ProgressHeading': () => (
      <View style={styles.wide}>
        <ProgressHeading>Your labs</ProgressHeading>
        <Details>We look at them before your visit.</Details>
      </View>
    ),
  },
}
