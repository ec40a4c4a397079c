import { useMessageText } from '@zelto/components/text/useMessageText'
import { TooltipArrowIcon } from '@zelto/icons/svgIconsIndex'
import { TOP_BAR_HEIGHT, useIsUsable } from '@zelto/platform/navigation'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { noop } from '@zelto/utils/noop'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DeviceStorageRecord, getDeviceStorageItem } from '../../storage/deviceStorage'
import { AssistantTooltipContent } from './AssistantTooltipContent'

const ARROW = { width: 14, height: 7 }

const styles = StyleSheet.create({
  // Drawn behind the panel, but read after it.
  ground: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  place: { alignItems: 'center', paddingHorizontal: Space[5] },
  panel: { maxWidth: 320, borderRadius: 7.5, backgroundColor: Colors.oxygenBlue900 },
})

interface Props {
  parentComponentName: string
  componentId: string
  onTryOut: () => void
}

/** Points at the assistant's button, in the middle of the top bar. It lies above the screen: the bar would cut it off. */
export const AssistantTooltip = ({ onTryOut, ...content }: Props) => {
  const [isDue, setDue] = useState(false)
  const isUsable = useIsUsable()
  const { top } = useSafeAreaInsets()
  const name = useMessageText(messages.searchZelto)
  const closeLabel = useMessageText(messages.close)
  useEffect(() => {
    getDeviceStorageItem(DeviceStorageRecord.assistantTooltipDeliveryTime)
      .then(time => setDue(!time))
      .catch(noop)
  }, [])
  const close = () => setDue(false)
  return (
    <ModalWindow isOpen={isDue && isUsable} onClose={close} accessibilityLabel={name} isTransparent>
      <View pointerEvents="box-none" style={[styles.place, { marginTop: top + TOP_BAR_HEIGHT }]}>
        <TooltipArrowIcon color={Colors.oxygenBlue900} style={ARROW} />
        <View style={styles.panel}>
          <AssistantTooltipContent
            {...content}
            actionCallback={() => {
              close()
              // First the window gives the focus back, which the assistant's field then takes.
              setTimeout(onTryOut)
            }}
          />
        </View>
      </View>
      <PressTarget accessibilityLabel={closeLabel} onPress={close} style={styles.ground} />
    </ModalWindow>
  )
}
