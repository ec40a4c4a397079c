import { messages } from '@zelto/translations/messages'
import { type StructuredChatActivitiesAnswer } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_ACTIVITIES_ENDPOINT } from '../../api/endpoints'
import { setHasUsedStructuredChat } from '../../store/creators/appPreferences'
import { setHasUsedStructuredChatError } from '../../store/creators/structuredChat'
import { load } from '../load'

/** Asks the back end whether the person has ever used the structured chat. A single activity is enough to know that. */
export const fetchHasUsedStructuredChat = () =>
  load({
    request: () => setHasUsedStructuredChatError(null),
    run: api =>
      api.getLists<StructuredChatActivitiesAnswer>(
        `${STRUCTURED_CHAT_ACTIVITIES_ENDPOINT}?max_activities=1`,
        'activities',
      ),
    success: ({ activities }) => setHasUsedStructuredChat(activities.length > 0),
    failure: setHasUsedStructuredChatError,
    defaultText: messages.structuredChatUseNotLoaded,
  })
