/*
 * Builds the navigation options that the journey's modals share, so that they differ just in
 * title, border and the id of the back button. The button closes the modal through `dismissModal`
 * in its own props, so the screens needn't listen for the press.
 */
import { IconChevronLeft } from '@zelto/icons/generatedSvgIcons'
import { isAndroid } from '@zelto/platform/name'
import { dismissModal, type Options } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'
import { GENERIC_BUTTON } from '../../navigation/screenIds'

/**
 * Created once, when the module loads, and shared by the modals; the margin for the platform is
 * therefore chosen at that moment, `Space[6]` on Android and `Space[3]` elsewhere.
 */
const backIcon = (
  <View style={{ marginLeft: Space[isAndroid() ? 6 : 3] }}>
    <IconChevronLeft width={20} height={20} strokeWidth={1.5} color={Colors.carbonGray900} />
  </View>
)

/** The modals of the treatment journey come from the side, and have a button back to what lies below. */
export const journeyModalOptions = (
  title: MessageDescriptor,
  backButtonId: string,
  hasBorder = true,
): Options => ({
  modal: { fromSide: true },
  topBar: {
    title: { text: title, fontSize: FontSize[7] },
    border: hasBorder ? { width: 1, color: Colors.carbonGray500 } : { width: 0 },
    leftButtons: [
      {
        id: backButtonId,
        component: {
          name: GENERIC_BUTTON,
          passProps: { labelMessage: messages.back, onPress: dismissModal, children: backIcon },
        },
      },
    ],
  },
})
