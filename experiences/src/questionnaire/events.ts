import { type AnalyticsClient } from '@zelto/components/context/clients'

/** What all events of the questionnaire tell analytics. */
export interface CommonFacts {
  analyticsClient: AnalyticsClient
  patientActionId: string
}

const COMMON_ANALYTICS_PROPERTIES = {
  screen_name: 'Behavioral Rovivi Screener',
  screen_path: '/actions/screener',
}

/**
 * Makes a function that logs an event. `ownProperties` turns its other arguments into properties that only this event has.
 */
const event =
  <Facts = object>(
    log: 'logClickEvent' | 'logViewEvent',
    element: string,
    ownProperties?: (facts: Facts) => Record<string, string>,
  ) =>
  ({ analyticsClient, patientActionId, ...facts }: CommonFacts & Facts) =>
    analyticsClient[log](element, {
      ...COMMON_ANALYTICS_PROPERTIES,
      patient_action_id: patientActionId,
      ...ownProperties?.(facts as Facts),
    })

const skill = ({ skillName }: { skillName: string }) => ({ skill_name: skillName })

/** Not called by the questionnaire itself, but by hosts that don't log the view of the screen around it. */
export const trackScreenerViewed = event('logViewEvent', 'Screener')
export const trackScreenerAnswerClicked = event(
  'logClickEvent',
  'Screener Answer',
  ({ questionDisplay, answerDisplay }: { questionDisplay: string; answerDisplay: string }) => ({
    screener_question_display: questionDisplay,
    screener_answer_display: answerDisplay,
  }),
)
export const trackScreenerCompletionScreenViewed = event('logViewEvent', 'Screener Completion Screen')
export const trackScreenerFollowUpViewed = event('logViewEvent', 'Screener Follow Up', skill)
export const trackScreenerFollowUpLearnButtonClicked = event('logClickEvent', 'Skill Learn Button', skill)
export const trackScreenerFollowUpDismissButtonClicked = event(
  'logClickEvent',
  'Skill Learn Dismiss Button',
  skill,
)
