import { Button } from '@zelto/components/buttons/Button'
import { PhoneEmailCircleIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { View } from 'react-native'
import {
  InsuranceHeading2,
  InsuranceHeadingContainer,
  InsuranceStyledBlueBox,
  textStyle,
} from './deviceStyles'
import { NoInsuranceCardLink } from './NoInsuranceCardLink'
import { Paragraph } from './Paragraph'
import { Tips } from './Tips'

interface Props {
  onContinue: () => void
  /** Called by the link for people who don't have their card. Without it, there is no such link. */
  onIssue?: () => void
}

/** The first screen: tells what the person needs, and how to take good photos. */
export const InitialInsurance = ({ onContinue, onIssue }: Props) => (
  <>
    <InsuranceHeadingContainer>
      <InsuranceHeading2 message={messages.initialInsuranceHeader} />
      <Paragraph message={messages.initialInsuranceText} style={textStyle} />
    </InsuranceHeadingContainer>
    <InsuranceStyledBlueBox direction="column">
      <View style={{ alignSelf: 'center' }}>
        <PhoneEmailCircleIcon />
      </View>
      <Paragraph message={messages.getReadyText} style={textStyle} />
    </InsuranceStyledBlueBox>
    <Tips />
    <Button
      intent="secondary"
      labelMessage={messages.readyButton}
      onPress={onContinue}
      testID="readySubmitButton"
    />
    {onIssue && <NoInsuranceCardLink onIssue={onIssue} />}
  </>
)
