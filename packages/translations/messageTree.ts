import { createMessageTreeLeaf, leaves } from './catalog'
import { enrollmentCatalogs, messages } from './enrollment'
import type { MessageDescriptor } from './message'
import { catalogs } from './messages'

const { insightsHeader, insightsText, noInsightsMessage } = catalogs.weeklySummary.messages

/** The messages by dotted path, as screens and the server's form schemas name them. */
export const messageTree = {
  common: {
    // A branch that schemas may name; it has no texts.
    errors: {},
    forms: catalogs.forms.messages,
    login: catalogs.login.messages,
    navigation: catalogs.navigation.messages,
    primitives: catalogs.primitives.messages,
    profile: catalogs.profile.messages,
  },
  enrollment: leaves(enrollmentCatalogs),
  carePlan: { changeMedications: catalogs.carePlan.messages },
  personalNotes: { personalNotes: catalogs.personalNotes.messages },
  weeklySummary: createMessageTreeLeaf({ insightsHeader, insightsInfo: insightsText, noInsightsMessage }),
}

export type MessageNode = MessageDescriptor | { [key: string]: MessageNode }

export const isMessageDescriptor = (node: MessageNode | undefined): node is MessageDescriptor =>
  typeof node?.id === 'string'

const child = (node: MessageNode | undefined, key: string) =>
  node && !isMessageDescriptor(node) && Object.hasOwn(node, key) ? node[key] : undefined

/** A message, or a whole branch of the tree for a shorter path; a key that is no path is the id of a message. */
export const getMessageFromTreeOrKey = (key: string | null | undefined): MessageNode | undefined =>
  key
    ? (key.split('.').reduce<MessageNode | undefined>(child, messageTree) ?? child(messages, key))
    : undefined
