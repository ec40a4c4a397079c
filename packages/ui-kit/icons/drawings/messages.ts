import { outline } from '../drawing'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

export const messages = {
  'conversation-chat-bubble': outline(tabler.messageCircle),
  'conversation-chat': outline(tabler.messages),
  'conversation-question-warning': outline(tabler.messageCircleQuestion),
  'conversation-text': outline(lucide.messageCircleText),
  'messages-bubble-square-question': outline(tabler.messageQuestion),
  'messages-bubble-square-quotation': outline(lucide.messageSquareQuote),
  'messages-bubble-square-text': outline(lucide.messageSquareText),
  'messages-bubble-square-typing': outline(tabler.messageDots),
  'messages-bubble-square-warning': outline(tabler.messageExclamation),
  'messages-bubble-square': outline(tabler.message),
  'messages-bubble-text-1': outline(tabler.bubbleText),
  'messages-bubble-warning': outline(tabler.messageCircleExclamation),
  'messages-bubble': outline(tabler.bubble),
}
