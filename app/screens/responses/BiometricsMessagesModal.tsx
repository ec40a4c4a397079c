import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { messages as texts } from '@zelto/translations/messages'
import { toTitleCase } from '@zelto/utils/texts'
import { StyleSheet, type TextProps, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import SpacedStack from '../../components/layout/SpacedStack'
import SectionHeader from '../../components/text/SectionHeader'
import { dismissBiometricsMessagesModal } from '../../navigation/modals'
import { useModalScreen } from '../../navigation/screenTracking'
import { ProgrammeText } from './ProgrammeText'
import { ResponsePage } from './ResponsePage'

const styles = StyleSheet.create({
  section: { paddingBottom: Space[4] },
  lowSection: { paddingBottom: 0 },
  title: { paddingTop: 0 },
  titleText: { fontSize: FontSize[6], fontWeight: '700', lineHeight: 28 },
  text: { ...FontWeight.normal, fontSize: FontSize[6], lineHeight: 28 },
})

const Message = ({ style, ...rest }: TextProps) => <AppText {...rest} style={[styles.text, style]} />

interface Props extends ScreenProps {
  /** The texts by their titles. Undefined if a link has opened the modal. Then the page is empty. */
  messages?: Record<string, string>
  /** The glucose, the high ketones or the blood pressure that the messages are about. */
  glucose?: BiomarkerReading
}

/** Shows what the programme says about a reading, for example about high glucose. */
const BiometricsMessagesModal = ({ componentId, messages = {}, glucose }: Props) => {
  useModalScreen(componentId)
  const isLow = useIsLowWindow()
  // The back end may have sent a title without its text.
  const sections = Object.entries(messages).filter(([, text]) => text)
  return (
    <ResponsePage
      glucose={glucose}
      announcement={sections.flat().join('\n')}
      footer={<AppButton labelMessage={texts.done} onPress={() => void dismissBiometricsMessagesModal()} />}
    >
      <SpacedStack>
        {sections.map(([title, text]) => (
          <View key={title} style={[styles.section, isLow && styles.lowSection]}>
            <SectionHeader
              label={toTitleCase(title)}
              showSeparator={false}
              bottomMargin={false}
              textContainerStyle={styles.title}
              textStyle={styles.titleText}
            />
            <ProgrammeText text={text} Text={Message} />
          </View>
        ))}
      </SpacedStack>
    </ResponsePage>
  )
}
BiometricsMessagesModal.options = { topBar: { visible: false } }

export default BiometricsMessagesModal
