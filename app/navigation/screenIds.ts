/*
 * Every screen, modal and overlay of the app. A NAME is what the component is registered under. An ID identifies it
 * while it is on show, and is also the path of links to it.
 */

// Logged out
export const PRE_LOGIN_DATA_LOAD_SCREEN_NAME = 'PreLoginDataLoad'
export const PRE_LOGIN_DATA_LOAD_ID = '/prelogindata'
export const LOGIN_SCREEN_NAME = 'LoginScreen'
export const LOGIN_SCREEN_ID = '/login'
export const LEAD_CAPTURE_SCREEN_NAME = 'LeadCaptureScreen'
export const LEAD_CAPTURE_SCREEN_ID = '/apply/get-started'
export const LEAD_ACCOUNT_CREATION_SCREEN_NAME = 'LeadAccountCreationScreen'
export const LEAD_ACCOUNT_CREATION_SCREEN_ID = '/apply/create-profile'
export const FORGOT_PASSWORD_SCREEN_NAME = 'ForgotPasswordScreen'
export const FORGOT_PASSWORD_SCREEN_ID = '/forgot_password'
export const RESET_PASSWORD_SCREEN_NAME = 'ResetPasswordScreen'
export const RESET_PASSWORD_SCREEN_ID = '/reset'
export const ACCOUNT_CONFIRMATION_SCREEN_NAME = 'AccountConfirmationScreen'
export const ACCOUNT_CONFIRMATION_SCREEN_ID = '/confirm'
export const DEBUG_MENU_SCREEN_NAME = 'DebugMenuScreen'
export const DEBUG_MENU_SCREEN_ID = '/debug'
export const LOADING_LOGIN_MODAL_NAME = 'LoadingLogin'
export const LOADING_LOGIN_MODAL_ID = '/loading_login'

// Loading and enrollment
export const LOADING_USER_DATA_SCREEN_NAME = 'LoadingDataScreen'
export const LOADING_USER_DATA_SCREEN_ID = '/loading'
export const LOADING_ENROLLMENT_DATA_SCREEN_NAME = 'LoadingEnrollmentDataScreen'
export const LOADING_ENROLLMENT_DATA_SCREEN_ID = '/loading/ep'
export const ENROLLMENT_SCREEN_NAME = 'EnrollmentScreen'
export const ENROLLMENT_SCREEN_ID = '/enrollment'
export const ENROLLMENT_STATUS_SCREEN_NAME = 'EnrollmentStatus'
export const ENROLLMENT_STATUS_SCREEN_ID = '/enrollment/enrollment-status'
export const BASIC_INFORMATION_SCREEN_NAME = 'BasicInformationScreen'
export const BASIC_INFORMATION_SCREEN_ID = '/enrollment/basic-information'
export const SMS_VERIFICATION_SCREEN_NAME = 'SmsVerificationScreen'
export const SMS_VERIFICATION_SCREEN_ID = '/apply/sms-verification'
export const PHONE_NUMBER_UPDATER_SCREEN_NAME = 'PhoneNumberUpdaterScreen'
export const PHONE_NUMBER_UPDATER_SCREEN_ID = '/apply/sms-update'
export const ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_NAME = 'EnrollmentApplicantWebRedirectScreen'
export const ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID = '/enrollment/applicant-web-redirect'
export const ENROLLMENT_SIDE_MENU_SCREEN_NAME = 'EnrollmentSideMenuScreen'
export const ENROLLMENT_SIDE_MENU_SCREEN_ID = '/enrollment-more'
export const ENROLLMENT_TODAY_SCREEN_NAME = 'EnrollmentTodayScreen'
export const ENROLLMENT_TODAY_SCREEN_ID = '/enrollment/EnrollmentTodayScreen'
export const FIND_A_LAB_SCREEN_NAME = 'FindALabModal'
export const FIND_A_LAB_SCREEN_ID = '/enrollment/find-a-lab'
export const ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME = 'EnrollmentRoviviProfile'
export const ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID = '/enrollment/rovivi-profile'
export const ENROLLMENT_ABOUT_YOU_SCREEN_NAME = 'EnrollmentAboutYou'
export const ENROLLMENT_ABOUT_YOU_SCREEN_ID = '/enrollment/about-you'
export const ENROLLMENT_APPLICANT_TRANSITION_SCREEN_NAME = 'EnrollmentApplicantTransitionScreen'
export const ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID = '/enrollment/convert-to-patient'
export const ENROLLMENT_PROVIDER_VISIT_SCREEN_NAME = 'EnrollmentProviderVisitScreen'
export const ENROLLMENT_PROVIDER_VISIT_SCREEN_ID = '/enrollment/provider-visit'
export const ENROLLMENT_HISTORY_SCREEN_NAME = 'EnrollmentHistoryScreen'
export const ENROLLMENT_HISTORY_SCREEN_ID = '/enrollment/enrollment-history-screen'
export const ENROLLMENT_COACHING_SCREEN_NAME = 'EnrollmentCoachingScreen'
export const ENROLLMENT_COACHING_SCREEN_ID = '/enrollment/enrollment-coaching-screen'
export const ENROLLMENT_COMMUNITY_SCREEN_NAME = 'EnrollmentCommunityScreen'
export const ENROLLMENT_COMMUNITY_SCREEN_ID = '/enrollment/enrollment-community-screen'
export const ENROLLMENT_CARE_TEAM_SCREEN_NAME = 'EnrollmentCareTeamScreen'
export const ENROLLMENT_CARE_TEAM_SCREEN_ID = '/enrollment/care-team'
export const ELIGIBILITY_MODAL_NAME = 'EligibilityModal'
export const ELIGIBILITY_MODAL_ID = '/enrollment/eligibility'
export const CAN_NOT_FIND_LAB_MODAL_NAME = 'CanNotFindLabModal'
export const CAN_NOT_FIND_LAB_MODAL_ID = '/enrollment/can-not-find-lab'

// Patient tabs and side menu
export const TODAY_SCREEN_NAME = 'TodayScreen'
export const TODAY_SCREEN_ID = '/today'
export const HISTORY_SCREEN_NAME = 'HistoryScreen'
export const HISTORY_SCREEN_ID = '/history'
export const COACHING_SCREEN_NAME = 'CoachingScreen'
export const COACHING_SCREEN_ID = '/coaching'
export const DISCOVER_SCREEN_NAME = 'DiscoverScreen'
export const DISCOVER_SCREEN_ID = '/discover'
export const COMMUNITY_SCREEN_NAME = 'CommunityScreen'
export const COMMUNITY_SCREEN_ID = '/community'
export const MORE_SIDE_MENU_SCREEN_NAME = 'MoreSideMenuScreen'
export const MORE_SCREEN_ID = '/more'
export const CHAT_SCREEN_ID = '/chat'
export const COACHING_RESOURCES_SCREEN_ID = '/coaching_resources'

// Patient Today stack
export const ACTION_DETAILS_SCREEN_NAME = 'ActionDetailsScreen'
export const ACTION_DETAILS_SCREEN_ID = '/action_details'
export const ZELTO_ASSISTANT_SCREEN_NAME = 'ZeltoAssistantScreen'
export const ZELTO_ASSISTANT_SCREEN_ID = '/zelto_assistant'
export const CARE_PLAN_SCREEN_NAME = 'CarePlanScreen'
export const CARE_PLAN_SCREEN_ID = '/care_plan'
export const CONTACT_SUPPORT_SCREEN_NAME = 'ContactSupportScreen'
export const CONTACT_SUPPORT_SCREEN_ID = '/contact_support'
export const EDUCATIONAL_VIDEOS_SCREEN_NAME = 'EducationalVideosScreen'
export const EDUCATIONAL_VIDEOS_SCREEN_ID = '/et'
export const HR_LOVE_SCREEN_NAME = 'HRLoveScreen'
export const HR_LOVE_SCREEN_ID = '/hr_love'
export const PROFILE_SCREEN_NAME = 'ProfileScreen'
export const PROFILE_SCREEN_ID = '/profile'
export const SAFETY_CHAT_SCREEN_NAME = 'SafetyChatScreen'
export const SAFETY_CHAT_SCREEN_ID = '/safety_chat'
export const SETTINGS_SCREEN_NAME = 'SettingsScreen'
export const SETTINGS_SCREEN_ID = '/settings'
export const SKILLS_SCREEN_NAME = 'SkillsScreen'
export const SKILLS_SCREEN_ID = '/skills'
export const TEST_PUSH_NOTIFICATIONS_SCREEN_NAME = 'TestPushNotificationsScreen'
export const TEST_PUSH_NOTIFICATIONS_SCREEN_ID = '/test_push_notifications'
export const TEST_ZELTO_METER_SCREEN_NAME = 'TestZeltoMeterScreen'
export const TEST_ZELTO_METER_SCREEN_ID = '/test_zelto_meter'
export const WEBVIEW_SCREEN_NAME = 'WebviewScreen'
export const WEBVIEW_SCREEN_ID = '/webview'
export const ZELTO_WEBVIEW_SCREEN_NAME = 'ZeltoWebviewScreen'
export const ZELTO_WEBVIEW_SCREEN_ID = '/zelto_webview'
export const WEEKLY_SUMMARY_SCREEN_NAME = 'WeeklySummaryScreen'
export const WEEKLY_SUMMARY_SCREEN_ID = '/weekly_summary'
export const ZENDESK_SCREEN_NAME = 'ZendeskScreen'
export const ZENDESK_SCREEN_ID = '/zendesk'
export const REQUEST_SUPPLIES_SCREEN_NAME = 'RequestSuppliesScreen'
export const REQUEST_SUPPLIES_SCREEN_ID = '/request_supplies'
export const MY_SUPPLY_ORDERS_SCREEN_NAME = 'MySupplyOrdersScreen'
export const MY_SUPPLY_ORDERS_SCREEN_ID = '/my_supply_shipments'
export const RESOURCES_SCREEN_NAME = 'ResourcesScreen'
export const RESOURCES_SCREEN_ID = '/resources'

// Profile fields
export const NAME_SCREEN_NAME = 'NameScreen'
export const NAME_SCREEN_ID = '/name'
export const PERSONAL_GOAL_SCREEN_NAME = 'PersonalGoalScreen'
export const PERSONAL_GOAL_SCREEN_ID = '/personal_goal'
export const PHONE_SCREEN_NAME = 'PhoneScreen'
export const PHONE_SCREEN_ID = '/phone'
export const EMAIL_SCREEN_NAME = 'EmailScreen'
export const EMAIL_SCREEN_ID = '/email'
export const PREFERRED_NAME_SCREEN_NAME = 'PreferredNameScreen'
export const PREFERRED_NAME_SCREEN_ID = '/preferred_name'
export const LANGUAGE_SCREEN_NAME = 'LanguageScreen'
export const LANGUAGE_SCREEN_ID = '/language'
export const EMERGENCY_CONTACT_SCREEN_NAME = 'EmergencyContactScreen'
export const EMERGENCY_CONTACT_SCREEN_ID = '/emergency_contact'
export const TIMEZONE_SCREEN_NAME = 'TimeZoneScreen'
export const TIMEZONE_SCREEN_ID = '/time_zone'

// Modals
export const ADD_GLUCOSE_NAME = 'AddGlucose'
export const ADD_GLUCOSE_ID = '/glucose'
export const ADD_KETONES_NAME = 'AddKetones'
export const ADD_KETONES_ID = '/ketones'
export const ADD_WEIGHT_NAME = 'AddWeight'
export const ADD_WEIGHT_ID = '/weight'
export const ADD_BLOOD_PRESSURE_NAME = 'AddBloodPressure'
export const ADD_BLOOD_PRESSURE_ID = '/blood_pressure'
export const ADD_DAILY_LOG_NAME = 'AddDailyLog'
export const ADD_DAILY_LOG_ID = '/daily_log'
export const BEHAVIORAL_ROVIVI_SCREENER_NAME = 'BehavioralRoviviScreener'
export const BEHAVIORAL_ROVIVI_SCREENER_ID = '/behavioral_rovivi'
export const BIOMETRICS_MESSAGES_MODAL_NAME = 'BiometricsMessages'
export const BIOMETRICS_MESSAGES_MODAL_ID = '/biometrics_messages'
export const CONTENT_PAGE_NAME = 'ContentPage'
export const CONTENT_PAGE_ID = '/content'
export const PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME = 'PushNotificationPermissionModal'
export const PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID = '/push_notification_permissions'
export const REFLECTION_MODAL_NAME = 'ReflectionModal'
export const REFLECTION_MODAL_ID = '/reflection_modal'
export const GLUCOSE_GUIDANCE_MODAL_NAME = 'GlucoseGuidanceModal'
export const GLUCOSE_GUIDANCE_MODAL_ID = '/glucose_guidance'
export const REFLECTION_RESPONSE_MODAL_NAME = 'ReflectionResponseModal'
export const REFLECTION_RESPONSE_MODAL_ID = '/reflection_response_modal'
export const UNIVERSAL_ACHIEVEMENT_MODAL_NAME = 'UniversalAchievement'
export const UNIVERSAL_ACHIEVEMENT_MODAL_ID = '/universal_achievement'
export const INFO_MODAL_NAME = 'InfoModal'
export const INFO_MODAL_ID = '/info_modal'
export const BASIC_MODAL_NAME = 'BasicModal'
export const BASIC_MODAL_ID = '/modal'
export const STRUCTURED_CHAT_MODAL_NAME = 'StructuredChatScreen'
export const STRUCTURED_CHAT_MODAL_ID = '/structured_chat'
export const ZELTO_METER_CONNECTING_MODAL_NAME = 'ZeltoMeterConnectingModal'
export const ZELTO_METER_CONNECTING_MODAL_ID = '/zelto_meter_connecting_modal'
export const ZELTO_METER_DELETING_MODAL_NAME = 'ZeltoMeterDeletingModal'
export const ZELTO_METER_DELETING_MODAL_ID = '/zelto_meter_deleting_modal'
export const ZELTO_METER_SYNC_SUCCESS_MODAL_NAME = 'ZeltoMeterSyncSuccessModal'
export const ZELTO_METER_SYNC_SUCCESS_MODAL_ID = '/zelto_meter_sync_success_modal'
export const ZELTO_METER_SYNC_OFFLINE_MODAL_NAME = 'ZeltoMeterSyncOfflineModal'
export const ZELTO_METER_SYNC_OFFLINE_MODAL_ID = '/zelto_meter_sync_offline_modal'
export const STARTER_KIT_MODAL_NAME = 'StarterKitModal'
export const STARTER_KIT_MODAL_ID = '/request-starter-kit'
export const GLUCOSE_READING_TYPES_MODAL_NAME = 'GlucoseReadingTypesModal'
export const GLUCOSE_READING_TYPES_MODAL_ID = '/glucose_reading_types_modal'
export const INSIGHT_FEEDBACK_MODAL_SCREEN_NAME = 'InsightFeedbackModal'
export const INSIGHT_FEEDBACK_MODAL_ID = '/insight_feedback'
export const TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME = 'TreatmentJourneyFeedbackModal'
export const TREATMENT_JOURNEY_FEEDBACK_MODAL_ID = '/treatment_journey_feedback'
export const TREATMENT_JOURNEY_MODAL_NAME = 'TreatmentJourneyModal'
export const TREATMENT_JOURNEY_MODAL_ID = '/treatment-journey-overview'
export const STAGE_DETAILS_MODAL_NAME = 'StageDetailsModal'
export const STAGE_DETAILS_MODAL_ID = '/stage-details'
export const COURSE_DETAILS_MODAL_NAME = 'CourseDetailsModal'
export const COURSE_DETAILS_MODAL_ID = '/course-details'
export const PERSONAL_NOTE_INFO_MODAL_NAME = 'PersonalNoteInfoModal'
export const PERSONAL_NOTE_INFO_MODAL_ID = '/personal_note_info'

// Overlays and top bar
export const ADD_BIOMARKER_MENU_NAME = 'AddBiomarkerMenu'
export const ADD_BIOMARKER_MENU_ID = '/add'
export const IMAGE_MODAL_NAME = 'ImageModal'
export const IMAGE_MODAL_ID = '/image'
export const IN_APP_WEB_BROWSER_NAME = 'InAppWebBrowser'
export const IN_APP_WEB_BROWSER_ID = '/web_browser'
export const VIDEO_OVERLAY_NAME = 'VideoOverlay'
export const VIDEO_OVERLAY_ID = '/video'
export const BANNER_NAME = 'BannerOverlayComponent'
export const BANNER_ID = '/banner'
export const SEARCH_BAR_BACK_BUTTON_NAME = 'SearchBarBackButton'
export const SEARCH_BAR_BACK_BUTTON_ID = '/search_bar_back_button'

// Components of the top bar
export const TEXT_BUTTON = 'TextButtonComponent'
export const GENERIC_BUTTON = 'GenericButtonComponent'
export const ZELTO_WORDMARK = 'ZeltoWordmarkComponent'
export const ZELTO_ASSISTANT_SEARCHBAR = 'ZeltoAssistantSearchBarComponent'
export const ZELTO_ASSISTANT_BUTTON = 'ZeltoAssistantButtonComponent'

// Stacks, side menus, bottom tabs and tabs
export const LOGGED_OUT_STACK_ID = 'zelto/logged_out'
export const LOGGED_OUT_DATA_LOADED_STACK_ID = 'zelto/logged_out_data_loaded'
export const EP_STACK_ID = 'zelto/ep'
export const LOGGEDIN_REDIRECT_CONTAINER = 'ENROLLMENT_CONTAINER'
export const LOGGED_IN_CONTAINER = 'CONTAINER'
export const BOTTOM_TABS_LAYOUT = 'zelto/'
export const TODAY_TAB = 'TODAY_TAB'
export const HISTORY_TAB = 'HISTORY_TAB'
export const COACHING_TAB = 'COACHING_TAB'
export const DISCOVER_TAB = 'DISCOVER_TAB'
export const COMMUNITY_TAB = 'COMMUNITY_TAB'
export const MORE_TAB = 'MORE_TAB'

/** The name of the registered component for each id. Code that shows a screen only needs the id. */
export const componentNames = {
  [PRE_LOGIN_DATA_LOAD_ID]: PRE_LOGIN_DATA_LOAD_SCREEN_NAME,
  [LOGIN_SCREEN_ID]: LOGIN_SCREEN_NAME,
  [LEAD_CAPTURE_SCREEN_ID]: LEAD_CAPTURE_SCREEN_NAME,
  [LEAD_ACCOUNT_CREATION_SCREEN_ID]: LEAD_ACCOUNT_CREATION_SCREEN_NAME,
  [FORGOT_PASSWORD_SCREEN_ID]: FORGOT_PASSWORD_SCREEN_NAME,
  [RESET_PASSWORD_SCREEN_ID]: RESET_PASSWORD_SCREEN_NAME,
  [ACCOUNT_CONFIRMATION_SCREEN_ID]: ACCOUNT_CONFIRMATION_SCREEN_NAME,
  [DEBUG_MENU_SCREEN_ID]: DEBUG_MENU_SCREEN_NAME,
  [LOADING_LOGIN_MODAL_ID]: LOADING_LOGIN_MODAL_NAME,
  [LOADING_USER_DATA_SCREEN_ID]: LOADING_USER_DATA_SCREEN_NAME,
  [LOADING_ENROLLMENT_DATA_SCREEN_ID]: LOADING_ENROLLMENT_DATA_SCREEN_NAME,
  [ENROLLMENT_SCREEN_ID]: ENROLLMENT_SCREEN_NAME,
  [ENROLLMENT_STATUS_SCREEN_ID]: ENROLLMENT_STATUS_SCREEN_NAME,
  [BASIC_INFORMATION_SCREEN_ID]: BASIC_INFORMATION_SCREEN_NAME,
  [SMS_VERIFICATION_SCREEN_ID]: SMS_VERIFICATION_SCREEN_NAME,
  [PHONE_NUMBER_UPDATER_SCREEN_ID]: PHONE_NUMBER_UPDATER_SCREEN_NAME,
  [ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID]: ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_NAME,
  [ENROLLMENT_SIDE_MENU_SCREEN_ID]: ENROLLMENT_SIDE_MENU_SCREEN_NAME,
  [ENROLLMENT_TODAY_SCREEN_ID]: ENROLLMENT_TODAY_SCREEN_NAME,
  [FIND_A_LAB_SCREEN_ID]: FIND_A_LAB_SCREEN_NAME,
  [ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID]: ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME,
  [ENROLLMENT_ABOUT_YOU_SCREEN_ID]: ENROLLMENT_ABOUT_YOU_SCREEN_NAME,
  [ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID]: ENROLLMENT_APPLICANT_TRANSITION_SCREEN_NAME,
  [ENROLLMENT_PROVIDER_VISIT_SCREEN_ID]: ENROLLMENT_PROVIDER_VISIT_SCREEN_NAME,
  [ENROLLMENT_HISTORY_SCREEN_ID]: ENROLLMENT_HISTORY_SCREEN_NAME,
  [ENROLLMENT_COACHING_SCREEN_ID]: ENROLLMENT_COACHING_SCREEN_NAME,
  [ENROLLMENT_COMMUNITY_SCREEN_ID]: ENROLLMENT_COMMUNITY_SCREEN_NAME,
  [ENROLLMENT_CARE_TEAM_SCREEN_ID]: ENROLLMENT_CARE_TEAM_SCREEN_NAME,
  [ELIGIBILITY_MODAL_ID]: ELIGIBILITY_MODAL_NAME,
  [CAN_NOT_FIND_LAB_MODAL_ID]: CAN_NOT_FIND_LAB_MODAL_NAME,
  [TODAY_SCREEN_ID]: TODAY_SCREEN_NAME,
  [HISTORY_SCREEN_ID]: HISTORY_SCREEN_NAME,
  [COACHING_SCREEN_ID]: COACHING_SCREEN_NAME,
  [DISCOVER_SCREEN_ID]: DISCOVER_SCREEN_NAME,
  [COMMUNITY_SCREEN_ID]: COMMUNITY_SCREEN_NAME,
  [MORE_SCREEN_ID]: MORE_SIDE_MENU_SCREEN_NAME,
  [ACTION_DETAILS_SCREEN_ID]: ACTION_DETAILS_SCREEN_NAME,
  [ZELTO_ASSISTANT_SCREEN_ID]: ZELTO_ASSISTANT_SCREEN_NAME,
  [CARE_PLAN_SCREEN_ID]: CARE_PLAN_SCREEN_NAME,
  [CONTACT_SUPPORT_SCREEN_ID]: CONTACT_SUPPORT_SCREEN_NAME,
  [EDUCATIONAL_VIDEOS_SCREEN_ID]: EDUCATIONAL_VIDEOS_SCREEN_NAME,
  [HR_LOVE_SCREEN_ID]: HR_LOVE_SCREEN_NAME,
  [PROFILE_SCREEN_ID]: PROFILE_SCREEN_NAME,
  [SAFETY_CHAT_SCREEN_ID]: SAFETY_CHAT_SCREEN_NAME,
  [SETTINGS_SCREEN_ID]: SETTINGS_SCREEN_NAME,
  [SKILLS_SCREEN_ID]: SKILLS_SCREEN_NAME,
  [TEST_PUSH_NOTIFICATIONS_SCREEN_ID]: TEST_PUSH_NOTIFICATIONS_SCREEN_NAME,
  [TEST_ZELTO_METER_SCREEN_ID]: TEST_ZELTO_METER_SCREEN_NAME,
  [WEBVIEW_SCREEN_ID]: WEBVIEW_SCREEN_NAME,
  [ZELTO_WEBVIEW_SCREEN_ID]: ZELTO_WEBVIEW_SCREEN_NAME,
  [WEEKLY_SUMMARY_SCREEN_ID]: WEEKLY_SUMMARY_SCREEN_NAME,
  [ZENDESK_SCREEN_ID]: ZENDESK_SCREEN_NAME,
  [REQUEST_SUPPLIES_SCREEN_ID]: REQUEST_SUPPLIES_SCREEN_NAME,
  [MY_SUPPLY_ORDERS_SCREEN_ID]: MY_SUPPLY_ORDERS_SCREEN_NAME,
  [RESOURCES_SCREEN_ID]: RESOURCES_SCREEN_NAME,
  [NAME_SCREEN_ID]: NAME_SCREEN_NAME,
  [PERSONAL_GOAL_SCREEN_ID]: PERSONAL_GOAL_SCREEN_NAME,
  [PHONE_SCREEN_ID]: PHONE_SCREEN_NAME,
  [EMAIL_SCREEN_ID]: EMAIL_SCREEN_NAME,
  [PREFERRED_NAME_SCREEN_ID]: PREFERRED_NAME_SCREEN_NAME,
  [LANGUAGE_SCREEN_ID]: LANGUAGE_SCREEN_NAME,
  [EMERGENCY_CONTACT_SCREEN_ID]: EMERGENCY_CONTACT_SCREEN_NAME,
  [TIMEZONE_SCREEN_ID]: TIMEZONE_SCREEN_NAME,
  [ADD_GLUCOSE_ID]: ADD_GLUCOSE_NAME,
  [ADD_KETONES_ID]: ADD_KETONES_NAME,
  [ADD_WEIGHT_ID]: ADD_WEIGHT_NAME,
  [ADD_BLOOD_PRESSURE_ID]: ADD_BLOOD_PRESSURE_NAME,
  [ADD_DAILY_LOG_ID]: ADD_DAILY_LOG_NAME,
  [BEHAVIORAL_ROVIVI_SCREENER_ID]: BEHAVIORAL_ROVIVI_SCREENER_NAME,
  [BIOMETRICS_MESSAGES_MODAL_ID]: BIOMETRICS_MESSAGES_MODAL_NAME,
  [CONTENT_PAGE_ID]: CONTENT_PAGE_NAME,
  [PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID]: PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME,
  [REFLECTION_MODAL_ID]: REFLECTION_MODAL_NAME,
  [GLUCOSE_GUIDANCE_MODAL_ID]: GLUCOSE_GUIDANCE_MODAL_NAME,
  [REFLECTION_RESPONSE_MODAL_ID]: REFLECTION_RESPONSE_MODAL_NAME,
  [UNIVERSAL_ACHIEVEMENT_MODAL_ID]: UNIVERSAL_ACHIEVEMENT_MODAL_NAME,
  [INFO_MODAL_ID]: INFO_MODAL_NAME,
  [BASIC_MODAL_ID]: BASIC_MODAL_NAME,
  [STRUCTURED_CHAT_MODAL_ID]: STRUCTURED_CHAT_MODAL_NAME,
  [ZELTO_METER_CONNECTING_MODAL_ID]: ZELTO_METER_CONNECTING_MODAL_NAME,
  [ZELTO_METER_DELETING_MODAL_ID]: ZELTO_METER_DELETING_MODAL_NAME,
  [ZELTO_METER_SYNC_SUCCESS_MODAL_ID]: ZELTO_METER_SYNC_SUCCESS_MODAL_NAME,
  [ZELTO_METER_SYNC_OFFLINE_MODAL_ID]: ZELTO_METER_SYNC_OFFLINE_MODAL_NAME,
  [STARTER_KIT_MODAL_ID]: STARTER_KIT_MODAL_NAME,
  [GLUCOSE_READING_TYPES_MODAL_ID]: GLUCOSE_READING_TYPES_MODAL_NAME,
  [INSIGHT_FEEDBACK_MODAL_ID]: INSIGHT_FEEDBACK_MODAL_SCREEN_NAME,
  [TREATMENT_JOURNEY_FEEDBACK_MODAL_ID]: TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  [TREATMENT_JOURNEY_MODAL_ID]: TREATMENT_JOURNEY_MODAL_NAME,
  [STAGE_DETAILS_MODAL_ID]: STAGE_DETAILS_MODAL_NAME,
  [COURSE_DETAILS_MODAL_ID]: COURSE_DETAILS_MODAL_NAME,
  [PERSONAL_NOTE_INFO_MODAL_ID]: PERSONAL_NOTE_INFO_MODAL_NAME,
  [ADD_BIOMARKER_MENU_ID]: ADD_BIOMARKER_MENU_NAME,
  [IMAGE_MODAL_ID]: IMAGE_MODAL_NAME,
  [IN_APP_WEB_BROWSER_ID]: IN_APP_WEB_BROWSER_NAME,
  [VIDEO_OVERLAY_ID]: VIDEO_OVERLAY_NAME,
  [BANNER_ID]: BANNER_NAME,
  [SEARCH_BAR_BACK_BUTTON_ID]: SEARCH_BAR_BACK_BUTTON_NAME,
} as const

/** An id of the table above, so not the id of a tab, and none without a component of its own. */
export type ScreenId = keyof typeof componentNames
