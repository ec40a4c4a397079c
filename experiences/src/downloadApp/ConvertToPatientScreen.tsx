/*
 * Fills the frame of `LinkSentPage` with a greeting by name, one wide button and a footer. It
 * keeps no state: a press goes through `useSinglePress` to the caller, who does the sending.
 */
import { messages } from '@zelto/translations/enrollment'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { LinkSentPage, WideButtonBox } from './LinkSentPage'

/**
 * These values end up as test IDs on the page, so whoever finds elements by them depends on the
 * exact text.
 */
export const ConvertToPatientTitle = 'convert-to-patient-title'
export const ConvertToPatientDescription = 'convert-to-patient-description'
export const ConvertToPatientButton = 'convert-to-patient-button'
export const ConvertToPatientFooter = 'convert-to-patient-footer'

interface Props {
  /**
   * Goes into the title as it is, without `capitalizeName`, so the caller decides on its spelling.
   */
  preferredName: string
  /** Sends the link again. */
  onPress: () => void
}

/** Congratulates a person whose enrollment is complete, and leads to the app. */
export const ConvertToPatientScreen = ({ preferredName, onPress }: Props) => (
  <LinkSentPage
    title={{ message: messages.convertToPatientTitle, values: { preferredName } }}
    titleID={ConvertToPatientTitle}
    description={messages.convertToPatientDescription}
    descriptionID={ConvertToPatientDescription}
  >
    <WideButtonBox>
      <Button
        testID={ConvertToPatientButton}
        text={messages.convertToPatientButton}
        onPress={useSinglePress(onPress)}
      />
    </WideButtonBox>
    <BodyText textAlign="center" testID={ConvertToPatientFooter} text={messages.convertToPatientFooter} />
  </LinkSentPage>
)
