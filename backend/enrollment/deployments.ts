import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import type { EarlyQualificationTask, OpsTasks } from '@zelto/wire/enrollment'

type Deployment = NonNullable<OpsTasks['deployment']>

const deployment = (name: string, deploymentKey: string, own?: Partial<Deployment>): Deployment => ({
  deploymentKey,
  applicationDisplayName: name,
  eligibilityQualifications: ['type2', 'type2_with_meds_beyond_metformin'],
  isPrelaunch: false,
  isWaitlisted: false,
  isSoftWaitlisted: false,
  ...own,
})

/** Who pays, by the names that applicants choose from. */
export const EMPLOYERS: Record<string, Deployment> = {
  'Example Works': deployment('Example Works', 'exampleworksv1'),
  'Example Foods': deployment('Example Foods', 'examplefoodsv1', { isWaitlisted: true }),
  'Example Mills': deployment('Example Mills', 'examplemillsv1', { isPrelaunch: true }),
}

export const DIRECT_TO_PATIENT = deployment('Zelto', DTP_DEPLOYMENT_KEY, { eligibilityQualifications: [] })

/** Of somebody with these answers. Who has no employer comes by themselves. */
export const deploymentFor = ({ accessOption, coveringEmployer }: EarlyQualificationTask) =>
  (accessOption === 'covered' && EMPLOYERS[String(coveringEmployer)]) || DIRECT_TO_PATIENT
