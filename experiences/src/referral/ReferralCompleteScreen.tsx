/*
 * Shows a static page of thanks and a callout whose description contains a pressable link for
 * starting another referral. It keeps no state and does no navigation itself: a press is handed to
 * the callback from the host.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { TessorRun } from '@zelto/components/text/tessorText'
import { BodySpaced, Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ page: { gap: 24 }, heading: { textAlign: 'center' } })

/** Thanks whoever has referred an applicant. */
export const ReferralCompleteScreen = ({
  onGoToAdditionalReferrals,
}: {
  onGoToAdditionalReferrals: () => void
}) => {
  const beginAnother = useMessageText(messages.beginAnotherReferral)
  // This element becomes a value within the callout's translated description, so the link is part
  // of that sentence. The shorthand in `values` takes its key from this constant's name, so
  // renaming the constant would also change the key that the message is given.
  const goToReferralLink = (
    <TessorRun
      {...textPress(onGoToAdditionalReferrals)}
      color="secondary"
      weight="500"
      textDecorationLine="underline"
    >
      {beginAnother}
    </TessorRun>
  )
  return (
    <View style={styles.page}>
      <Heading2 message={messages.thankYouReferrer} style={styles.heading} />
      <BodySpaced message={messages.thankYouMission} />
      <BodySpaced message={messages.ourTeamWillReview} />
      <Callout
        intent="info"
        titleIntent="default"
        title={messages.haveMoreReferrals}
        description={{ message: messages.goToReferralLink, values: { goToReferralLink } }}
      />
    </View>
  )
}
