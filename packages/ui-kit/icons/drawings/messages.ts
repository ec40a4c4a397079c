/*
 * Builds the table of chat and message drawings under the names by which `getIconComponent` finds
 * them. When the module loads, each entry passes outlines of the sets, the shared `bubble` frame
 * or its own paths to `outline`. `iconComponents` then spreads the table into that of the whole
 * kit.
 */
import { speechBubble } from '@zelto/icons/motifs/speechBubble'
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import { bubble } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

/**
 * A name must not occur in another table as well, since a later spread in `ICON_COMPONENTS` would
 * replace it. In 'messages-bubble-square-menu', `flatMap` makes six shapes, a dot and a line at
 * each of the heights 7, 10 and 13, evenly round the bubble's centre at 10.
 */
export const messages = {
  'conversation-chat': outline(tabler.messages),
  'conversation-chat-bubble': outline(tabler.messageCircle),
  'conversation-chat-text': outline(
    speechBubble(3, 3.5, 13, 9, 2.5),
    'M6.5 6.5h6M6.5 9.5h3.5',
    'M18.75 9A2.25 2.25 0 0 1 21 11.25v4.5A2.25 2.25 0 0 1 18.75 18v3L15 18h-2.75A2.25 2.25 0 0 1 10 15.75',
  ),
  'conversation-question-warning': outline(tabler.messageCircleQuestion),
  'conversation-smile': outline(
    tabler.messageCircle,
    'M8.75 13a4 4 0 0 0 6.5 0',
    dot(9.5, 9.5),
    dot(14.5, 9.5),
  ),
  'conversation-sync': outline(tabler.messageCircle, placed(12, 11.75, 0.5, tabler.refresh)),
  'conversation-text': outline(lucide.messageCircleText),
  'es-bubble': outline(
    bubble,
    'M11 7H7.75v6H11M7.75 10h2.75',
    'M16.25 7H14.75a1.5 1.5 0 0 0 0 3h.25a1.5 1.5 0 0 1 0 3h-1.75',
  ),
  'messages-bubble': outline(tabler.bubble),
  'messages-bubble-square': outline(tabler.message),
  'messages-bubble-square-menu': outline(
    bubble,
    ...[7, 10, 13].flatMap(y => [dot(7.5, y), `M10.25 ${y}h6.25`]),
  ),
  'messages-bubble-square-question': outline(tabler.messageQuestion),
  'messages-bubble-square-quotation': outline(lucide.messageSquareQuote),
  'messages-bubble-square-text': outline(lucide.messageSquareText),
  'messages-bubble-square-typing': outline(tabler.messageDots),
  'messages-bubble-square-warning': outline(tabler.messageExclamation),
  'messages-bubble-text-1': outline(tabler.bubbleText),
  'messages-bubble-warning': outline(tabler.messageCircleExclamation),
}
