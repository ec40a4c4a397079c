/*
 * Draws a side menu with a single button, whose press logs an analytics event and then dispatches
 * the logout. The screen holds no state and does not navigate by itself: what follows the press is
 * up to the logout action.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { logout } from '../../actions/session/logout'
import { getCommonProperties, logEventLogOut } from '../../analytics/events'
import AppButton from '../../components/buttons/AppButton'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { useDispatch } from '../../store/hooks'
import MenuSection from '../menu/MenuSection'
import { useSideMenuScreen } from '../menu/useSideMenuScreen'

/**
 * The screen hides its top bar, so the page brings its own space at the top. In logOut the font
 * weight is spread first, so that the colour and alignment after it win over keys of the same
 * name.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: Sizes.GUTTER_SIZE_LARGE },
  logOut: { ...FontWeight.semibold, color: Colors.ironRed700, textAlign: 'center' },
})

/** The side menu of applicants, who can only log out there. */
const EnrollmentSideMenuScreen = ({ componentId }: ScreenProps) => {
  useSideMenuScreen(componentId)
  const dispatch = useDispatch()
  return (
    <View style={styles.page}>
      <UnseenHeading message={messages.more} />
      <ScreenWidth>
        <MenuSection gutters={false}>
          <AppButton
            type="plainText"
            labelMessage={messages.logOut}
            labelStyle={styles.logOut}
            onPress={() => {
              // The event comes first, so that its properties are gathered before the logout
              // begins.
              logEventLogOut(getCommonProperties(componentId))
              void dispatch(logout())
            }}
          />
        </MenuSection>
      </ScreenWidth>
    </View>
  )
}
EnrollmentSideMenuScreen.options = { topBar: { visible: false } }

export default EnrollmentSideMenuScreen
