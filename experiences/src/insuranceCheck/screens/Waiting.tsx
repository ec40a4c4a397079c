/*
 * Shows a spinner beside the heading, and a text and a picture of a card below. It has no buttons,
 * so people can't leave it from here, and of the tracking it needs only the page view.
 */
import { Row } from '@zelto/components/layout/layout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { InsuranceCardIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet } from 'react-native'
import { type Tracking } from '../CheckProps'
import { InsuranceHeading2 } from '../parts/headings'
import { Paragraph } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { usePageView } from '../parts/usePageView'

/**
 * Text in React Native doesn't shrink in a row by default. `flexShrink` lets a long heading wrap
 * beside the spinner instead of running out of the row.
 */
const styles = StyleSheet.create({ title: { gap: 8, maxWidth: '100%' }, titleText: { flexShrink: 1 } })

/** Shown while an entry is being saved, and then while the insurer is asked about it. */
export const Waiting = (tracking: Pick<Tracking, 'trackPageViewed'>) => {
  usePageView('/polling', tracking)
  return (
    <Screen testID="polling-container">
      <Row style={styles.title}>
        <Spinner />
        <InsuranceHeading2 message={messages.verifyingCoverage} style={styles.titleText} />
      </Row>
      <Paragraph message={messages.checkingEligibility} />
      <InsuranceCardIcon />
    </Screen>
  )
}
