// What the library offers to screens. Its own modules import each other by file.

// The drawings of the kit's `Icon`.
import '@zelto/ui-kit/icons/iconComponents'

export {
  trackClickedAssistantBar,
  trackClickedAssistantBarClear,
  trackClickedAssistantCardFeedback,
  trackClickedAssistantInChatFeedback,
  trackClickedAssistantMessageCoach,
  trackClickedAssistantRequestSupport,
  trackClickedAssistantResultCard,
  trackClickedAssistantSubmitQuery,
  trackClickedAssistantTabNavFilter,
  trackClickedInChatAssistantResultCard,
  trackClickedInChatAssistantViewAll,
  trackViewedAssistantInChatSearchResults,
  trackViewedAssistantSearchResults,
} from './analytics/assistantEvents'
export { BookmarkButton } from './bookmarks/BookmarkButton'
export {
  trackClickedBookmarkCard,
  trackClickedCreateBookmark,
  trackClickedDeleteBookmark,
  trackViewBookmarksPage,
} from './bookmarks/bookmarkEvents'
export { BookmarkToast } from './bookmarks/BookmarkToast'
export {
  bookmarkTypeToContentName,
  bookmarkTypeToContentType,
  contentTypeToBookmarkType,
} from './bookmarks/bookmarkTypes'
export { Button } from './buttons/Button'
export { IconButton } from './buttons/IconButton'
export { SubmitButton } from './buttons/SubmitButton'
export { AcceptedFileTypes } from './capture/AcceptedFileTypes'
export { ImageCaptureComponent as ImageCapture } from './capture/ImageCaptureComponent'
export { JsonFilePicker } from './capture/JsonFilePicker'
export { Carousel } from './cards/Carousel'
export { CarouselCard } from './cards/CarouselCard'
export { FeedbackButton } from './cards/FeedbackButton'
export { FeedbackContainer } from './cards/FeedbackContainer'
export { InChatListCard } from './cards/InChatListCard'
export { InsightCard } from './cards/InsightCard'
export { LinkTile } from './cards/LinkTile'
export { ListCard } from './cards/ListCard'
export { ButtonRadioInput } from './choices/ButtonRadioInput'
export { Checkbox } from './choices/Checkbox'
export { CheckboxList } from './choices/CheckboxList'
export {
  ButtonRadioInputField,
  CheckboxField,
  CheckboxListField,
  RadioInputField,
  RadioInputListField,
} from './choices/choiceFields'
export { RadioChooser } from './choices/RadioChooser'
export { RadioChooserRowField } from './choices/RadioChooserRowField'
export { RadioInput } from './choices/RadioInput'
export { RadioInputList } from './choices/RadioInputList'
export { ToggleList } from './choices/ToggleList'
export { AutoComplete } from './comboBox/AutoComplete'
export { ComboBox } from './comboBox/ComboBox'
export { ComboBoxField } from './comboBox/ComboBoxField'
export { Option as ComboBoxOption } from './comboBox/Option'
export { Article } from './content/article/Article'
export { Feedback } from './content/Feedback'
export { FoodDetails } from './content/food/FoodDetails'
export { DescriptionListItem, List } from './content/List'
export { ProgressiveImage } from './content/ProgressiveImage'
export { Recipe } from './content/recipe/Recipe'
export { ArticleCallout } from './content/richText/ArticleCallout'
export { RichText as RichTextRenderer } from './content/richText/RichText'
export { Table, TableCell, TableRow } from './content/Table'
export { withZelto, ZeltoContext, ZeltoContextComponents } from './context/ZeltoContext'
export { BasicDropdown } from './dropdowns/BasicDropdown'
export {
  BasicDropdownField,
  CreatableDropdownField,
  DropdownSelectField,
  LabeledBasicDropdown,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
  LabeledDropdownSelect,
  LabeledDropdownSelectField,
} from './dropdowns/dropdownFields'
export { DropdownSelect } from './dropdowns/DropdownSelect'
export { SearchInput } from './dropdowns/SearchInput'
export { Form } from './forms/Form'
export { FormElementLabel } from './forms/FormElementLabel'
export { GrowingTextbox } from './forms/GrowingTextbox'
export { Input } from './forms/Input'
export { InputField } from './forms/InputField'
export { LabeledFormElement } from './forms/LabeledFormElement'
export { DateInputField, PhoneInputField } from './forms/maskedInputFields'
export { DateInput, PhoneInput } from './forms/maskedInputs'
export { InlineDescription } from './forms/sideTexts'
export { Badge } from './labels/Badge'
export { Chiclet } from './labels/Chiclet'
export { ChicletCard } from './labels/ChicletCard'
export { Accordion } from './layout/Accordion'
export { Interpose } from './layout/Interpose'
export { Column, Divider, Row, Spacer } from './layout/layout'
export { WarningDisplay } from './layout/WarningDisplay'
export { Link } from './links/Link'
export { PrivacyPolicyLink } from './links/PrivacyPolicyLink'
export { SupportEmailLink } from './links/SupportEmailLink'
export { ButtonDropdownMenu } from './menus/ButtonDropdownMenu'
export { DropdownMenu, Position } from './menus/DropdownMenu'
export { RelativePosition } from './menus/getStylesFromTargetElementRect'
export { HoverPopoverTarget } from './menus/HoverPopoverTarget'
export { MenuOption } from './menus/MenuOption'
export { Popover } from './menus/Popover'
export { Tooltip } from './menus/Tooltip'
export { PopoverPosition } from './menus/TooltipPopover'
export { MultiSelect } from './multiSelect/MultiSelect'
export { Callout } from './notices/Callout'
export { EmptyContentFallback } from './notices/EmptyContentFallback'
export { ModalHalfColor } from './notices/ModalHalfColor'
export { Avatar } from './people/Avatar'
export { AnimatedHeight } from './progress/AnimatedHeight'
export { ConfettiOverlay } from './progress/ConfettiOverlay'
export { PriorityIndicator } from './progress/PriorityIndicator'
export { ProgressBar } from './progress/ProgressBar'
export { ProgressCircle } from './progress/ProgressCircle'
export { Spinner } from './progress/Spinner'
export { Toast } from './progress/Toast'
export { findRegexExtension } from './questionnaire/validateAnswer'
export { FhirObservationInput } from './questionnaire/FhirObservationInput'
export { FhirQuestionItem } from './questionnaire/FhirQuestionItem'
export { FhirQuestionnaire } from './questionnaire/FhirQuestionnaire'
export { ObservationBlock } from './questionnaire/ObservationBlock'
export { FhirQuestionnaireUtils } from './questionnaire/responses'
export { ListContainer } from './rows/ListContainer'
export { MenuItem } from './rows/MenuItem'
export { MenuItemText, MenuItemTextBold } from './rows/menuItemTexts'
export { Status } from './search/BinaryFilter'
export { GenericFilterBar } from './search/GenericFilterBar'
export { SearchBox, SearchResult } from './search/SearchBox'
export { SectionHeaderView } from './sectionTable/SectionHeaderView'
export { SectionRowView } from './sectionTable/SectionRowView'
export { SectionTable } from './sectionTable/SectionTable'
export { css, styled, ThemeContext, ThemeProvider } from './styled'
export { NavBar } from './tabs/NavBar'
export { SubTabGroup } from './tabs/SubTabGroup'
export { SubTabItem } from './tabs/SubTabItem'
export { BlockText } from './text/BlockText'
export { Heading, TessorBody, TessorLabel, TessorTextLink } from './text/tessorText'
export {
  Base,
  Blockquote,
  Body,
  BodyEmphasized,
  BodyLight,
  BodySmall,
  BodySpaced,
  BodySpacedSmall,
  Caption,
  ErrorText,
  Heading1,
  Heading2,
  Heading3,
  Heading4,
  HelperText,
  Label,
  LabelLarge,
  Monospace,
  Smallcaps,
} from './text/textFamily'
export {
  AchievementBackInKetosis,
  AchievementDefault,
  AchievementGlucose1MonthStreak,
  AchievementGlucose1WeekStreak,
  AchievementGlucose2MonthStreak,
  AchievementGlucose2WeeksStreak,
  AchievementGlucose3DaysStreak,
  AchievementGlucose3MonthsStreak,
  AchievementGlucose5DaysStreak,
  AchievementKetones1MonthStreak,
  AchievementKetones1WeekStreak,
  AchievementKetones2MonthsStreak,
  AchievementKetones2WeeksStreak,
  AchievementKetones3DaysStreak,
  AchievementKetones3MonthsStreak,
  AchievementKetones5DaysStreak,
  AchievementKetosis1MonthStreak,
  AchievementKetosis1WeekStreak,
  AchievementKetosis2MonthsStreak,
  AchievementKetosis2WeeksStreak,
  AchievementKetosis3DaysStreak,
  AchievementKetosis3MonthsStreak,
  AchievementKetosis5DaysStreak,
  AchievementWelcomeBack,
  ActiveCheckmarkPathIcon,
  ActivityIcon,
  AppleAppStoreDownloadBadge,
  ArrowDown,
  ArrowLeftCircle,
  ArrowRight,
  ArrowRightCircle,
  ArrowsCircle,
  ArrowUp,
  AudioListenIcon,
  BellIcon,
  BlocksIcon,
  BlocksIconLarge,
  BloodPressureIcon,
  BookmarkedIcon,
  BookmarkIcon,
  BrainWorkoutIcon,
  BrainWorkoutIconLarge,
  CalendarCheck,
  CalendarHeartIcon,
  CalendarPlusIcon,
  CalendarPlusIconFill,
  CalendarScheduled,
  CameraIcon,
  CardStyledChevronRight,
  CareAnywhereAnytime,
  CartIcon,
  ChatBubbles,
  ChatIcon,
  CheckboxIcon,
  CheckedInsuranceCardIcon,
  ChecklistIcon,
  CheckmarkCircle,
  CheckmarkIcon,
  ChevronDown,
  ChevronDownSmall,
  ChevronUp,
  ChevronUpSmall,
  CircleIcon,
  CircleQuestionMark,
  CircularPhoneActionEmailIcon,
  Clock,
  Clock2,
  CloseSymbol,
  CoachingTab,
  CommentBubble,
  CommentQuestion,
  CopyIcon,
  CourseIcon,
  DownloadIcon,
  EditClipboard,
  EllipsisHorizontal,
  EllipsisIcon,
  Email,
  EmailCheckedIcon,
  EquipmentIcon,
  EquipmentIconLarge,
  EsIcon,
  FoodChecklistIcon,
  FoodChecklistIconLarge,
  GlobeIcon,
  GlowingPlantIcon,
  GlowingPlantIconLarge,
  GlucoseIcon,
  GlucoseIconLarge,
  GooglePlayStoreDownloadBadge,
  HeartbeatIcon,
  HeartIcon,
  HeartOutlineIcon,
  IconBookBookmark,
  IconBp,
  IconCalendar,
  IconChevronLeft,
  IconClipboard,
  IconEye,
  IconFile,
  IconFinalStepsCalendar,
  IconForm,
  IconHeadset,
  IconLock,
  IconMedClipboardCheckmark,
  IconPlay,
  InActiveCheckmarkPathIcon,
  InfoIcon,
  InsightsLightbulb,
  InsuranceCardIcon,
  KetonesIcon,
  KetonesIconLarge,
  LargePlayIcon,
  Lock,
  LogoutIcon,
  MarketingTargetBullseye,
  MeterCalibrateIcon,
  MeterCalibrateIconLarge,
  MeterNotPairedIcon,
  MeterPairedIcon,
  MeterPlus,
  MoreIcon,
  MountainSuccessIcon,
  NoCalorieRestriction,
  OnePointThreePercent,
  OverviewStyledChevronRight,
  PartyBalloonIcon,
  PencilIcon,
  Phone,
  Phone2,
  PhoneActionEmailIcon,
  PhoneEmailCircleIcon,
  PhoneEmailIcon,
  PhoneHelpIcon,
  PlayIcon,
  PlusIcon,
  PlusIconSmall,
  PointOnLine,
  QuizIcon,
  ReadingIcon,
  RecipeIcon,
  RectangleBulletIcon,
  RestaurantIcon,
  SchedulingCalendar,
  SearchIcon,
  ShareIcon,
  SixtyThreePercent,
  SourceSyncIcon,
  SpeechBubbleIcon,
  SpinnerIcon,
  StageCircleBasicFill,
  StageCircleCheckFill,
  StageCircleNoFill,
  StarterKit,
  StatusError,
  StudyIcon,
  SymptomsIcon,
  SymptomsIconLarge,
  SyncIcon,
  SyncMeterIcon,
  TagIcon,
  TaskIcon,
  ThumbsDown,
  ThumbsUp,
  TipIcon,
  TooltipArrowIcon,
  TouchpadFingerIcon,
  TravelFoodIcon,
  TravelFoodIconLarge,
  TvWatchIcon,
  TwelvePercent,
  UpDownArrowsIcon,
  UserCircle,
  UserId,
  UserWarning,
  VerifyMobileSuccessIcon,
  VideoIcon,
  WarningIcon,
  WeightIcon,
  WeightIconLarge,
  ZeltoLogo,
  ZeltoLogoLarge,
  ZeltoLogomark,
  ZeltoLogomarkOptical,
  ZeltoWordmark,
  ZMCheck,
  ZMError,
  ZMWarning,
} from '@zelto/icons/svgIconsIndex'
export { AlgoliaClient, SearchIndex } from '@zelto/platform/contentSearch/AlgoliaClient'
