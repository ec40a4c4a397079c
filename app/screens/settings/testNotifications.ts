/*
 * Holds the data for the test screen: `label` names the button and its id is the React key, so no
 * two entries may share one, while the other fields make up the notification.
 */
import { messages } from '@zelto/translations/messages'

/**
 * Shared by the like and the comment, so both open the same post.
 */
const POST = '/community/#/post/1434'

/** The notifications that developers can send to their own phone. A press on one opens its `path`. */
export const testNotifications = [
  {
    label: messages.testCoachChat,
    title: 'Coach Chat Test',
    body: 'Your coach is testing you right now',
    path: '/chat',
  },
  {
    label: messages.testWeeklySummary,
    title: 'Weekly Summary Test',
    body: 'So much is happening this week',
    path: '/weekly-summary',
  },
  {
    label: messages.testGlucoseReminders,
    title: 'Glucose Reminder Test',
    body: 'Make sure you mind your glocoses',
    path: '/glucose',
  },
  {
    label: messages.testCommunityLike,
    title: 'Community Like Notification Test',
    body: 'You really like this community',
    path: POST,
  },
  {
    label: messages.testCommunityComment,
    title: 'Community Comment Test',
    body: 'Commenting is the greatest form of flattery',
    path: POST,
  },
]
