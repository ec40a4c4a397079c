import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { messages as texts } from '@zelto/translations/messages'
import { toTitleCase } from '@zelto/utils/texts'
import { View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import SpacedStack from '../../components/layout/SpacedStack'
import SectionHeader from '../../components/text/SectionHeader'
import { dismissBiometricsMessagesModal } from '../../navigation/modals'
import { BIOMETRICS_MESSAGES_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { ResponsePage } from './ResponsePage'
import { useCloseStaleGuidance } from './useCloseStaleGuidance'
import { useReopenAfterLogin } from './useReopenAfterLogin'

interface Props extends ScreenProps {
  /** The texts by their titles. Undefined if a link has opened the modal. Then the page is empty. */
  messages?: Record<string, string>
}

/** Shows what the programme says about a reading, for example about high glucose. */
const BiometricsMessagesModal = ({ componentId, messages = {} }: Props) => {
  useModalScreen(componentId)
  useReopenAfterLogin({ location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } })
  useCloseStaleGuidance()
  return (
    <ResponsePage
      announcement={Object.entries(messages).flat().join('\n')}
      footer={<AppButton labelMessage={texts.done} onPress={() => void dismissBiometricsMessagesModal()} />}
    >
      <SpacedStack>
        {Object.entries(messages).map(([title, text]) => (
          <View key={title}>
            <SectionHeader label={toTitleCase(title)} />
            <AppText>{text}</AppText>
          </View>
        ))}
      </SpacedStack>
    </ResponsePage>
  )
}
BiometricsMessagesModal.options = { topBar: { visible: false } }

export default BiometricsMessagesModal
