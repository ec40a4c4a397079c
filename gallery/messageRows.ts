import { type MessageCatalogModule } from '@zelto/translations/catalog'
import { messages } from '@zelto/translations/enrollment'
import { formsCatalogs } from '@zelto/translations/formsCatalogs'
import { translations } from '@zelto/translations/messages'
import { isMessageDescriptor, type MessageNode, messageTree } from '@zelto/translations/messageTree'
import { type Row } from './rows'

const { en, es }: Record<string, Record<string, string>> = translations

/** As people see it: an untranslated text shows in English. */
const wordings = (english: string, spanish: string | undefined, where?: string) => [
  { language: 'en', text: english, where },
  { language: 'es', text: spanish || english, where },
]

const rows = new Map<string, Row & { places: string[]; texts: ReturnType<typeof wordings> }>()
for (const id of Object.keys(messages))
  rows.set(id, {
    name: id,
    code: /^\w+$/.test(id) ? `messages.${id}` : `messages['${id}']`,
    places: [],
    texts: wordings(en[id]!, es[id]),
  })

const addPlaces = (node: MessageNode, path: string[] = []) => {
  if (isMessageDescriptor(node)) rows.get(node.id)?.places.push(path.join('.'))
  else for (const [key, child] of Object.entries(node)) addPlaces(child, [...path, key])
}
addPlaces(messageTree)

for (const [branch, catalogs] of Object.entries<Record<string, MessageCatalogModule>>(formsCatalogs))
  for (const [leaf, catalog] of Object.entries(catalogs))
    for (const [id, english] of Object.entries(catalog.en)) {
      const path = `${branch}.${leaf}.${id}`
      const texts = wordings(english, catalog.es[id], 'forms package')
      const row = rows.get(id)
      if (!row) rows.set(path, { name: id, code: path, places: [], texts })
      else if (texts.some(({ text }, i) => text !== row.texts[i]!.text)) row.texts.push(...texts)
    }

/** All messages, with their places in the message tree, and how the forms package words those that it words otherwise. */
export const messageRows: Row[] = [...rows.values()]
