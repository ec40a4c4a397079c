import { type Question } from './FormRules'

/**
 * Whether a question of the type "text" is answered in one's own words, such as the dose of a medicine. An answer with a pattern or a
 * fixed length, such as a zip code or a fax number, isn't.
 */
export const isFreeText = ({ validation }: Pick<Question, 'validation'>) =>
  !validation?.some(({ type }) => type === 'regex' || type === 'length')
