import type { MessageDescriptor } from './message'

/** Some of the app's texts: in both languages, and as the messages that components take. */
export interface MessageCatalogModule<Id extends string = string> {
  en: Record<Id, string>
  /** An empty text isn't translated yet. The app shows the English one. */
  es: Record<Id, string>
  messages: Record<Id, MessageDescriptor>
}

export type Translation = readonly [en: string, es: string]

/** Marks the messages of a catalog as a leaf of the message trees. So far, a leaf needs nothing special, and stays as it is. */
export const createMessageTreeLeaf = <Messages>(messages: Messages): Messages => messages

/**
 * Creates a catalog from its texts, English and Spanish side by side.
 *
 * The Spanish is for Latin Americans in the United States. It addresses people as "usted", and uses the same word for a thing
 * everywhere:
 * coach de salud, equipo de atención, medidor, lectura, registrar, vincular (pair), azúcar en la sangre,
 * salud (Rovivi, where it means health), historial de salud (health history), afección (condition), análisis de
 * laboratorio (labs), proveedor de atención médica (provider; "proveedor" alone is who supplies things), proveedor de atención
 * primaria (primary care provider);
 * solicitante, solicitud, lista de espera (applicant, application, waitlist), asesor de inscripción (enrollment advisor),
 * consulta por teléfono (consultation call), llamada de admisión (intake call), referencia de su médico (referral; "referido"
 * only for clinicians, because others take it for a person); cobertura, copago, coseguro, deducible (coverage, copay,
 * coinsurance, deductible), de su bolsillo (out of pocket).
 */
export const catalog = <Id extends string>(texts: Record<Id, Translation>): MessageCatalogModule<Id> => {
  const ids = Object.keys(texts) as Id[]
  const map = <Value>(value: (id: Id) => Value) =>
    Object.fromEntries(ids.map(id => [id, value(id)])) as Record<Id, Value>
  return {
    en: map(id => texts[id][0]),
    es: map(id => texts[id][1]),
    messages: createMessageTreeLeaf(map(id => ({ id, defaultMessage: texts[id][0] }))),
  }
}

/** Creates the texts of a catalog from their ids. */
export const textsById = <Id extends string>(ids: Id[], text: (id: Id) => Translation) =>
  Object.fromEntries(ids.map(id => [id, text(id)])) as Record<Id, Translation>

/** Texts of an existing catalog, for another one that has them, too: those with the given ids, or all without any. */
export const textsOf = <Id extends string, Some extends Id = Id>(
  { en, es }: MessageCatalogModule<Id>,
  ...ids: Some[]
) => textsById(ids.length ? ids : (Object.keys(en) as Some[]), id => [en[id], es[id]])

/** Creates a catalog for staff, whose pages exist only in English. */
export const englishOnly = <Id extends string>(texts: Record<Id, string>) =>
  catalog(textsById(Object.keys(texts) as Id[], id => [texts[id], '']))

type Leaves<Catalogs> = {
  [Name in keyof Catalogs]: Catalogs[Name] extends MessageCatalogModule<infer Id>
    ? Record<Id, MessageDescriptor>
    : never
}

/** The messages of several catalogs, by the names of the catalogs: one branch of a message tree. */
export const messagesByCatalog = <Catalogs extends object>(catalogs: Catalogs) =>
  Object.fromEntries(
    Object.entries(catalogs).map(([name, { messages }]) => [name, messages]),
  ) as Leaves<Catalogs>
