import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { convertStringBooleans } from '@zelto/experiences/roviviHistory/convertAnswers'
import { snakeCase } from '@zelto/utils/keyCase'
import { type OpsTasks } from '@zelto/wire/enrollment'

type Values = Record<string, unknown>

/** What the enrollment portal gets for the answers of the form. What wasn't answered isn't sent. */
export const basicInformationAnswers = (values: Values, opsTasks: OpsTasks | null): Values => ({
  ...Object.entries(values)
    .filter(([, value]) => value !== '')
    // Renamed already, so that no answer can take the place of what follows.
    .reduce<Values>((answers, [key, value]) => convertStringBooleans(answers, value, snakeCase(key)), {}),
  employer_id: opsTasks?.deployment?.deploymentKey || DTP_DEPLOYMENT_KEY,
  is_complete: true,
})
