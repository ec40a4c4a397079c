import { Link } from '@zelto/components/links/Link'
import { Body } from '@zelto/components/text/textFamily'
import { followLink } from '@zelto/platform/links/followLink'
import { type EligibilityResponse, type SfDeployment } from '@zelto/wire/insurance'
import { StyleSheet } from 'react-native'
import { DEPLOYMENT_KEY_URL } from '../../insurance/codeSystems'
import { getResponseDeployment, NO_DATA } from '../readers/responseReaders'

const styles = StyleSheet.create({ text: { fontSize: 16 } })

interface Props {
  response: EligibilityResponse | undefined
  deployments: SfDeployment[] | undefined
}

/**
 * A link to the deployment (the programme of one payer) for which the insurer was asked, in the CRM of the staff. The text is
 * "--" if the deployment isn't known.
 */
export const DeploymentLink = ({ response, deployments }: Props) => {
  const deployment = getResponseDeployment(response, deployments)
  if (!deployment) return <Body style={styles.text}>{NO_DATA}</Body>
  const url = `${DEPLOYMENT_KEY_URL}/${encodeURIComponent(deployment.id)}/view`
  return (
    <Link style={styles.text} onPress={() => followLink(url, '_self')}>
      {deployment.key}
    </Link>
  )
}
