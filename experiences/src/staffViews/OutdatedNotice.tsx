import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ notice: { marginVertical: 10 } })

const MAY_BE_OUTDATED = 'This may be out of date, because it could not be loaded again.'

/** Stands above what staff have loaded earlier, if a new load has failed. */
export const OutdatedNotice = ({ tryAgain }: { tryAgain: () => void }) => (
  <Callout
    intent="danger"
    style={styles.notice}
    description={MAY_BE_OUTDATED}
    primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
  />
)
