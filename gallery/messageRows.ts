/*
 * Builds one list of messages from three sources as the module loads. First each id of the catalog
 * gets a row, then a walk through `messageTree` adds the places, and last the catalogs of the
 * forms add their differences or rows of their own. The order matters, since each step relies on
 * the rows and places of those before.
 */
import { type MessageCatalogModule } from '@zelto/translations/catalog'
import { messages } from '@zelto/translations/enrollment'
import { formsCatalogs } from '@zelto/translations/formsCatalogs'
import { translations } from '@zelto/translations/messages'
import { isMessageDescriptor, type MessageNode, messageTree } from '@zelto/translations/messageTree'
import { type Row } from './rows'

type Texts = Record<string, string>
type MessageRow = Row & Required<Pick<Row, 'places' | 'texts'>>

/** As people see them: what isn't translated shows in English. */
const textsOf = (id: string, { en, es }: { en: Texts; es: Texts }) => [
  { language: 'en', text: en[id]! },
  { language: 'es', text: es[id] || en[id]! },
]

const rows = new Map<string, MessageRow>()
for (const id of Object.keys(messages)) {
  // An id such as `a.b` can't follow a dot as one name, so its code becomes `messages['a.b']`.
  const code = /^\w+$/.test(id) ? `messages.${id}` : `messages['${id}']`
  rows.set(id, { name: id, code, places: [], texts: textsOf(id, translations) })
}

const addPlaces = (node: MessageNode, path: string[]) => {
  // The id must already have a row, or this throws.
  if (isMessageDescriptor(node)) rows.get(node.id)!.places.push(path.join('.'))
  else for (const [key, child] of Object.entries(node)) addPlaces(child, [...path, key])
}
addPlaces(messageTree, [])

const addFromForms = (id: string, path: string, catalog: MessageCatalogModule) => {
  const texts = textsOf(id, catalog)
  const row = rows.get(id)
  // A message known only to the forms is keyed by its path, so the same id in two catalogs gives
  // two rows.
  if (!row) return rows.set(path, { name: id, code: path, places: [], texts })
  if (!row.places.includes(path)) row.placeInForms = path
  // Both lists hold English first and Spanish second, so the index pairs them.
  row.texts = row.texts.map((shown, i) =>
    shown.text === texts[i]!.text ? shown : { ...shown, inForms: texts[i]!.text },
  )
}
for (const [branch, catalogs] of Object.entries<Record<string, MessageCatalogModule>>(formsCatalogs))
  for (const [leaf, catalog] of Object.entries(catalogs))
    for (const id of Object.keys(catalog.en)) addFromForms(id, `${branch}.${leaf}.${id}`, catalog)

/** All messages, with their places in the message tree. */
export const messageRows: Row[] = [...rows.values()]
