import { boldText } from '@zelto/components/text/boldText'
import { BodyLight } from '@zelto/components/text/textFamily'
import { captureException } from '@zelto/platform/crashReporter'
import { Colors } from '@zelto/theme/colors'
import { LOGO_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { ClickableElement, ViewableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent, logViewedEvent } from '../../analytics/events'
import { DeviceStorageRecord, setDeviceStorageItem } from '../../storage/deviceStorage'

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Space[4], padding: Space[5] },
  text: { color: Colors.white, textAlign: 'center', lineHeight: 24 },
})

const Logomark = LOGO_SVGS['zelto-logomark']

/** Stores that the tooltip was shown on this device. From then on, `AssistantTooltip` doesn't open any more. */
const storeDeliveryTime = () =>
  setDeviceStorageItem(DeviceStorageRecord.assistantTooltipDeliveryTime, JSON.stringify(Date.now()))

interface Props {
  /** The id of the tab that shows the tooltip, for analytics. */
  parentComponentName: string
  /** The id of the screen that shows the tooltip, for analytics. */
  componentId: string
  /** Called when the person presses "Try it out". Opens the assistant. */
  actionCallback: () => void
}

/**
 * Introduces the assistant, with a button to try it out. Stores that it was shown, so that it appears only once on each device.
 */
export const AssistantTooltipContent = ({ parentComponentName, componentId, actionCallback }: Props) => {
  const properties = { parent_component_name: parentComponentName, ...getCommonProperties(componentId) }
  const logView = useEffectEvent(() => logViewedEvent(ViewableElement.AssistantTooltip, properties))
  useEffect(() => {
    logView()
    storeDeliveryTime().catch(captureException)
  }, [])
  return (
    <View style={styles.content}>
      <Logomark fill={Colors.white} />
      <BodyLight message={{ ...messages.assistantTooltip, values: boldText }} style={styles.text} />
      <Button
        text={messages.tryItOut}
        testID="actionButton"
        onDarkBg
        onPress={() => {
          logClickEvent(ClickableElement.ZeltoAssistantTooltipActionButton, properties)
          actionCallback()
        }}
      />
    </View>
  )
}
