/*
 * Compares the polyfill with the engine's own rules; whole amounts up to 229 include 111 to 113,
 * exceptions among English ordinals.
 */
import { PluralRules } from './PluralRules'

test.each(['en', 'es-US'])('the plurals of %s are those of an engine that has them', language => {
  const amounts = [...Array(230).keys(), 0.5, 1.5, -1]
  for (const type of ['cardinal', 'ordinal'] as const) {
    const [own, real] = [PluralRules, Intl.PluralRules].map(Rules => new Rules(language, { type }))
    expect(amounts.map(amount => own!.select(amount))).toEqual(amounts.map(amount => real!.select(amount)))
  }
})
