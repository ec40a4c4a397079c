import { useMessageText } from '@zelto/components/text/useMessageText'
import { Gradient } from '@zelto/platform/gradient'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Gradients } from '@zelto/theme/gradients'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { logEventDropletBiomarkerClick } from '../../analytics/elementEvents'
import { getCommonProperties } from '../../analytics/events'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { dismissAddBiomarkerMenuOverlay } from '../../navigation/overlays'
import { navigateToAddBiomarkerModalUsingTaskType } from '../../navigation/readingForms'
import { useOverlayScreen } from '../../navigation/screenTracking'
import { isBlocking } from '../../readings/QueuedReading'
import { alertError } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import { errorBiomarkersSelector } from '../../store/slices/biometrics'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { AddMenuItem } from './AddMenuItem'
import { menuItems } from './menuItems'
import { useMenuAnimation } from './useMenuAnimation'

const BUTTON_SIZE = Sizes.ADDMENU_CLOSE_BUTTON_SIZE

const styles = StyleSheet.create({
  menu: { flex: 1, overflow: 'hidden' },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE,
    borderWidth: 2,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonPlace: { position: 'absolute', bottom: 0, alignSelf: 'center' },
})

/**
 * A menu over the whole window with the kinds of readings that the patient can enter. Each item opens a form. `origin` is for
 * analytics: it names the link or button that has opened the menu.
 */
const AddBiomarkerMenu = ({ componentId, origin }: ScreenProps & { origin?: string }) => {
  useOverlayScreen(componentId)
  const dispatch = useDispatch()
  const failedReadings = useSelector(errorBiomarkersSelector)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  // The items stay as they are until the menu is closed, even if the plan is loaded again: the animation has a place for each.
  const [items] = useState(() => menuItems(plan))
  const { itemHeight, itemOffsets, opacity, buttonStyle, close } = useMenuAnimation(items.length)
  const closeLabel = useMessageText(messages.close)

  /** Fades the menu out and removes it. Then calls `onDismissed`: a form can't get the focus while the menu is still there. */
  const dismiss = (onDismissed = () => {}) =>
    close(() => {
      // Rejects if the person has already removed the menu with the phone's back button.
      void dismissAddBiomarkerMenuOverlay().then(onDismissed, onDismissed)
    })

  const openForm = ({ kind, taskType }: (typeof items)[number]) =>
    dismiss(() => {
      logEventDropletBiomarkerClick(taskType, {
        ...getCommonProperties(componentId, `/${taskType}`),
        page_source_name: 'todays_biomarkers_add_additional_biomarkers',
      })
      if (failedReadings[kind].some(isBlocking))
        dispatch(alertError(intlFormatMessage(messages.previousReadingNeedsAttention)))
      else
        void navigateToAddBiomarkerModalUsingTaskType(taskType, {
          origin: `add_menu_item_${taskType}`,
          ...(origin && { origin_parent: origin }),
        })
    })

  return (
    <View style={styles.menu}>
      <UnseenHeading message={messages.add} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <Gradient colors={Gradients.overlay} angle={Gradients.angle} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {/* Closes the menu by a press beside the items. Hidden from screen readers and the keyboard, which use the button below. */}
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={() => dismiss()}
      />
      {items
        .map((item, index) => (
          <AddMenuItem
            key={item.kind}
            label={item.menuLabel}
            task={item.taskType}
            height={itemHeight}
            onPress={() => openForm(item)}
            style={{ opacity, transform: [{ translateY: itemOffsets[index]! }] }}
          />
        ))
        // The lowest item comes first in the list, but the Tab key has to go from top to bottom.
        .reverse()}
      <Animated.View style={[styles.buttonPlace, buttonStyle]}>
        <PressTarget
          accessibilityLabel={closeLabel}
          pressedOpacity={0.7}
          style={styles.button}
          onPress={() => dismiss()}
        >
          <FontIcon name="icon-close" size={30} />
        </PressTarget>
      </Animated.View>
    </View>
  )
}
AddBiomarkerMenu.options = {
  layout: { background: 'transparent' },
  overlay: { interceptTouches: true },
}

export default AddBiomarkerMenu
