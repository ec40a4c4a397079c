import type { MessageDescriptor } from './message'

export interface MessageCatalogModule<Id extends string = string> {
  en: Record<Id, string>
  /** An empty text means: not translated, English shows. */
  es: Record<Id, string>
  messages: Record<Id, MessageDescriptor>
}

export type Texts = readonly [en: string, es: string]

export const createMessageTreeLeaf = <Messages>(messages: Messages): Messages => messages

/**
 * A catalog from its texts, English and Spanish side by side.
 *
 * The Spanish is for Latin Americans in the United States, says "usted" and keeps to one word for a thing:
 * coach de salud, equipo de atención, medidor, lectura, registrar, vincular (pair), azúcar en la sangre,
 * salud (Rovivi, where it means health), historial de salud (health history), afección (condition), análisis de
 * laboratorio (labs), proveedor de atención médica (provider), proveedor de atención primaria (primary care provider);
 * solicitante, solicitud, lista de espera (applicant, application, waitlist), asesor de inscripción (enrollment advisor),
 * consulta por teléfono (consultation call), llamada de admisión (intake call), referido (referral); cobertura, copago,
 * coseguro, deducible (coverage, copay, coinsurance, deductible), de su bolsillo (out of pocket).
 */
export const catalog = <Id extends string>(texts: Record<Id, Texts>): MessageCatalogModule<Id> => {
  const ids = Object.keys(texts) as Id[]
  const map = <Value>(value: (id: Id) => Value) =>
    Object.fromEntries(ids.map(id => [id, value(id)])) as Record<Id, Value>
  return {
    en: map(id => texts[id][0]),
    es: map(id => texts[id][1]),
    messages: createMessageTreeLeaf(map(id => ({ id, defaultMessage: texts[id][0] }))),
  }
}

/** Texts by their ids. */
export const pairs = <Id extends string>(ids: Id[], text: (id: Id) => Texts) =>
  Object.fromEntries(ids.map(id => [id, text(id)])) as Record<Id, Texts>

/** Texts of another catalog, all or some, for one that has them too. */
export const textsOf = <Id extends string, Some extends Id = Id>(
  { en, es }: MessageCatalogModule<Id>,
  ...some: Some[]
) => pairs(some.length ? some : (Object.keys(en) as Some[]), id => [en[id], es[id]])

/** A catalog that only staff read. */
export const englishOnly = <Id extends string>(texts: Record<Id, string>) =>
  catalog(pairs(Object.keys(texts) as Id[], id => [texts[id], '']))

type Leaves<Catalogs> = {
  [Name in keyof Catalogs]: Catalogs[Name] extends MessageCatalogModule<infer Id>
    ? Record<Id, MessageDescriptor>
    : never
}

/** The messages of some catalogs by the catalogs' names, as a tree has them. */
export const leaves = <Catalogs extends object>(catalogs: Catalogs) =>
  Object.fromEntries(
    Object.entries(catalogs).map(([name, { messages }]) => [name, messages]),
  ) as Leaves<Catalogs>
