/** The rules of English and Spanish, for texts with amounts. */
export class PluralRules {
  constructor(
    private readonly language: string,
    private readonly options: Intl.PluralRulesOptions = {},
  ) {}

  select(value: number) {
    const amount = Math.abs(value)
    if (this.options.type !== 'ordinal') return amount === 1 ? 'one' : 'other'
    const isTeen = Math.floor((amount % 100) / 10) === 1
    if (isTeen || this.language.startsWith('es')) return 'other'
    return [undefined, 'one', 'two', 'few'][amount % 10] ?? 'other'
  }
}
