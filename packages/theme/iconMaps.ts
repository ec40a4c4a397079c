/*
 * Maps names to generated SVG components, with a separate table for each use. The tables hold the
 * components themselves, so nothing is drawn until a caller renders the one it has looked up. The
 * icons and the badges go through `lookupTable`, so a name like "constructor" gives undefined
 * there instead of an inherited function. The other tables are ordinary objects and lack that
 * protection.
 */
import * as icons from '@zelto/icons/generatedSvgIcons'
import { lookupTable } from './lookupTable'

/**
 * The type of one generated icon stands for that of each badge. The badge table accepts any string
 * as a key, so a misspelt name compiles and gives undefined at run time. Its `placeholder` is
 * declared separately and thus has to be present.
 */
type Icon = typeof icons.ZeltoWordmark

/**
 * The type is inferred from the entries, so the compiler knows these exact names. A name need not
 * resemble its component: "icon-resources" gives `IconBookBookmark`, and "icon-weeklysummary"
 * gives `IconCalendar`.
 */
export const ICON_SVGS = lookupTable({
  'icon-bloodpressure': icons.IconBp,
  'icon-checkmark-circle': icons.CheckmarkCircle,
  'icon-chevron-down': icons.ChevronDownSmall,
  'icon-chevron-left': icons.IconChevronLeft,
  'icon-chevron-up': icons.ChevronUpSmall,
  'icon-ellipsis-horizontal': icons.EllipsisHorizontal,
  'icon-error': icons.StatusError,
  'icon-eye': icons.IconEye,
  'icon-file': icons.IconFile,
  'icon-glucose': icons.GlucoseIconLarge,
  'icon-ketones': icons.KetonesIconLarge,
  'icon-lock': icons.IconLock,
  'icon-play': icons.IconPlay,
  'icon-resources': icons.IconBookBookmark,
  'icon-symptoms': icons.SymptomsIconLarge,
  'icon-weeklysummary': icons.IconCalendar,
  'icon-weight': icons.WeightIconLarge,
})

/**
 * This object keeps its prototype, so look up only keys that are known when compiling, not text
 * from a server.
 */
export const CHAT_SVGS = {
  CommentQuestion: icons.CommentQuestion,
  ThumbsDown: icons.ThumbsDown,
  ThumbsUp: icons.ThumbsUp,
}

export const LOGO_SVGS = {
  'zelto-logomark': icons.ZeltoLogomark,
  'zelto-logomark-optical': icons.ZeltoLogomarkOptical,
  'zelto-wordmark': icons.ZeltoWordmark,
}

export const TabIcons = { CoachingTab: icons.CoachingTab }

/** The badges of achievements, by the icon names that the back end sends. */
export const BADGE_SVGS = lookupTable<Record<string, Icon> & { placeholder: Icon }>({
  placeholder: icons.AchievementDefault,
  'achievement-glucose-3-days-streak': icons.AchievementGlucose3DaysStreak,
  'achievement-glucose-5-days-streak': icons.AchievementGlucose5DaysStreak,
  'achievement-glucose-1-week-streak': icons.AchievementGlucose1WeekStreak,
  'achievement-glucose-2-weeks-streak': icons.AchievementGlucose2WeeksStreak,
  'achievement-glucose-1-month-streak': icons.AchievementGlucose1MonthStreak,
  'achievement-glucose-2-months-streak': icons.AchievementGlucose2MonthStreak,
  'achievement-glucose-3-months-streak': icons.AchievementGlucose3MonthsStreak,
  'achievement-ketones-3-days-streak': icons.AchievementKetones3DaysStreak,
  'achievement-ketones-5-days-streak': icons.AchievementKetones5DaysStreak,
  'achievement-ketones-1-week-streak': icons.AchievementKetones1WeekStreak,
  'achievement-ketones-2-weeks-streak': icons.AchievementKetones2WeeksStreak,
  'achievement-ketones-1-month-streak': icons.AchievementKetones1MonthStreak,
  'achievement-ketones-2-months-streak': icons.AchievementKetones2MonthsStreak,
  'achievement-ketones-3-months-streak': icons.AchievementKetones3MonthsStreak,
  'achievement-ketosis-3-days-streak': icons.AchievementKetosis3DaysStreak,
  'achievement-ketosis-5-days-streak': icons.AchievementKetosis5DaysStreak,
  'achievement-ketosis-1-week-streak': icons.AchievementKetosis1WeekStreak,
  'achievement-ketosis-2-weeks-streak': icons.AchievementKetosis2WeeksStreak,
  'achievement-ketosis-1-month-streak': icons.AchievementKetosis1MonthStreak,
  'achievement-ketosis-2-months-streak': icons.AchievementKetosis2MonthsStreak,
  'achievement-ketosis-3-months-streak': icons.AchievementKetosis3MonthsStreak,
  'achievement-welcome-back': icons.AchievementWelcomeBack,
})
