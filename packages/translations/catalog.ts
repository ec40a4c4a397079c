import type { MessageDescriptor } from './message'

export interface MessageCatalogModule<Id extends string = string> {
  en: Record<Id, string>
  /** An empty text means: not translated, English shows. */
  es: Record<Id, string>
  messages: Record<Id, MessageDescriptor>
}

export const createMessageTreeLeaf = <Messages>(messages: Messages): Messages => messages

/**
 * A catalog from its texts, English and Spanish side by side.
 *
 * The Spanish is for Latin Americans in the United States, says "usted" and keeps to one word for a thing:
 * coach de salud, equipo de atención, medidor, lectura, registrar, vincular (pair), azúcar en la sangre,
 * llamada de admisión (intake call), asesor de inscripción (enrollment advisor).
 */
export const catalog = <Id extends string>(
  texts: Record<Id, readonly [en: string, es: string]>,
): MessageCatalogModule<Id> => {
  const ids = Object.keys(texts) as Id[]
  const map = <Value>(value: (id: Id) => Value) =>
    Object.fromEntries(ids.map(id => [id, value(id)])) as Record<Id, Value>
  return {
    en: map(id => texts[id][0]),
    es: map(id => texts[id][1]),
    messages: createMessageTreeLeaf(map(id => ({ id, defaultMessage: texts[id][0] }))),
  }
}
