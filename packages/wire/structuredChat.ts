/** A part of a card. Unknown types are left out. */
export interface StructuredChatElement {
  /** "TextBlock", "Image", "Input.Text", "Container", "Icon", "Column" or "ColumnSet". */
  type: string
  text?: string
  size?: string
  weight?: string
  horizontalAlignment?: 'left' | 'center' | 'right'
  /** Of an image. */
  url?: string
  /** Of an input. */
  id?: string
  /** Of an icon. */
  name?: string
  items?: StructuredChatElement[]
  columns?: StructuredChatElement[]
  selectAction?: StructuredChatAction
}

export interface StructuredChatAction {
  /** "imBack", "Action.Submit", "Action.OpenUrl" or "Action.SubmitOpenUrl". */
  type: string
  title?: string
  data?: Record<string, unknown>
  url?: string
}

export interface StructuredChatCard {
  body?: StructuredChatElement[]
  actions?: StructuredChatAction[]
}

/** A step of the bot or of the person. */
export interface StructuredChatActivity {
  id: string
  type: string
  from: { id: string; role: 'bot' | 'user' }
  conversation: { id: string }
  text?: string
  value?: Record<string, unknown>
  attachments?: { content: StructuredChatCard }[]
  suggestedActions?: { actions: StructuredChatAction[] }
}

export interface StructuredChatConversation {
  user_flow: { user_flow_id: string; started_on: string }
  /** The last one is the flow that the conversation is in. */
  flow_history: { flow_name: string }[]
  /** The newest first. */
  activities: { activities: StructuredChatActivity[] }
}

export interface StructuredChatTopic {
  topic_name: string
  flows: { flow_name: string; flow_code: string }[]
}

/** GET /api/v1/structured_chat/conversations?watermark={a time in UTC}: the newest first. */
export interface StructuredChatConversationsAnswer {
  conversations: StructuredChatConversation[]
}

/** POST /api/v1/structured_chat/conversations */
export interface StartConversationRequest {
  /** The code of a flow. */
  conversationTopic: string
}

/** GET /api/v1/structured_chat/topics */
export interface StructuredChatTopicsAnswer {
  topics: StructuredChatTopic[]
}

/** POST /api/v1/structured_chat/{conversation}/activities: the reply that was pressed, or what was put into a card. */
export interface SendActivityRequest {
  text?: string
  value?: Record<string, unknown>
  conversation: { id: string; role: 'user' }
  channelId: 'botstream'
  type: 'message'
  from: { id: 'default-user'; role: 'user' }
  locale: 'en-US'
}

/** GET /api/v1/structured_chat/activities?max_activities=1 */
export interface StructuredChatActivitiesAnswer {
  activities: StructuredChatActivity[]
}
