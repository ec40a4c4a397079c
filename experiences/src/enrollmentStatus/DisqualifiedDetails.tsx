/*
 * Fills the middle of the status page with the reasons, an apology and, unless age is among the
 * reasons, a callout for correcting the answers. The reason cards come from keys that have a
 * label, while the callout is decided on the raw keys, so either can appear without the other.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet } from 'react-native'
import { type StatusDetailsProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { LabelCards } from './LabelCards'
import { canAnswersBeCorrected, findReasonLabels } from './labels'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({ callout: { marginTop: 24 } })

/** For applicants whom the programme can't treat. */
export const DisqualifiedDetails = ({
  disqualifications = [],
  isReferral = false,
  onInfoCalloutButtonPress,
}: StatusDetailsProps) => {
  // With no keys, this is empty and the callout is shown. With ['dqAgeUpperLimit'], there is one
  // card and no callout. No payer name is needed here, unlike in `Disqualified`.
  const reasons = findReasonLabels(disqualifications)
  return (
    <>
      {reasons.length > 0 && (
        <>
          <Paragraph message={getWording('receivedInfoAndDisqualifying', { isReferral })} />
          <LabelCards labels={reasons} />
        </>
      )}
      <Paragraph message={getWording('disqualifiedWeApologize', { isReferral })} />
      <Paragraph message={getWording('thankYouWellWishes', { isReferral })} />
      {canAnswersBeCorrected(disqualifications) && (
        <Callout
          intent="info"
          style={styles.callout}
          title={getWording('madeAMistakeQuestion', { isReferral })}
          description={getWording('ifYouBelieve', { isReferral })}
          secondaryActionProps={{
            labelMessage: messages.editApplication,
            testID: 'enrollment-status-Edit Application-button',
            onPress: onInfoCalloutButtonPress,
          }}
        />
      )}
    </>
  )
}
