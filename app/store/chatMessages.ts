import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { parseAssistantDialogData } from '@zelto/chat/dialog/dialogOnWire'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { parseTime } from '@zelto/utils/days'
import { readEach } from '@zelto/utils/readEach'
import {
  type AssistantSearchItem,
  type AssistantSearchResults,
  type ServerChatMessage,
} from '@zelto/wire/chat'

export interface AssistantSearchResult {
  id: string
  title: string
  typeInfo: 'Article' | 'Recipe' | 'Food'
  typeIcon: 'read' | 'recipe' | 'food'
  imageUrl?: { uri: string }
}

export interface AssistantSearchData {
  resultId: string
  query: string
  searchResults: AssistantSearchResult[]
}

export interface ChatMessage {
  id: number
  /** The chat that it belongs to. Messages of both may have the same id. */
  source?: 'patient' | 'applicant'
  sentOn: Date
  content: string
  pictureURLs: string[]
  userPhotoURL: string | null
  userInitials: string
  userFullname: string
  userId: string
  userHasSeen: boolean
  isToUser: boolean
  isFromChatbot: boolean
  coachFullname: string
  coachPhotoURL: string | null
  assistantSearchData: AssistantSearchData | null
  assistantDialogData: AssistantDialog | null
  error: string | null
  /** It stands for the answer that the assistant is looking for. */
  isLoading?: boolean
}

/** A message that the person has sent, and that the back end hasn't confirmed yet. */
export interface QueuedChatMessage {
  /** The time when it was first sent, in milliseconds. The back end gets it, too: what has the same id is one message. */
  id: number
  /** The chat that it was sent to. Without one, that of patients. */
  source?: ChatMessage['source']
  sentOn: Date
  content: string
  /** The address of the picture on this device. */
  pictureURLs?: string[]
  error: string | null
  isQueued: true
  /** The time of the newest message that was loaded when it was first sent: if it arrives, it is newer. */
  newestBefore?: number
  /** The id of the message that it seems to have become, or of the dialog that it seems to have answered. */
  arrivedAs?: number
  /** The ids of messages like it that were sent for other entries. They outlast the session, as the entry does. */
  notArrivedAs?: number[]
  /** It is the answer to this dialog, which can only be given there. */
  conversationDialogId?: number
}

/** What the chat shows in one row. */
export type ChatRow = ChatMessage | QueuedChatMessage

const asResult = (
  typeInfo: AssistantSearchResult['typeInfo'],
  typeIcon: AssistantSearchResult['typeIcon'],
  { id, title, picture }: { id: string; title: string; picture?: string | null },
): AssistantSearchResult => ({
  id,
  title,
  typeInfo,
  typeIcon,
  imageUrl: picture ? { uri: picture } : undefined,
})

const parseSearchItem = (item: AssistantSearchItem): AssistantSearchResult | undefined => {
  const { type_, article_content_item: article, recipe_content_item: recipe, food_content_item: food } = item
  if (type_ === 'article' && article)
    return asResult('Article', 'read', { ...article, picture: article.hero_image?.image_url })
  if (type_ === 'recipe' && recipe)
    return asResult('Recipe', 'recipe', { ...recipe.baseFoodData, title: recipe.baseFoodData.name })
  const found = [food?.foodItem, food?.packagedFoodItem, food?.restaurantMeal].find(
    each => each?.baseFoodData,
  )
  if (type_ === 'food' && found)
    return asResult('Food', 'food', { ...found.baseFoodData, title: found.baseFoodData.name })
  return undefined
}

/** Leaves out what the app can't show. */
export const parseAssistantSearchData = (results: AssistantSearchResults): AssistantSearchData => ({
  resultId: results.result_id,
  query: results.query,
  searchResults: readEach(results.search_result_content_items ?? [], parseSearchItem),
})

export const parseChatMessage = (message: ServerChatMessage, websiteURL: string): ChatMessage => {
  const { assistant_search_result: search, assistant_conversation_dialog: dialog } =
    message.assistant_response_data ?? {}
  return {
    id: message.id,
    source: message.source ?? 'patient',
    sentOn: parseTime(message.sent_on),
    content: message.content,
    pictureURLs: (message.pictures ?? []).map(path => websiteURL + path),
    userPhotoURL: message.user_photo_url ?? null,
    userInitials: message.user_avatar_letters,
    userFullname: message.user_fullname,
    userId: message.user_id,
    userHasSeen: message.state !== 'unread',
    isToUser: message.is_to_user,
    isFromChatbot: message.is_from_chatbot,
    coachFullname: message.coach_fullname,
    coachPhotoURL: message.coach_photo_url ?? null,
    assistantSearchData: search?.results?.search_result_content_items
      ? parseAssistantSearchData(search.results)
      : null,
    // One that can't be read takes only itself away.
    assistantDialogData: readEach([dialog?.dialog_data ?? null], parseAssistantDialogData)[0] ?? null,
    error: message.error_label || null,
  }
}

/** Stands behind a message until the assistant has answered it. The next load of the newest page removes it. */
export const assistantPlaceholder = ({ userFullname, userId, sentOn }: ChatMessage): ChatMessage => ({
  id: Date.now(),
  // The clock of the phone may be slow.
  sentOn: new Date(Math.max(Date.now(), sentOn.getTime() + 1)),
  content: '',
  pictureURLs: [],
  userPhotoURL: null,
  userInitials: '',
  userFullname,
  userId,
  userHasSeen: false,
  isToUser: true,
  isFromChatbot: true,
  coachFullname: '',
  coachPhotoURL: null,
  assistantSearchData: null,
  assistantDialogData: null,
  error: null,
  isLoading: true,
})

/** The identity of a message or of an entry of the queue, for lists. */
export const chatRowKey = (row: ChatRow) =>
  `${'isQueued' in row ? 'queued' : (row.source ?? 'patient')}-${row.id}`

/** Of a message that is in both lists the first one stays. The newest first. */
export const mergeMessages = (winners: ChatMessage[], others: ChatMessage[]) => {
  const all = new Map<string, ChatMessage>()
  for (const message of [...winners, ...others]) {
    const key = chatRowKey(message)
    if (!all.has(key)) all.set(key, message)
  }
  return [...all.values()].sort((a, b) => b.sentOn.getTime() - a.sentOn.getTime())
}

interface Chat {
  messages: ChatMessage[]
  queuedMessages: QueuedChatMessage[]
  /** The messages that answered a send of this session. */
  confirmedIds: number[]
}

const isSame = (entry: QueuedChatMessage, { source = 'patient', pictureURLs, content }: ChatMessage) =>
  source === (entry.source ?? 'patient') &&
  (entry.pictureURLs?.length ? !!pictureURLs.length : !pictureURLs.length && entry.content === content)

/** The back end has confirmed this message for an entry that has left the queue. Those left may look like it. */
export const noteConfirmed = (queuedMessages: QueuedChatMessage[], message: ChatMessage) =>
  queuedMessages.map(entry =>
    isSame(entry, message) ? { ...entry, notArrivedAs: [...(entry.notArrivedAs ?? []), message.id] } : entry,
  )

const hasAnswered = ({ conversationDialogId }: QueuedChatMessage, { assistantDialogData }: ChatMessage) =>
  !!assistantDialogData &&
  assistantDialogData.conversationDialogId === conversationDialogId &&
  hasDialogResponses(assistantDialogData)

/**
 * Finds the queued entries that have arrived although no answer has said so: a page has brought a message like theirs
 * that no other entry has sent. It is a guess, so an entry may only leave the queue once it is confirmed.
 */
export const markArrived = ({ messages, queuedMessages, confirmedIds }: Chat) => {
  const isConfirmed = (id?: number) => id !== undefined && confirmedIds.includes(id)
  const takenIds = queuedMessages.flatMap(({ arrivedAs }) => arrivedAs ?? [])
  const candidates = messages
    .filter(({ id, isToUser }) => !isToUser && !isConfirmed(id) && !takenIds.includes(id))
    .reverse()
  const takeLike = (entry: QueuedChatMessage) => {
    const index = candidates.findIndex(
      message =>
        message.sentOn.getTime() > (entry.newestBefore ?? 0) &&
        !entry.notArrivedAs?.includes(message.id) &&
        isSame(entry, message),
    )
    return index < 0 ? undefined : candidates.splice(index, 1)[0]
  }
  // Both in the order in which they were sent.
  const marked = [...queuedMessages].reverse().map(entry => {
    if (entry.arrivedAs !== undefined && !isConfirmed(entry.arrivedAs)) return entry
    const message = entry.conversationDialogId
      ? messages.find(each => hasAnswered(entry, each))
      : takeLike(entry)
    return entry.arrivedAs === message?.id ? entry : { ...entry, arrivedAs: message?.id }
  })
  return marked.every(entry => queuedMessages.includes(entry)) ? queuedMessages : marked.reverse()
}
