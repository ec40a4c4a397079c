/**
 * Takes the place of `Intl.PluralRules`, which the JavaScript engine of phones lacks. Only knows English and Spanish, the languages of
 * the app.
 */
export class PluralRules {
  constructor(
    private readonly language: string,
    private readonly options: Intl.PluralRulesOptions = {},
  ) {}

  /** Returns the plural category of an amount, such as "one" for 1 in "1 day", or "few" for 3 in "3rd". */
  select(value: number) {
    const amount = Math.abs(value)
    if (this.options.type !== 'ordinal') return amount === 1 ? 'one' : 'other'

    // Spanish ordinals have one form. English ones end in "st", "nd", "rd" or "th": 11th, 12th and 13th are exceptions.
    if (this.language.startsWith('es')) return 'other'
    const isTeen = Math.floor((amount % 100) / 10) === 1
    if (isTeen) return 'other'
    const categories: Record<number, string> = { 1: 'one', 2: 'two', 3: 'few' }
    return categories[amount % 10] ?? 'other'
  }
}
