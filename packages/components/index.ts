// What the library offers to screens. Its own modules import each other by file.
export { Button } from './buttons/Button'
export { IconButton } from './buttons/IconButton'
export { SubmitButton } from './buttons/SubmitButton'
export { withZelto, ZeltoContext, ZeltoContextComponents } from './context/ZeltoContext'
export { Form } from './forms/Form'
export { FormElementLabel } from './forms/FormElementLabel'
export { Input } from './forms/Input'
export { InputField } from './forms/InputField'
export { LabeledFormElement } from './forms/LabeledFormElement'
export { InlineDescription } from './forms/sideTexts'
export { Column, Divider, Row, Spacer } from './layout/layout'
export { WarningDisplay } from './layout/WarningDisplay'
export { PrivacyPolicyLink } from './links/PrivacyPolicyLink'
export { InterposeView as Interpose } from '@zelto/theme/InterposeView'
export { css, styled, ThemeContext, ThemeProvider } from './styled'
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
  ArrowRight,
  BookmarkIcon,
  ChatIcon,
  CheckboxIcon,
  CheckmarkCircle,
  ChevronDownSmall,
  ChevronUpSmall,
  CircleIcon,
  CloseSymbol,
  CoachingTab,
  CommentQuestion,
  EllipsisHorizontal,
  GlucoseIconLarge,
  IconBookBookmark,
  IconBp,
  IconCalendar,
  IconChevronLeft,
  IconEye,
  IconFile,
  IconLock,
  IconPlay,
  InActiveCheckmarkPathIcon,
  InfoIcon,
  InsightsLightbulb,
  KetonesIconLarge,
  MeterNotPairedIcon,
  MeterPairedIcon,
  PlayIcon,
  PlusIcon,
  RectangleBulletIcon,
  SpinnerIcon,
  StageCircleBasicFill,
  StageCircleNoFill,
  StatusError,
  SymptomsIconLarge,
  SyncIcon,
  ThumbsDown,
  ThumbsUp,
  TooltipArrowIcon,
  UpDownArrowsIcon,
  WarningIcon,
  WeightIconLarge,
  ZeltoLogomark,
  ZeltoLogomarkOptical,
  ZeltoWordmark,
  ZMCheck,
} from '@zelto/icons/svgIconsIndex'
