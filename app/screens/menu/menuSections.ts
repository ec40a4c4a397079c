/*
 * Decides what the side menu contains for one patient. `menuSections` hands the facts to one
 * builder for each group of items. The builders return hidden items as well, marked with
 * `isVisible`, and `menuSections` then removes these and the sections left empty. Building the
 * menu navigates nowhere: navigation happens only when the `open` function of an item is called.
 */
import { CHEAT_SHEET_ID } from '@zelto/experiences/contentIds'
import { nativeConfiguration } from '@zelto/platform/configuration'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { navigateToContentPageModal } from '../../navigation/modals'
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
import { type UserSliceState } from '../../store/userState'

/**
 * The message serves as the title of the row, and for web pages also as the label of the screen
 * that opens.
 */
export interface MoreMenuItem {
  message: MessageDescriptor
  /** Opens the screen or web page that the item leads to. */
  open: () => unknown
  /** True by default. */
  isVisible?: boolean
}

export interface MoreMenuSection {
  /** The first section has none. */
  heading?: MessageDescriptor
  items: MoreMenuItem[]
}

/** What the menu depends on: facts about the patient, and feature flags. */
export interface MenuFacts extends Pick<UserSliceState, 'email' | 'userId' | 'participantType'> {
  /**
   * May be undefined. Whether the items tied to the plan appear is then up to `isOnReversal`.
   */
  plan?: string
  hasMeter: boolean
  /**
   * Not sufficient by itself: the row for the resource centre also needs both flags that can hide
   * it to be off.
   */
  hasResourceCenter: boolean
  /**
   * Must not end in a slash, as "/food-guide" is appended to it directly.
   */
  websiteURL: string
  /** Whether the patient orders supplies in the app. All others have a form on the web. */
  ordersInApp: boolean
  /** Whether Discover has replaced the old resource centre. */
  hasDiscoverReplacedResources: boolean
  /** Whether the flag for unused features hides the skills and the resource centre. */
  hidesUnusedFeatures: boolean
  showsShipments: boolean
}

/**
 * The URL is fixed when the menu is built, while the label is translated at the moment of the
 * press.
 */
const webPageItem = (message: MessageDescriptor, url: string): MoreMenuItem => ({
  message,
  open: () => navigateToWebViewScreen({ url, label: intlFormatMessage(message) }),
})

/** The address of the web form for supplies, with the patient's e-mail address and id already filled in. */
const suppliesFormUrl = ({ email, userId }: MenuFacts) => {
  // `URLSearchParams` escapes the values, so an address with "+" or "&" arrives intact. A missing
  // e-mail address or id leaves its parameter in the query with an empty value, whereas an id of 0
  // is kept as "0" because `??` replaces only null and undefined.
  const query = new URLSearchParams({
    [SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_EMAIL]: email ?? '',
    [SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_ZELTO_USER_ID]: String(userId ?? ''),
  })
  // The base address must not have a query of its own, since the "?" is added here. The template
  // turns the parameters into text.
  return `${SUPPLIES_SUPPORT_URL}?${query}`
}

/**
 * Settings is one row with two possible titles, and a meter changes only the title, not the
 * target. The row for employers needs the exact text "Enterprise", including its capital.
 */
const accountItems = ({ plan, hasMeter, participantType }: MenuFacts): MoreMenuItem[] => [
  { message: messages.profileTitle, open: () => navigateToProfile() },
  { message: hasMeter ? messages.devicesAndSettings : messages.settings, open: () => navigateToSettings() },
  { message: messages.weeklySummary, open: () => navigateToWeeklySummary(), isVisible: isOnReversal(plan) },
  { message: messages.carePlanTitle, open: () => navigateToCarePlan() },
  {
    message: messages.hrLoveTitle,
    open: () => navigateToHrLove(),
    isVisible: participantType === 'Enterprise',
  },
]

/**
 * The flag for unused features hides two rows at once. The resource centre has two further
 * conditions, so it can be missing while the skills are shown.
 */
const learnItems = (facts: MenuFacts): MoreMenuItem[] => [
  webPageItem(messages.zelto_research, RESEARCH_URL),
  { message: messages.skills, open: () => navigateToSkills(), isVisible: !facts.hidesUnusedFeatures },
  {
    message: messages.resourceCenter,
    open: () => navigateToResourcesScreen(),
    isVisible: !facts.hidesUnusedFeatures && !facts.hasDiscoverReplacedResources && facts.hasResourceCenter,
  },
  {
    message: messages.foodGuide,
    open: () =>
      navigateToZeltoWebViewScreen({
        url: `${facts.websiteURL}/food-guide`,
        label: intlFormatMessage(messages.foodGuide),
      }),
    isVisible: isOnReversal(facts.plan),
  },
  {
    message: messages.zeltoCheatSheet,
    open: () => navigateToContentPageModal({ contentId: CHEAT_SHEET_ID }),
  },
]

/**
 * There is exactly one row for ordering supplies in either case. Only its target differs: a screen
 * of the app, or the web form, whose address with the patient's data is put together while the
 * menu is built.
 */
const supportItems = (facts: MenuFacts): MoreMenuItem[] => [
  { message: messages.supportCenter, open: () => navigateToZendeskScreen() },
  facts.ordersInApp
    ? { message: messages.requestSupplies, open: () => navigateToSupplyRequestScreen() }
    : webPageItem(messages.requestSupplies, suppliesFormUrl(facts)),
  {
    message: messages.mySupplyShipments,
    open: () => navigateToMySupplyOrdersScreen(),
    isVisible: facts.showsShipments,
  },
  {
    message: messages.coachChangeTitle,
    // Uses the same screen as the support centre row, but forwards it to a particular page.
    open: () => navigateToZendeskScreen({ forwardedUrl: REQUEST_COACH_CHANGE_URL }),
    isVisible: isOnReversal(facts.plan),
  },
  { message: messages.feedback, open: () => navigateToZendeskScreen({ forwardedUrl: FEEDBACK_URL }) },
]

/**
 * The configuration is read on each call, so a change shows up the next time the menu is built.
 * Any non-empty text turns these rows on. Otherwise the list is empty, and `menuSections` drops
 * the section with its heading.
 */
const developerItems = (): MoreMenuItem[] =>
  nativeConfiguration.DEBUG_MODE
    ? [
        {
          message: messages.testNotificationsButton,
          open: () => navigateToTestPushNotificationsScreen(),
        },
        { message: messages.testSyncTitle, open: () => navigateToTestZeltoMeterScreen() },
      ]
    : []

/** The sections of the side menu from top to bottom, with the items that this patient may see. */
export const menuSections = (facts: MenuFacts): MoreMenuSection[] => {
  // The order here is the order on the screen. The first section can't become empty, because the
  // profile row has no condition, so the menu doesn't start with a heading.
  const sections: MoreMenuSection[] = [
    { items: accountItems(facts) },
    { heading: messages.learn, items: learnItems(facts) },
    { heading: messages.support, items: supportItems(facts) },
    { heading: messages.test, items: developerItems() },
    { heading: messages.shop, items: [webPageItem(messages.zeltoStore, STORE_URL)] },
  ]
  // Items have to be filtered before sections, or a section with only hidden items would leave a
  // bare heading. Without debug mode, for example, five sections go in, the test section has 0
  // items, and four come out. An item without `isVisible` counts as visible.
  return sections
    .map(section => ({ ...section, items: section.items.filter(({ isVisible = true }) => isVisible) }))
    .filter(({ items }) => items.length)
}
