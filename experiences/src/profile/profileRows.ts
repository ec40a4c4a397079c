/*
 * Holds the table from which the profile menu is built. `PatientProfileMenu` draws the entries in
 * this order and takes the names of its properties from them, so a new entry changes its types as
 * well. This needs the `as const` at the end: without it, each `key` and `value` would widen to
 * `string`, and a misspelt name would no longer be a type error.
 */
import {
  Clock,
  CommentBubble,
  Email,
  MarketingTargetBullseye,
  Phone,
  UserCircle,
  UserId,
  UserWarning,
} from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/messages'

/**
 * The rows of the profile, from top to bottom. `value` names the property of `PatientProfileMenu` that a row shows. Without a
 * value, it shows the text `add`.
 */
export const profileRows = [
  {
    key: 'PersonalGoal',
    value: 'personalGoal',
    Icon: MarketingTargetBullseye,
    title: messages.patientProfileGoal,
    add: messages.patientProfileGoalAction,
  },
  {
    key: 'Name',
    value: 'name',
    Icon: UserCircle,
    title: messages.patientProfileName,
    add: messages.patientProfileNameAction,
  },
  {
    key: 'PreferredName',
    value: 'preferredName',
    Icon: UserId,
    title: messages.patientProfilePreferredName,
    add: messages.patientProfilePreferredNameAction,
  },
  {
    key: 'Email',
    value: 'email',
    Icon: Email,
    title: messages.patientProfileEmail,
    add: messages.patientProfileEmailAction,
  },
  {
    key: 'PhoneNumber',
    value: 'phoneNumber',
    Icon: Phone,
    title: messages.patientProfilePhone,
    add: messages.patientProfilePhoneAction,
  },
  {
    key: 'PrimaryLanguage',
    value: 'primaryLanguage',
    Icon: CommentBubble,
    title: messages.patientProfileLanguage,
    add: messages.patientProfileLanguageAction,
  },
  {
    key: 'EmergencyContact',
    value: 'emergencyContact',
    Icon: UserWarning,
    title: messages.patientProfileContact,
    add: messages.patientProfileContactAction,
  },
  {
    key: 'TimeZone',
    value: 'timeZone',
    Icon: Clock,
    title: messages.patientProfileTimeZone,
    add: messages.patientProfileTimeZoneAction,
  },
] as const

/**
 * The keys of the rows, such as "TimeZone", plus the picture, which is pressed in the header and
 * so has no entry in the table.
 */
export type ProfileItem = (typeof profileRows)[number]['key'] | 'ProfilePicture'
