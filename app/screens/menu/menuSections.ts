import { CHEAT_SHEET_ID } from '@zelto/experiences/contentIds'
import { nativeConfiguration } from '@zelto/platform/configuration'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { navigateToContentPageModal } from '../../navigation/modals'
import { type Props } from '../../navigation/screenProps'
import {
  navigateToCarePlan,
  navigateToHrLove,
  navigateToMySupplyOrdersScreen,
  navigateToProfile,
  navigateToResourcesScreen,
  navigateToSettings,
  navigateToSkills,
  navigateToSupplyRequestScreen,
  navigateToTestPushNotificationsScreen,
  navigateToTestZeltoMeterScreen,
  navigateToWeeklySummary,
  navigateToWebViewScreen,
  navigateToZeltoWebViewScreen,
  navigateToZendeskScreen,
} from '../../navigation/screens'
import {
  FEEDBACK_URL,
  REQUEST_COACH_CHANGE_URL,
  RESEARCH_URL,
  STORE_URL,
  SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_EMAIL,
  SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_ZELTO_USER_ID,
  SUPPLIES_SUPPORT_URL,
} from '../../settings'
import { isOnReversal } from '../../store/plans'
import { type UserSliceState } from '../../store/slices/user'

export interface MoreMenuItem {
  message: MessageDescriptor
  navigationFn: (passProps?: Props) => unknown
  passProps?: Props
  isVisible?: boolean
}

export interface MoreMenuSection {
  /** The first section has none. */
  heading?: MessageDescriptor
  items: MoreMenuItem[]
}

/** What the menu depends on. */
export interface MenuFacts extends Pick<UserSliceState, 'email' | 'userId' | 'participantType'> {
  plan?: string
  hasMeter: boolean
  hasResourceCenter: boolean
  websiteURL: string
  /** Whether the patient orders supplies by the app's own form. */
  ordersInApp: boolean
  redirectsResources: boolean
  hidesUnusedFeatures: boolean
  showsShipments: boolean
}

const webPage = (message: MessageDescriptor, url: string): MoreMenuItem => ({
  message,
  navigationFn: navigateToWebViewScreen,
  passProps: { url, label: intlFormatMessage(message) },
})

const suppliesForm = ({ email, userId }: MenuFacts) => {
  const query = new URLSearchParams({
    [SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_EMAIL]: email ?? '',
    [SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_ZELTO_USER_ID]: String(userId ?? ''),
  })
  return webPage(messages.requestSupplies, `${SUPPLIES_SUPPORT_URL}?${query}`)
}

/** The side menu of a patient, from top to bottom, with all that the patient may see. */
export const menuSections = (facts: MenuFacts): MoreMenuSection[] => {
  const isReversal = isOnReversal(facts.plan)
  const { hidesUnusedFeatures } = facts
  const sections: MoreMenuSection[] = [
    {
      items: [
        { message: messages.profileTitle, navigationFn: navigateToProfile },
        {
          message: facts.hasMeter ? messages.devicesAndSettings : messages.settings,
          navigationFn: navigateToSettings,
        },
        { message: messages.weeklySummary, navigationFn: navigateToWeeklySummary, isVisible: isReversal },
        { message: messages.carePlanTitle, navigationFn: navigateToCarePlan },
        {
          message: messages.hrLoveTitle,
          navigationFn: navigateToHrLove,
          isVisible: facts.participantType === 'Enterprise',
        },
      ],
    },
    {
      heading: messages.learn,
      items: [
        webPage(messages.zelto_research, RESEARCH_URL),
        { message: messages.skills, navigationFn: navigateToSkills, isVisible: !hidesUnusedFeatures },
        {
          message: messages.resourceCenter,
          navigationFn: navigateToResourcesScreen,
          isVisible: !hidesUnusedFeatures && !facts.redirectsResources && facts.hasResourceCenter,
        },
        {
          message: messages.foodGuide,
          navigationFn: navigateToZeltoWebViewScreen,
          passProps: { url: `${facts.websiteURL}/food-guide`, label: intlFormatMessage(messages.foodGuide) },
          isVisible: isReversal,
        },
        {
          message: messages.zeltoCheatSheet,
          navigationFn: navigateToContentPageModal,
          passProps: { contentId: CHEAT_SHEET_ID },
        },
      ],
    },
    {
      heading: messages.support,
      items: [
        { message: messages.supportCenter, navigationFn: navigateToZendeskScreen },
        facts.ordersInApp
          ? { message: messages.requestSupplies, navigationFn: navigateToSupplyRequestScreen }
          : suppliesForm(facts),
        {
          message: messages.mySupplyShipments,
          navigationFn: navigateToMySupplyOrdersScreen,
          isVisible: facts.showsShipments,
        },
        {
          message: messages.coachChangeTitle,
          navigationFn: navigateToZendeskScreen,
          passProps: { forwardedUrl: REQUEST_COACH_CHANGE_URL },
          isVisible: isReversal,
        },
        {
          message: messages.feedback,
          navigationFn: navigateToZendeskScreen,
          passProps: { forwardedUrl: FEEDBACK_URL },
        },
      ],
    },
    {
      heading: messages.test,
      items: [
        { message: messages.testNotificationsButton, navigationFn: navigateToTestPushNotificationsScreen },
        { message: messages.testSyncTitle, navigationFn: navigateToTestZeltoMeterScreen },
      ].map(item => ({ ...item, isVisible: !!nativeConfiguration.DEBUG_MODE })),
    },
    { heading: messages.shop, items: [webPage(messages.zeltoStore, STORE_URL)] },
  ]
  return sections
    .map(section => ({ ...section, items: section.items.filter(({ isVisible = true }) => isVisible) }))
    .filter(({ items }) => items.length)
}
