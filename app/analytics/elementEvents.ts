/*
 * Gives screens ready-made functions that log what a person touched. Small factories bind a fixed
 * element, a lookup table or a text pattern, and the functions they return take optional
 * properties and pass the finished element name to `logClickEvent`, which puts the verb in front.
 * Checking off an action item and the assistant's events take other routes.
 */
import { logEvent } from '@zelto/platform/analytics'
import { biomarkerOf } from '../readings/biomarkers'
import { CheckableElement, ClickableElement, SIDE_MENU, TAB_BAR } from './elements'
import { logCheckedOffEvent, logClickEvent, type Properties } from './events'

/**
 * Binds the element now and takes the properties at the press.
 */
const clicks = (element: string) => (properties?: Properties) => logClickEvent(element, properties)

/** Finds the element by a key. */
const clicksIn = (elements: Partial<Record<string, string>>) => (key: string, properties?: Properties) =>
  logClickEvent(elements[key] ?? key, properties)

export const logEventCheckedOffActionItem = (properties?: Properties) =>
  logCheckedOffEvent(CheckableElement.ActionItem, properties)

export const logEventPressedActionListInfo = clicks(ClickableElement.ActionListInfo)
export const logEventPressedActionDetails = clicks(ClickableElement.ActionDetails)
export const logEventPressedRemoveActionButton = clicks(ClickableElement.RemoveActionButton)
export const logEventPressedRemoveActionConfirmation = clicks(ClickableElement.RemoveActionConfirmation)
export const logEventCustomActionPrimaryButtonPressed = clicks(
  ClickableElement.ActionDetailsCustomPrimaryButton,
)
export const logEventActionDetailsMoreMenuButtonPressed = clicks(ClickableElement.ActionDetailsMoreMenuButton)
export const logEventPressedActionLinkButton = clicks(ClickableElement.ActionLink)
export const logEventPressedRecommendedResourceLink = clicks(ClickableElement.RecommendedResource)
export const logEventPressedSupportCenterLink = clicks(ClickableElement.SupportCenter)

/**
 * For example, 'chat' becomes 'Chat Nav Bar Button' and is logged as 'Clicked Chat Nav Bar
 * Button'.
 */
export const logEventPressedNavBarTabItem = clicksIn(TAB_BAR)
export const logEventPressedMoreMenuItem = clicksIn(SIDE_MENU)

/** A button that opens the form for a reading. Its task or biomarker action may be one that the app doesn't know. */
const clicksForm = (elementOf: (event: string) => string) => (type: string, properties?: Properties) => {
  // 'pre-meal glucose' is recognised as glucose, so the add button logs 'Clicked Today Glucose Add
  // Button'. For an unknown type there is no event name to fill in, and the type itself becomes
  // the element.
  const biomarker = biomarkerOf(type)
  logClickEvent(biomarker ? elementOf(biomarker.eventName) : type, properties)
}

export const logEventDropletBiomarkerClick = clicksForm(event => `Add Droplet ${event} Button`)
export const logEventBiomarkerActionAddClick = clicksForm(event => `Today ${event} Add Button`)

/**
 * The name is sent without a verb. The fixed screen properties come after the spread, so they win:
 * `{ screen_name: 'x', step: 1 }` is sent with 'chat' as its screen name and keeps its step.
 */
export const logAssistantChatflowEvent = (name: string, properties?: Properties) =>
  logEvent(name, { ...properties, screen_name: 'chat', screen_path: '/chat' })

// Each of these events has two names.
export {
  logEventPressedActionDetails as logEventClickedActionDetails,
  logEventPressedActionListInfo as logEventClickedActionListInfo,
  logEventPressedRemoveActionButton as logEventClickedRemoveActionButton,
  logEventPressedRemoveActionConfirmation as logEventClickedRemoveActionConfirmation,
}
