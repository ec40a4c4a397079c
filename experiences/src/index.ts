// What the package offers to the programme's websites. Its own modules and the app import each other by file.

// The drawings of the kit's `Icon`.
import '@zelto/ui-kit/icons/iconComponents'

export { ActionCard } from './actions/ActionCard'
export { ActionCardList } from './actions/ActionCardList'
export { ActionDetails } from './actions/ActionDetails'
export { TodayCard } from './actions/TodayCard'
export { ActivityEmpty } from './activityList/ActivityEmpty'
export { ActivityEntryRow } from './activityList/ActivityEntryRow'
export { ActivityList } from './activityList/ActivityList'
export { GLUCOSE_MEASUREMENT_TIME } from './activityList/glucoseMeasurementTime'
export { GlucoseMeasurementTimeEdit } from './activityList/GlucoseMeasurementTimeEdit'
export { ZeltoAssistantContent } from './assistant/ZeltoAssistantContent'
export { ZeltoAssistantSearchInput } from './assistant/ZeltoAssistantSearchInput'
export { BiomarkerHeader } from './biomarkers/BiomarkerHeader'
export { BioTracker, BioTrackerFacade } from './biomarkers/BioTracker'
export { ChangeMedicationsPrompt } from './carePlan/ChangeMedicationsPrompt'
export { ChatSLABanner } from './chat/ChatSLABanner'
export { ConditionReporter } from './conditionReporter/ConditionReporter'
export { ContactEdit } from './contactEdit/ContactEdit'
export { ContentPage } from './content/ContentPage'
export { FoodDetailsPage } from './content/FoodDetailsPage'
export { RecipeDetailsPage } from './content/RecipeDetailsPage'
export { ActionsProvider } from './contexts/ActionsContext'
export { ApplicantTaskProvider } from './contexts/ApplicantTaskContext'
export { EnrollmentDefaults, EnrollmentProvider, useEnrollmentContext } from './contexts/EnrollmentContext'
export { initialSteps } from './contexts/enrollmentSteps'
export { FeatureFlagProvider, useFeatureFlagContext } from './contexts/FeatureFlagContext'
export { FormSchemaProvider } from './contexts/FormSchemaContext'
export { LocaleContext, LocaleProvider, useLocale } from './contexts/LocaleContext'
export { NavigationProvider, useNavigationContext } from './contexts/NavigationContext'
export { requestDefaults, RequestProvider, useRequestContext } from './contexts/RequestContext'
export { RoviviHistoryProvider } from './contexts/RoviviHistoryContext'
export { CategoryPage } from './discover/CategoryPage'
export { SearchInput } from './discover/contentSearch/SearchInput'
export { DiscoverTab } from './discover/DiscoverTab'
export { DynamicForm } from './dynamicForm/DynamicForm'
export { LoadingScreen } from './dynamicForm/LoadingScreen'
export { ConvertToPatientScreen } from './downloadApp/ConvertToPatientScreen'
export { DownloadAppAOWebScreen } from './downloadApp/DownloadAppAOWebScreen'
export { DownloadAppScreen } from './downloadApp/DownloadAppScreen'
export { Eligibility } from './eligibility/Eligibility'
export {
  BasicInfoCallout,
  CalendlyCallout,
  EligibilityCallout,
  EnrollmentCallouts,
  FMACallout,
  HPCallout,
  LabsCallout,
  RoviviHistoryCallout,
  useCallInfo,
} from './enrollmentCallouts/enrollmentCalloutsIndex'
export { ACTIVE, COMPLETE, EnrollmentStatusBar, PENDING } from './enrollmentStatus/EnrollmentStatusBar'
export { EnrollmentStatusScreen } from './enrollmentStatus/EnrollmentStatusScreen'
export { EnrollmentStatusScreenAppRevamp } from './enrollmentStatus/EnrollmentStatusScreenAppRevamp'
export { ErrorView } from './enrollmentStatus/ErrorView'
export { EnrollmentFinalStepsScreen } from './finalSteps/EnrollmentFinalStepsScreen'
export { Details, ProgressHeading } from './finalSteps/textParts'
export { HttpError } from './insurance/HttpError'
export { EligibilityCheck, EligibilityCheckExperience } from './insuranceCheck/EligibilityCheckExperience'
export { EligibilityCheckExperienceV2 } from './insuranceCheck/EligibilityCheckExperienceV2'
export { InsuranceScannerExperience } from './insuranceScanner/insuranceScannerIndex'
export { TJCard } from './journey/TJCard'
export { TJCourse } from './journey/TJCourse'
export { TJOverview } from './journey/TJOverview'
export { TJStage } from './journey/TJStage'
export { PatientLabDataEntry } from './labDataEntry/PatientLabDataEntry'
export { GET_PRACTITIONERS_AND_ORGANIZATIONS } from './labDataEntry/practitionersQuery'
export { PatientLabResults } from './labResults/PatientLabResults'
export { GET_PATIENT_GENDER_SEX_AT_BIRTH } from './labResults/patientLabResultsQuery'
export { FindALab } from './labs/FindALab'
export { CreatePersonalNote } from './notes/CreatePersonalNote'
export { PersonalNoteInfo } from './notes/PersonalNoteInfo'
export { PatientCallScheduler } from './patientCallScheduler/patientCallSchedulerIndex'
export { PatientCoverage, PatientCoverageExperience } from './patientCoverage/PatientCoverage'
export {
  CREATE_COVERAGE,
  GET_COVERAGES,
  GET_ELIGIBILITY_RESPONSES,
  GET_PATIENT,
  UPDATE_COVERAGE,
  UPDATE_PATIENT,
} from './patientCoverage/patientCoverageQueries'
export { FlagPicker } from './patientFlags/FlagPicker'
export {
  CREATE_PATIENT_FLAG,
  DISMISS_PATIENT_FLAG,
  GET_PATIENT_FLAGS,
} from './patientFlags/patientFlagQueries'
export { GRAM_TO_OZ_CONVERSION_DIVISOR } from './patientHeader/patientHeaderConstants'
export { GET_PATIENT_DETAILS_AND_FLAGS } from './patientHeader/patientHeaderQuery'
export {
  UniversalPatientHeader,
  UniversalPatientHeaderExperience,
} from './patientHeader/UniversalPatientHeader'
export { PatientLookup } from './patientLookup/PatientLookup'
export { PatientOverview, PatientOverviewExperience } from './patientOverview/PatientOverview'
export { GET_PATIENT_OVERVIEW_AND_OBSERVATIONS } from './patientOverview/patientOverviewQuery'
export { DetailedPaymentTerms } from './payment/DetailedPaymentTerms'
export { PaymentInfoPage } from './payment/PaymentInfoPage'
export { PaymentTermsOfUse } from './payment/PaymentTermsOfUse'
export { dataSpecs, SavedCreditCard } from './payment/SavedCreditCard'
export { PatientProfileMenu } from './profile/PatientProfileMenu'
export { EmailScreen } from './profileEdits/EmailScreen'
export { EmergencyContactScreen } from './profileEdits/EmergencyContactScreen'
export { loadLabeledZones } from './profileEdits/labeledZones'
export { LanguageScreen } from './profileEdits/LanguageScreen'
export { NameScreen } from './profileEdits/NameScreen'
export { PersonalGoalScreen } from './profileEdits/PersonalGoalScreen'
export { PhoneScreen } from './profileEdits/PhoneScreen'
export { PreferredNameScreen } from './profileEdits/PreferredNameScreen'
export { TimeZoneScreen } from './profileEdits/TimeZoneScreen'
export { BehavioralRoviviScreener } from './questionnaire/BehavioralRoviviScreener'
export { ReferralCompleteScreen } from './referral/ReferralCompleteScreen'
export { AboutYou } from './roviviHistory/AboutYou'
export { RoviviProfile } from './roviviHistory/RoviviProfile'
export { schema as MockRoviviProfileSchema } from './roviviProfile/schema'
export {
  DMOCLowGlucose,
  DMOCLowGlucoseConcernWithoutSymptoms,
  HighGlucoseDanger,
  HighGlucoseEmergency,
  HighGlucoseWarning,
  HighKetones,
  LowGlucoseConcern,
  LowGlucoseWithSymptoms,
  NonDMOCLowGlucoseWithoutSymptoms,
} from './safetyFeedback/pages'
export { SafetyFeedbackTemplate } from './safetyFeedback/SafetyFeedbackTemplate'
export { CalendlyErrorNotification } from './scheduling/CalendlyErrorNotification'
export { getZeltoCalURL } from './scheduling/schedulingPages'
export { getSchedulingUrl } from './scheduling/schedulingUrls'
export { EmailVerified } from './signUp/EmailVerified'
export { LeadAccountCreationScreen } from './signUp/LeadAccountCreationScreen'
export { LeadCaptureScreen } from './signUp/LeadCaptureScreen'
export { LoginScreen } from './signUp/LoginScreen'
export { PhoneNumberUpdater } from './signUp/PhoneNumberUpdater'
export { SMSVerification } from './signUp/SMSVerification'
export { Verified } from './signUp/Verified'
export { SkillsHome } from './skills/SkillsHome'
export { StarterKitScreen } from './starterKit/StarterKitScreen'
export { RecentlyOrderedModal } from './supplies/RecentlyOrderedModal'
export { RequestSuppliesScreen } from './supplies/RequestSuppliesScreen'
export { SuccessScreen } from './supplies/SuccessScreen'
export { SupplyOrderCard } from './supplies/SupplyOrderCard'
export { SupplyOrderDetails } from './supplies/SupplyOrderDetails'
export { SupplyOrders } from './supplies/SupplyOrders'
export { GlucoseReadingTypes } from './zeltoMeter/GlucoseReadingTypes'
export { ZMBluetoothInsight } from './zeltoMeter/ZMBluetoothInsight'
export { ZMCircle } from './zeltoMeter/ZMCircle'
export { ZMConnectingScreen } from './zeltoMeter/ZMConnectingScreen'
export { ZMSyncScreenOffline } from './zeltoMeter/ZMSyncScreenOffline'
export { ZMSyncScreenSafetyFeedback } from './zeltoMeter/ZMSyncScreenSafetyFeedback'
export { ZMSyncScreenSuccess } from './zeltoMeter/ZMSyncScreenSuccess'
