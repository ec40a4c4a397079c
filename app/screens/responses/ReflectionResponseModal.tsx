import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { captureMessage } from '@zelto/platform/crashReporter'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { dismissReflectionResponseModal } from '../../navigation/modals'
import { useModalScreen } from '../../navigation/screenTracking'
import { ResponsePage } from './ResponsePage'
import { isKnown, type ResponseItem, viewOf } from './responseViews'

const styles = StyleSheet.create({ views: { gap: Space[7] } })

const NO_ITEMS: ResponseItem[] = []

interface Props extends ScreenProps {
  /** The parts of the programme's response. Undefined if a link has opened the modal, which then is empty. */
  reflectionTemplate?: ResponseItem[]
  /** The glucose, the high ketones or the blood pressure that the response is about. */
  glucose?: BiomarkerReading
}

/** Shows the programme's response to a reading, or to the patient's answer about it. */
const ReflectionResponseModal = ({ componentId, reflectionTemplate: items = NO_ITEMS, glucose }: Props) => {
  useModalScreen(componentId)
  // Parts of the same kind are shown by one view, under one heading.
  const views = new Set(items.map(({ key }) => viewOf(key)))
  useEffect(() => {
    for (const { key } of items)
      if (!isKnown(key)) captureMessage(`Unhandled Biometric Reflection key: ${key}`)
  }, [items])
  return (
    <ResponsePage
      glucose={glucose}
      announcement={items.map(({ content }) => content).join('\n')}
      footer={
        <AppButton labelMessage={messages.done} onPress={() => void dismissReflectionResponseModal()} />
      }
    >
      <View style={styles.views}>
        {[...views].map((ResponseView, index) => (
          <ResponseView key={index} items={items.filter(({ key }) => viewOf(key) === ResponseView)} />
        ))}
      </View>
    </ResponsePage>
  )
}
ReflectionResponseModal.options = { topBar: { visible: false } }

export default ReflectionResponseModal
