/*
 * Shows the payer's conditions, if they can be named, and then a callout with which the applicant
 * can go on. The callout doesn't depend on the conditions, so the way forward is there even if
 * nothing can be listed.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet } from 'react-native'
import { type StatusDetailsProps } from './EnrollmentStatusProps'
import { LabelCards } from './LabelCards'
import { findCriterionLabels } from './labels'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({ callout: { marginTop: 24 } })

/** For applicants whose treatment the employer or health plan doesn't pay. */
export const NotQualifiedDetails = ({
  deployment,
  nonQualifications = [],
  onContinueButtonPress,
}: StatusDetailsProps) => {
  // Keys without a label drop out: ['nqType2', 'nqNewCode'] gives one card. The header names the
  // payer, so without `deployment` the cards are left out together with it.
  const criteria = findCriterionLabels(nonQualifications)
  return (
    <>
      {deployment && criteria.length > 0 && (
        <>
          <Paragraph message={{ message: messages.criteriaHeader, values: { payerName: deployment } }} />
          <LabelCards labels={criteria} />
        </>
      )}
      <Callout
        intent="info"
        style={styles.callout}
        title={messages.whatShouldIDo}
        description={messages.criteriaFooter}
        secondaryActionProps={{
          labelMessage: messages.continue,
          testID: 'enrollment-status-Continue-button',
          onPress: onContinueButtonPress,
        }}
      />
    </>
  )
}
