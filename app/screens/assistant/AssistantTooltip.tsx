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
  // Behind the panel, although the backdrop comes after it in the tree: screen readers should read the panel first.
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  position: { alignItems: 'center', paddingHorizontal: Space[5] },
  panel: { maxWidth: 320, borderRadius: 7.5, backgroundColor: Colors.oxygenBlue900 },
})

interface Props {
  parentComponentName: string
  componentId: string
  /** Opens the assistant. */
  onTryOut: () => void
}

/**
 * A tooltip that introduces the assistant, once on each device. It points at the button in the middle of the top bar. The button
 * renders it in a window of its own, because the bar would cut it off.
 */
export const AssistantTooltip = ({ onTryOut, ...content }: Props) => {
  const [isOpen, setIsOpen] = useState(false)
  // Waits until no modal or dialog lies above the screen.
  const isScreenUsable = useIsUsable()
  const { top } = useSafeAreaInsets()
  const label = useMessageText(messages.searchZelto)
  const closeLabel = useMessageText(messages.close)
  useEffect(() => {
    getDeviceStorageItem(DeviceStorageRecord.assistantTooltipDeliveryTime)
      .then(deliveryTime => setIsOpen(!deliveryTime))
      .catch(noop)
  }, [])
  const close = () => setIsOpen(false)
  return (
    <ModalWindow isOpen={isOpen && isScreenUsable} onClose={close} accessibilityLabel={label} isTransparent>
      <View pointerEvents="box-none" style={[styles.position, { marginTop: top + TOP_BAR_HEIGHT }]}>
        <TooltipArrowIcon color={Colors.oxygenBlue900} style={ARROW} />
        <View style={styles.panel}>
          <AssistantTooltipContent
            {...content}
            actionCallback={() => {
              close()
              // The window returns the focus to where it was. Only after that may the search bar of the assistant take it.
              setTimeout(onTryOut)
            }}
          />
        </View>
      </View>
      <PressTarget accessibilityLabel={closeLabel} onPress={close} style={styles.backdrop} />
    </ModalWindow>
  )
}
