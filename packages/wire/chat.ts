/** An article, a recipe or a food that the assistant has found. */
export interface AssistantSearchItem {
  /** "article", "recipe" or "food". */
  type_: string
  article_content_item?: { id: string; title: string; hero_image?: { image_url?: string | null } | null }
  recipe_content_item?: { baseFoodData: AssistantFood }
  food_content_item?: Partial<
    Record<'foodItem' | 'packagedFoodItem' | 'restaurantMeal', { baseFoodData: AssistantFood } | null>
  >
}

export interface AssistantFood {
  id: string
  name: string
  picture?: string | null
}

export interface AssistantSearchResults {
  result_id: string
  query: string
  search_result_content_items?: AssistantSearchItem[]
}

/** A question of the assistant, and later the answers to it. */
export interface ServerAssistantDialog {
  conversation_dialog_id: number
  conversation_id: string
  interaction_id?: string | null
  prompts: ServerDialogPrompt[]
  expires_on?: string | null
}

export interface ServerDialogPrompt {
  dialog_prompt_id: number
  prompt_data: {
    text: string
    type: string
    resources?: { resource_url: string; description: string; title: string }[]
  }[]
  options?: ServerDialogOption[]
  response_subtype?: string
  response_type: string
  name: string
  responses?: { response_type: string; response_value: string }[]
}

export interface ServerDialogOption {
  option_text: string
  option_type: string
  option_styling?: string | null
  /** The name of the prompt that follows. Without one the dialog is answered. */
  next_prompt?: string | null
  placeholder_text?: string | null
  required?: boolean
  should_create_chat_message?: boolean
}

export interface ServerChatMessage {
  id: number
  /** Absent in the patient's chat. */
  source?: 'patient' | 'applicant'
  sent_on: string
  content: string
  /** Paths under the address of the website. */
  pictures?: string[]
  user_id: string
  user_fullname: string
  user_photo_url?: string | null
  user_avatar_letters: string
  coach_fullname: string
  coach_photo_url?: string | null
  /** "read" or "unread". */
  state: string
  is_to_user: boolean
  is_from_chatbot: boolean
  error_label?: string | null
  /** Only in the answer to a message that was sent: the assistant can search for it. */
  is_assistant_eligible?: boolean
  assistant_response_data?: {
    assistant_search_result?: { results?: AssistantSearchResults | null } | null
    assistant_conversation_dialog?: { dialog_data?: ServerAssistantDialog | null } | null
  } | null
  dt_formatted?: string
  is_urgent?: boolean
  is_visible_to_user?: boolean
  unread_by_coach?: boolean
  user_profile_pic_url?: string | null
  msg_type?: string
}

/** GET /api/v1/chat, and with a message's id the page around that message. */
export interface ChatPageResponse {
  /** The newest first. */
  messages: ServerChatMessage[]
  /** The whole address of the page with older messages. */
  next: string | null
  /** The whole address of the page with newer messages. */
  previous: string | null
}

/**
 * POST /api/v1/chat. A picture is sent as a form with the parts `client_token` and `photo`. Requests with the same token
 * are one message.
 */
export interface SendChatRequest {
  message: string
  client_token: string
}

export interface SendChatAnswer {
  message: ServerChatMessage
}

/** GET /api/v1/chat_message_cursor: a time in UTC, without a zone. POST sends one with a zone. */
export interface ChatCursor {
  cursor: string | null
}

/** POST /api/v1/chat/assistant {message_id} */
export interface AssistantSearchAnswer {
  message?: { assistant_data?: { results?: AssistantSearchResults | null } | null }
}

/**
 * POST /api/v1/chat/assistant/conversation/dialog: a form with the answered dialog as JSON in `dialog_data`, the
 * `zelto_id` and a part for each picture.
 */
export interface DialogAnswer {
  messages?: ServerChatMessage[]
  dialog?: { dialog_data: ServerAssistantDialog & { message_id: number } }
}

/** A message between an applicant and the enrollment advisor, as GraphQL gives it. */
export interface ApplicantMessage {
  messageId: string
  operator: { operatorId: string; firstName: string | null; photoUrl: string | null } | null
  user: { firstName: string | null; lastName: string | null } | null
  toUser: boolean
  content: string
  zeltoId: string
  /** "READ" or "UNREAD", in any case. */
  state: string | null
  sentOnTime: string
}

export interface ApplicantMessagesData {
  applicantMessages: {
    /** The oldest first. */
    messages: ApplicantMessage[]
    /** Empty or null after the last page. */
    nextPageToken: string | null
  } | null
}

export interface CreateApplicantMessageData {
  createApplicantMessage: { message: ApplicantMessage } | null
}

export interface MarkApplicantMessagesAsReadData {
  markApplicantMessagesAsRead: { success: boolean } | null
}
