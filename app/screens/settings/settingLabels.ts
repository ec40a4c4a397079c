import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { ACTION_LIST_REMINDERS } from '../../store/slices/userSettings'

/**
 * The labels of the notification settings, by their names. The back end may have settings that this version of the app doesn't
 * know.
 */
export const settingLabels: Partial<Record<string, MessageDescriptor>> = {
  'notification:community:like': messages.communityLikes,
  'notification:community:comment': messages.communityComments,
  'notification:community:activity': messages.communityActivity,
  'notification:community:peer_group_post': messages.communityPeerGroupPosts,
  [ACTION_LIST_REMINDERS]: messages.actionListReminders,
}
