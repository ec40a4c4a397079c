import { formatDate } from '@zelto/utils/dates'
import { type EligibilityResponse, type SfDeployment } from '@zelto/wire/insurance'
import { DEPLOYMENT_KEY_URL, REASON_CODE_URL, REASON_URL, STATUS_URL } from '../../insurance/codeSystems'

// Functions that read an insurer's response to an eligibility check, as texts for the tables.

/** Displayed in place of a missing value. */
export const NO_DATA = '--'

/** An outcome has a code for each of several code systems, such as the status and the reason. */
const findOutcomeCode = (response: EligibilityResponse | undefined, codeSystem: string) =>
  response?.outcome?.coding?.find(({ system }) => system?.value === codeSystem)?.code?.value

export const getResponseStatusText = (response: EligibilityResponse | undefined) => {
  const status = findOutcomeCode(response, STATUS_URL)
  return status ? status[0]!.toUpperCase() + status.slice(1) : NO_DATA
}
export const getResponseReasonText = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_URL) ?? NO_DATA
export const getResponseReasonCode = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_CODE_URL) ?? NO_DATA

/**
 * Returns when a record was last changed, such as "8/30/2026 1:05:00 PM". The date always has the American format, the time
 * has that of the browser's language.
 */
export const getLastUpdatedText = (record: Pick<EligibilityResponse, 'meta'> | undefined) => {
  const time = new Date(Number(record?.meta?.lastUpdated?.valueUs ?? NaN) / 1000)
  return Number.isNaN(+time) ? NO_DATA : `${formatDate(time, 'M/d/yyyy')} ${time.toLocaleTimeString()}`
}

/** Returns when the insurer was asked, which is when the response was stored. */
export const getResponseLastCheckedText = (response: EligibilityResponse | undefined) =>
  getLastUpdatedText(response)

/** Finds the deployment (the programme of one payer) for which the insurer was asked. */
export const getResponseDeployment = (
  response: EligibilityResponse | undefined,
  deployments: SfDeployment[] | undefined,
) => {
  const identifier = response?.identifier?.find(({ system }) => system?.value === DEPLOYMENT_KEY_URL)
  const key = identifier?.value?.value
  return key ? deployments?.find(deployment => deployment.key === key) : undefined
}
