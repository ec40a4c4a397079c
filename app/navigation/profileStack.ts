import { pops, pushes } from './operations'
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

export const navigateToEmail = pushes(STACK, EMAIL_SCREEN_ID)
export const navigateToEmergencyContact = pushes(STACK, EMERGENCY_CONTACT_SCREEN_ID)
export const navigateToLanguage = pushes(STACK, LANGUAGE_SCREEN_ID)
export const navigateToName = pushes(STACK, NAME_SCREEN_ID)
export const navigateToPersonalGoal = pushes(STACK, PERSONAL_GOAL_SCREEN_ID)
export const navigateToPhone = pushes(STACK, PHONE_SCREEN_ID)
export const navigateToPreferredname = pushes(STACK, PREFERRED_NAME_SCREEN_ID)
export const navigateToTimeZone = pushes(STACK, TIMEZONE_SCREEN_ID)

export const navigateBackProfileStack = pops(STACK)
