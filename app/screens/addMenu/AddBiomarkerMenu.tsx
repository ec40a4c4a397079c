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
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { logEventDropletBiomarkerClick } from '../../analytics/elementEvents'
import { getCommonProperties } from '../../analytics/events'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { navigateToAddBiomarkerModalUsingTaskType } from '../../navigation/biomarkerModals'
import { dismissAddBiomarkerMenuOverlay } from '../../navigation/overlays'
import { useOverlayScreen } from '../../navigation/screenTracking'
import { alertError } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import { errorBiomarkersSelector } from '../../store/slices/biometrics'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { AddMenuItem } from './AddMenuItem'
import { menuItems } from './menuItems'
import { menuPlaces } from './menuPlaces'
import { useMenuMovement } from './useMenuMovement'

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

/** Offers the forms for all readings of the patient's plan, over the whole window. */
const AddBiomarkerMenu = ({ componentId, origin }: ScreenProps & { origin?: string }) => {
  useOverlayScreen(componentId)
  const dispatch = useDispatch()
  const errors = useSelector(errorBiomarkersSelector)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const [items] = useState(() => menuItems(plan))
  const { itemHeight, places } = menuPlaces(items.length, useWindowDimensions().height)
  const { opacity, items: offsets, button, close } = useMenuMovement(places)
  const closeLabel = useMessageText(messages.close)

  /** Lets the menu move out, removes it, and then calls `onGone`: a form can't take the focus before. */
  const dismiss = (onGone = () => {}) =>
    close(() => {
      // Rejects if the back button has removed the menu already.
      void dismissAddBiomarkerMenuOverlay().then(onGone, onGone)
    })

  const open = ({ kind, taskType }: (typeof items)[number]) =>
    dismiss(() => {
      logEventDropletBiomarkerClick(taskType, {
        ...getCommonProperties(componentId, `/${taskType}`),
        page_source_name: 'todays_biomarkers_add_additional_biomarkers',
      })
      if (errors[kind].some(({ needsAttention }) => needsAttention))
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
      {/* For fingers and pointers only: the button below does the same. */}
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
            onPress={() => open(item)}
            style={{ opacity, transform: [{ translateY: offsets[index]! }] }}
          />
        ))
        // The Tab key goes through them from top to bottom.
        .reverse()}
      <Animated.View style={[styles.buttonPlace, button]}>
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
