import { isAndroid } from '@zelto/platform/name'
import { type BarButton, mergeOptions } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { GENERIC_BUTTON } from '../../navigation/screenIds'
import { MORE_MENU_BUTTON_WIDTH, TOP_BAR_PADDING } from '../../navigation/topBarSizes'

const styles = StyleSheet.create({
  icon: { width: MORE_MENU_BUTTON_WIDTH, marginLeft: isAndroid() ? TOP_BAR_PADDING : 0 },
})

/** Opens the side menu. `componentId` is the id of any screen beside it. */
const openMoreMenu = (componentId: string) => {
  const { width, height } = Dimensions.get('window')
  mergeOptions(componentId, {
    sideMenu: { left: { visible: true, width: width - (width > height ? 100 : 35) } },
  })
}

/** The button that opens the side menu, for the top bar of any screen. */
export const getMoreMenuButton = (): BarButton => ({
  id: 'today.screen.more_menu.button',
  component: {
    name: GENERIC_BUTTON,
    passProps: {
      labelMessage: messages.more,
      onPress: openMoreMenu,
      children: (
        <View style={styles.icon}>
          <FontIcon name="menu" color={Colors.carbonGray900} size={25} />
        </View>
      ),
    },
  },
})

/** Adds the button to the top bar of a screen. Screens can also have it in their static options instead. */
export const useMoreMenu = (componentId: string) =>
  useEffect(
    () => mergeOptions(componentId, { topBar: { leftButtons: [getMoreMenuButton()] } }),
    [componentId],
  )
