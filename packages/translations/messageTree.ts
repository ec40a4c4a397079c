import { messagesByCatalog } from './catalog'
// `messages.ts` has only the texts that the app needs at its start. `enrollment.ts` adds those for applicants.
import { enrollmentCatalogs, messages as allMessages } from './enrollment'
import type { MessageDescriptor } from './message'
import { catalogs } from './messages'

const { insightsHeader, insightsText, noInsightsMessage } = catalogs.weeklySummary.messages

/**
 * The app's messages as a tree. Forms that a server writes name a message by its path, such as "common.forms.required". So
 * neither the keys here nor those of the catalogs within the tree may be renamed.
 */
export const messageTree = {
  common: {
    // This branch has no messages, but a form may contain a path that leads here.
    errors: {},
    forms: catalogs.forms.messages,
    login: catalogs.login.messages,
    navigation: catalogs.navigation.messages,
    primitives: catalogs.primitives.messages,
    profile: catalogs.profile.messages,
  },
  enrollment: messagesByCatalog(enrollmentCatalogs),
  carePlan: { changeMedications: catalogs.carePlan.messages },
  personalNotes: { personalNotes: catalogs.personalNotes.messages },
  weeklySummary: { insightsHeader, insightsInfo: insightsText, noInsightsMessage },
}

/** A message, or a branch of the tree. */
export type MessageNode = MessageDescriptor | { [key: string]: MessageNode }

export const isMessageDescriptor = (node: MessageNode | undefined): node is MessageDescriptor =>
  typeof node?.id === 'string'

const childOf = (node: MessageNode | undefined, key: string) =>
  node && !isMessageDescriptor(node) && Object.hasOwn(node, key) ? node[key] : undefined

/**
 * Finds a message by its path in the tree, or else by its id. A path that ends too early, such as "common.forms", gives a whole
 * branch: `isMessageDescriptor` tells whether the result is a message.
 */
export const getMessageFromTreeOrKey = (pathOrId: string | null | undefined): MessageNode | undefined => {
  if (!pathOrId) return undefined
  const nodeAtPath = pathOrId.split('.').reduce<MessageNode | undefined>(childOf, messageTree)
  return nodeAtPath ?? childOf(allMessages, pathOrId)
}
