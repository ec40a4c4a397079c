import { screenPusher, stackPopper } from './operations'
import {
  EMAIL_SCREEN_ID,
  EMERGENCY_CONTACT_SCREEN_ID,
  LANGUAGE_SCREEN_ID,
  NAME_SCREEN_ID,
  PERSONAL_GOAL_SCREEN_ID,
  PHONE_SCREEN_ID,
  PREFERRED_NAME_SCREEN_ID,
  PROFILE_SCREEN_ID as STACK,
  TIMEZONE_SCREEN_ID,
} from './screenIds'

export const navigateToEmail = screenPusher(STACK, EMAIL_SCREEN_ID)
export const navigateToEmergencyContact = screenPusher(STACK, EMERGENCY_CONTACT_SCREEN_ID)
export const navigateToLanguage = screenPusher(STACK, LANGUAGE_SCREEN_ID)
export const navigateToName = screenPusher(STACK, NAME_SCREEN_ID)
export const navigateToPersonalGoal = screenPusher(STACK, PERSONAL_GOAL_SCREEN_ID)
export const navigateToPhone = screenPusher(STACK, PHONE_SCREEN_ID)
export const navigateToPreferredname = screenPusher(STACK, PREFERRED_NAME_SCREEN_ID)
export const navigateToTimeZone = screenPusher(STACK, TIMEZONE_SCREEN_ID)

export const navigateBackProfileStack = stackPopper(STACK)
