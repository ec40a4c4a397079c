import { PrivacyPolicyLink } from '@zelto/components/links/PrivacyPolicyLink'
import { captureException } from '@zelto/platform/crashReporter'
import { useAppeared } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { InterposeView } from '@zelto/theme/InterposeView'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { noop } from '@zelto/utils/noop'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { logout } from '../../actions/session/logout'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent, logEventLogOut } from '../../analytics/events'
import { useSuppliesFormDataUserDetails } from '../../api/supplies'
import AppButton from '../../components/buttons/AppButton'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { navigateToWebViewScreen } from '../../navigation/screens'
import { PRIVACY_POLICY_URL } from '../../settings'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import {
  selectCurrentPlanDefinitionName,
  selectHasResourceCenter,
  selectUser,
  selectUserHasZeltoMeterDevice,
} from '../../store/slices/user'
import { VersionNumber } from '../login/VersionNumber'
import MenuSection from './MenuSection'
import { menuSections } from './menuSections'
import { MoreMenuRow } from './MoreMenuRow'
import { useMenuFlags } from './useMenuFlags'

const DOT = '·'

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Space[5], paddingVertical: Space[6], backgroundColor: Theme.backgroundColor },
  // As wide as the texts of the rows.
  line: { marginHorizontal: Sizes.GUTTER_SIZE_LARGE },
  logOut: { ...FontWeight.semibold, color: Colors.ironRed700 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
  },
  dot: { paddingLeft: 8 },
})

/** Whether the patient orders supplies in the app. False until that is known. */
const useOrdersInApp = (zeltoId: string | null) => {
  const { data, error, refetch } = useSuppliesFormDataUserDetails(zeltoId ?? '')
  useEffect(() => {
    if (error) captureException(error)
  }, [error])
  // The query runs before the menu is opened for the first time. If it has failed, it runs again each time the menu opens.
  // Another failure changes `error`, so the rejection can be ignored here.
  useAppeared(() => {
    if (error) refetch().catch(noop)
  })
  return data?.requestSuppliesForm?.releaseStatus?.isUserActive === true
}

/** The content of the side menu: its sections, the button that logs out, and the version of the app. */
export const MoreMenuContents = ({ componentId }: { componentId: string }) => {
  const dispatch = useDispatch()
  const { email, userId, zeltoId, participantType } = useSelector(selectUser)
  const flags = useMenuFlags()
  const facts = {
    email,
    userId,
    participantType,
    plan: useSelector(selectCurrentPlanDefinitionName),
    hasMeter: useSelector(selectUserHasZeltoMeterDevice),
    hasResourceCenter: useSelector(selectHasResourceCenter),
    websiteURL: useSelector(selectWebsiteURL),
    ordersInApp: useOrdersInApp(zeltoId),
  }
  // Takes some seconds at most: if the flags can't be loaded, there are defaults for them.
  if (!flags) return <PATabLoadingOverlay />
  const properties = getCommonProperties(componentId)
  return (
    // Without `tabIndex`, the menu couldn't be scrolled with the keyboard.
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <UnseenHeading message={messages.more} />
      {menuSections({ ...facts, ...flags }).map(({ heading, items }) => (
        <MenuSection
          key={heading?.id ?? 'account'}
          labelMessage={heading}
          headerProps={{ needsWrapper: true, size: 'Large' }}
          gutters={false}
        >
          <InterposeView with={<Separator style={styles.line} />}>
            {items.map(item => (
              <MoreMenuRow key={item.message.id} componentId={componentId} item={item} />
            ))}
          </InterposeView>
        </MenuSection>
      ))}
      <AppButton
        type="plainText"
        labelMessage={messages.logOut}
        labelStyle={styles.logOut}
        onPress={() => {
          logEventLogOut(properties)
          void dispatch(logout())
        }}
      />
      <View style={styles.footer}>
        <VersionNumber />
        <AppText type="explanatory" style={styles.dot}>
          {DOT}
        </AppText>
        <PrivacyPolicyLink
          onPress={() => {
            logClickEvent(ClickableElement.PrivacyPolicy, properties)
            void navigateToWebViewScreen({
              url: PRIVACY_POLICY_URL,
              label: intlFormatMessage(messages.privacy_policy_external),
            })
          }}
        />
      </View>
    </ScrollView>
  )
}
