/*
 * Holds the texts that become part of event names, grouped by what a person does with the element.
 * A logging function puts a verb before the text, so 'Action List Info' goes out as 'Clicked
 * Action List Info'. Code refers to the keys, which can be renamed freely, but changing a text
 * changes the name under which the event is counted. The two tables at the end lead from keys that
 * screens have at hand to texts in `ClickableElement`. The privacy policy text is imported, so
 * that it is written in one place.
 */
import { PRIVACY_POLICY_BUTTON } from './vocabulary'

// What people touch and see, as the names of events call it. Too long for Login, which imports only `vocabulary.ts`.

export const CheckableElement = {
  ActionItem: 'Action Item',
} as const

/**
 * `logClosedModalEvent` turns 'Stage Details' into 'Closed Stage Details'. The overview, stage and
 * course texts also appear in `ViewableElement` with the same spelling, so only the verb tells
 * closing one from seeing it. If a text changes in one table but not in the other, the two events
 * no longer name the same thing.
 */
export const ModalElement = {
  PairingModal: 'Pairing Modal',
  SyncSuccessModal: 'Sync Success Modal',
  SyncOfflineModal: 'Sync Offline Modal',
  TreatmentJourneyOverview: 'Treatment Journey Overview',
  StageDetails: 'Stage Details',
  CourseDetails: 'Course Details',
} as const

/**
 * The text can't be derived from the key: `ManualResetStepDeleteRecords` stands for 'Manual Reset
 * - Confirm', `SyncingStepProgress` for 'Syncing Step - In Progress', and 'A1cEstimation' has no
 * space. Pairing and syncing share several steps, such as looking, reaching the maximum of records
 * and deleting them. The prefix keeps these apart, so a new step needs the prefix of its own flow,
 * or the events of both flows would be counted together.
 */
export const ViewableElement = {
  A1cEstimation: 'A1cEstimation',
  BehavioralRoviviScreener: 'Behavioral Rovivi Screener',
  DailyHistory: 'Daily History',
  ManualResetStepDeleteRecords: 'Manual Reset - Confirm',
  ManualResetStepDeletingRecords: 'Manual Reset - Deleting Records',
  ManualResetStepDeletedRecords: 'Manual Reset - Deleted Records',
  PairingStepLooking: 'Pairing Step - Looking',
  PairingStepDetected: 'Pairing Step - Detected',
  PairingStepConfirm: 'Pairing Step - Confirm',
  PairingStepCountingRecords: 'Pairing Step - Counting Records',
  PairingStepMaxRecords: 'Pairing Step - Max Records',
  PairingStepDeletingRecords: 'Pairing Step - Deleting Records',
  PairingStepDeletedRecords: 'Pairing Step - Deleted Records',
  PairingStepSuccess: 'Pairing Step - Success',
  PairingStepError: 'Pairing Step - Error',
  SyncingStepLooking: 'Syncing Step - Looking',
  SyncingStepProgress: 'Syncing Step - In Progress',
  SyncingStepMaxRecords: 'Syncing Step - Max Records',
  SyncingStepDeletingRecords: 'Syncing Step - Deleting Records',
  SyncingStepDeletedRecords: 'Syncing Step - Deleted Records',
  SyncingStepError: 'Syncing Step - Error',
  TreatmentJourneyOverview: 'Treatment Journey Overview',
  StageDetails: 'Stage Details',
  CourseDetails: 'Course Details',
  InsightCard: 'Insight Card',
  AssistantTooltip: 'Assistant Tooltip',
} as const

/**
 * Spelling and capitals vary on purpose of the event name alone, as in 'New Topic Selected
 * button', 'Action.imBack' or 'toggle structured chat topic sheet', so evening them out would
 * rename events. TypeScript doesn't notice if two keys get the same text; their clicks would then
 * be indistinguishable. The text of `HrLove` has a heart followed by the variation selector
 * U+FE0F, which the analytics test expects, whereas the key in `SIDE_MENU` is the bare U+2764.
 */
export const ClickableElement = {
  // Action cards and details
  ActionDetails: 'Action Details',
  ActionDetailsBackButton: 'Action Details Back Button',
  ActionDetailsCustomPrimaryButton: 'Action Details Custom Primary Button',
  ActionDetailsMoreMenuButton: 'Action Details More Menu Button',
  ActionFeedback: 'Action Feedback',
  ActionListInfo: 'Action List Info',
  ActionLink: 'Action Link',
  RemoveActionButton: 'Remove Action Button',
  RemoveActionConfirmation: 'Remove Action Confirmation',
  ViewDailyHistoryButton: 'View Daily History Button',

  // Tab bar
  Today: 'Today Nav Bar Button',
  History: 'History Nav Bar Button',
  Chat: 'Chat Nav Bar Button',
  Community: 'Community Nav Bar Button',
  MoreMenu: 'More Menu Nav Bar Button',
  Resources: 'Resources Nav Bar Button',
  Coaching: 'Coaching Nav Bar Button',

  // Side menu
  Profile: 'My Profile Button',
  Settings: 'Settings Button',
  WeeklySummary: 'Weekly Summary Button',
  CarePlan: 'Care Plan Button',
  EducationalVideos: 'Educational Videos Button',
  ZeltoCheatSheet: 'Zelto Cheat Sheet Button',
  FoodGuide: 'Food Guide Button',
  ResourceCenter: 'Resource Center Button',
  TechSupport: 'Tech Support Button',
  RequestSupplies: 'Request Supplies Button',
  Feedback: 'Feedback Button',
  HrLove: '❤️ Your HR Department Button',
  SafetyChat: 'Safety Chat Button',
  SkillsItem: 'Skills Item Button',
  PrivacyPolicy: PRIVACY_POLICY_BUTTON,

  // Reading entry. The buttons that open the forms are named in `elementEvents.ts`.
  eA1cMoreLoggingButton: 'eA1c More Logging Button',
  TodayAddAdditionalBiomarkersButton: 'Today Add Additional Biomarkers Button',
  BloodPressureTroubleWithCuffLink: 'Blood Pressure Trouble With Cuff Link',
  KetonesOrderMoreSuppliesLink: 'Ketones Order More Supplies Link',
  GlucoseHavingTroubleWithMeterLink: 'Glucose Trouble With Meter Link',
  KetonesHavingTroubleWithMeterLink: 'Ketones Trouble With Meter Link',
  WeightTroubleWithScaleLink: 'Weight Trouble With Scale Link',

  // Coaching and structured chat
  ViewPastSessions: 'View Past Sessions Link',
  SelectNewTopic: 'New Topic Selected button',
  SubTabResources: 'Sub Tab Resources button',
  SubTabChat: 'Sub Tab Chat button',
  StructuredChatModalCloseButton: 'structured chat modal close button',
  CoachingResourceCenterModalClose: 'Coaching tab Resource Center modal close button',
  ActionOpenUrl: 'Action.OpenUrl',
  ActionSubmit: 'Action.Submit',
  ActionSubmitOpenUrl: 'Action.SubmitOpenUrl',
  ActionImBack: 'Action.imBack',
  ToggleStructuredChatTopicSheet: 'toggle structured chat topic sheet',

  // Support links
  RecommendedResource: 'Recommended Resource Link',
  SupportCenter: 'Support Center Link',
  ChatSLABanner: 'Chat SLA Banner Support Center Link',

  // Store, meter pairing and syncing
  ZeltoStore: 'Zelto Store',
  PairingCallout: 'Today Callout Pairing',
  PairingCalloutCancel: 'Today Callout Pairing Not Now',
  PairingButton: 'Pair meter button in ZeltoMeterPair',
  ZeltoMeterSyncButton: 'Zelto Meter Sync Button',
  ZeltoMeterSyncReminder: 'Zelto Meter Sync Reminder Button',
  ZeltoMeterPairButton: 'Zelto Meter Pair Meter Button',
  ZeltoMeterForgetButton: 'Zelto Meter Forget Device Button',
  ZeltoMeterSyncReminderDismissButton: 'Zelto Meter Sync Reminder Dismiss Button',
  ZeltoMeterSyncAgainButton: 'Zelto Meter Sync Again Button',
  ZeltoMeterGlucoseEditButton: 'Zelto Meter Glucose Edit Button',

  // Insights
  InsightDismissButton: 'Insight Dismiss Button',
  InsightLikeButton: 'Insight Like Button',
  InsightDislikeButton: 'Insight Dislike Button',
  InsightFeedbackButton: 'Insight Feedback Button',
  InsightCtaButton: 'Insight CTA Button',
  InsightFeedbackSubmit: 'Insight Feedback Submit Button',
  InsightFeedbackCancel: 'Insight Feedback Cancel Button',

  // Treatment journey
  TreatmentJourneyTodayCard: 'Treatment Journey Today Card',
  TreatmentJourneyFeedbackSubmit: 'Treatment Journey Feedback Submit Button',
  TreatmentJourneyFeedbackCancel: 'Treatment Journey Feedback Cancel Button',
  TreatmentJourneyOverviewLikeButton: 'Treatment Journey Overview Like Button',
  TreatmentJourneyOverviewDislikeButton: 'Treatment Journey Overview Dislike Button',
  StageDetailsLikeButton: 'Stage Details Like Button',
  StageDetailsDislikeButton: 'Stage Details Dislike Button',

  // Assistant
  ZeltoAssistantTooltipActionButton: 'Assistant Tooltip Action Button',
} as const

// From the keys that screens know. A key that a table lacks is logged as it is.
type Labels = Partial<Record<string, string>>

/**
 * The lookup is exact and case-sensitive: 'more' finds 'More Menu Nav Bar Button', but 'More'
 * finds nothing and would be logged as 'Clicked More'. Because `Labels` accepts any string as a
 * key, the compiler reports neither a misspelled key here nor a tab without an entry. Whoever
 * renames a tab's key must rename it here too, or its event silently changes its name. The same
 * holds for the entry texts in `SIDE_MENU`.
 */
export const TAB_BAR: Labels = {
  today: ClickableElement.Today,
  history: ClickableElement.History,
  chat: ClickableElement.Chat,
  community: ClickableElement.Community,
  more: ClickableElement.MoreMenu,
  resources: ClickableElement.Resources,
  coaching: ClickableElement.Coaching,
}

/** By the English text of the entry. */
export const SIDE_MENU: Labels = {
  'My Profile': ClickableElement.Profile,
  Settings: ClickableElement.Settings,
  'Weekly Summary': ClickableElement.WeeklySummary,
  'My Care Plan': ClickableElement.CarePlan,
  '\u2764 Your HR Department': ClickableElement.HrLove,
  'Safety Chat': ClickableElement.SafetyChat,
  'Resource Center': ClickableElement.ResourceCenter,
  'Educational Videos': ClickableElement.EducationalVideos,
  'Food Guide': ClickableElement.FoodGuide,
  'Zelto Cheat Sheet': ClickableElement.ZeltoCheatSheet,
  'Tech Support': ClickableElement.TechSupport,
  'Request Supplies': ClickableElement.RequestSupplies,
  Feedback: ClickableElement.Feedback,
  'Zelto Store': ClickableElement.ZeltoStore,
}
