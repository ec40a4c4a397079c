/*
 * Makes the functions that report to the analytics what people do with the assistant, on its own
 * screen and in the chat. `event` takes its arguments in three steps: the client's method, then
 * the event's name and properties, and finally the client with the facts of one occurrence. The
 * listed properties decide both which facts a function's type offers and which ones are logged.
 */
import { type AnalyticsClient } from '../context/clients'

/**
 * All facts are optional, and `Given` keeps them so: if a caller leaves out `queryText`, the event
 * is logged with that property undefined.
 */
interface Facts {
  /** The tab that the assistant's screen shows. */
  activeTab?: string
  queryText?: string
  queryResults?: unknown
  resultId?: string
  /** The tab of the results. */
  tabNavFilter?: string
  cardAttributes?: Record<string, unknown>
  feedbackText?: string
}

/** "chat" stands for the place of an event that always happens there. */
type Property = keyof Facts | 'chat'

/**
 * Most facts are logged under their own names. The screen is logged twice instead: the tab
 * 'discover' gives both `screen_name` and `screen_path` the value 'discover', and a missing tab
 * gives ''.
 */
const propertiesOf = (property: Property, facts: Facts) => {
  if (property !== 'activeTab' && property !== 'chat') return { [property]: facts[property] }
  const screen = property === 'chat' ? 'chat' : (facts.activeTab ?? '')
  return { screen_name: screen, screen_path: screen }
}

/**
 * `Extract` drops 'chat', which is no key of `Facts`, so callers don't have to pass it.
 */
type Given<Name> = Pick<Facts, Extract<Name, keyof Facts>> & { analyticsClient: AnalyticsClient }

/** A function that logs this event with these properties. */
const event =
  (log: 'logClickEvent' | 'logViewEvent') =>
  <Name extends Property>(name: string, ...properties: Name[]) =>
  ({ analyticsClient, ...facts }: Given<Name>) =>
    analyticsClient[log](
      name,
      Object.assign({}, ...properties.map(property => propertiesOf(property, facts as Facts))),
    )

/**
 * These fix only the name of the method. The client itself comes with each call, so events can be
 * declared before one exists.
 */
const clicked = event('logClickEvent')
const viewed = event('logViewEvent')

// On the assistant's screen.
export const trackViewedAssistantSearchResults = viewed(
  'Assistant Search Results',
  'activeTab',
  'queryText',
  'queryResults',
)
export const trackClickedAssistantBar = clicked('Assistant Bar', 'activeTab')
export const trackClickedAssistantBarClear = clicked('Assistant Bar Clear', 'activeTab')
export const trackClickedAssistantSubmitQuery = clicked('Assistant Submit Query', 'activeTab', 'queryText')
/**
 * `as const` keeps the literal names. As a plain `string[]` the list wouldn't fit `Property`, and
 * `Given` couldn't tell which facts to pick.
 */
const onResults = ['activeTab', 'queryText', 'resultId', 'tabNavFilter'] as const
export const trackClickedAssistantTabNavFilter = clicked('Assistant Tab Nav Filter', ...onResults)
export const trackClickedAssistantResultCard = clicked(
  'Assistant Result Card',
  ...onResults,
  'cardAttributes',
)
/**
 * The analytics receive the string, which here and in the next event differs in wording from the
 * function's name.
 */
export const trackClickedAssistantMessageCoach = clicked('Assistant Message Care Team', ...onResults)
export const trackClickedAssistantRequestSupport = clicked('Assistant Submit Support Ticket', ...onResults)
/**
 * The order of the properties doesn't matter as long as no two of them write the same key.
 */
export const trackClickedAssistantCardFeedback = clicked(
  'Assistant Submit Card Feedback',
  'feedbackText',
  'cardAttributes',
  ...onResults,
)

// On the answer that it gives in the chat.
const inChat = ['chat', 'queryText', 'resultId'] as const
export const trackViewedAssistantInChatSearchResults = viewed('Assistant In-Chat Search Results', ...inChat)
export const trackClickedInChatAssistantResultCard = clicked(
  'Assistant In-Chat Result Card',
  ...inChat,
  'cardAttributes',
)
export const trackClickedInChatAssistantViewAll = clicked('Assistant In-Chat View All', ...inChat)
export const trackClickedAssistantInChatFeedback = clicked(
  'Assistant Submit In-Chat Feedback',
  'feedbackText',
  ...inChat,
)
