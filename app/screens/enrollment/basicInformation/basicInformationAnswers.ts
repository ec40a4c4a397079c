import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { convertStringBooleans } from '@zelto/experiences/roviviHistory/convertAnswers'
import { snakeCase } from '@zelto/utils/keyCase'
import { type OpsTasks } from '@zelto/wire/enrollment'

type Values = Record<string, unknown>

/**
 * Converts the form's values into the request that saves them: keys in snake case, true and false instead of texts, and
 * nothing for an empty field.
 */
export const basicInformationAnswers = (values: Values, opsTasks: OpsTasks | null): Values => ({
  ...Object.entries(values)
    .filter(([, value]) => value !== '')
    // Converted to snake case before the two fields below are added: they replace an answer of the same name, never the reverse.
    .reduce<Values>((answers, [key, value]) => convertStringBooleans(answers, value, snakeCase(key)), {}),
  employer_id: opsTasks?.deployment?.deploymentKey || DTP_DEPLOYMENT_KEY,
  is_complete: true,
})
