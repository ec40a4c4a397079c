/** Shows a dot at the tab "Messaging" while there are unread messages. */
export const ChatBadgeControllerApplicant = () => null
