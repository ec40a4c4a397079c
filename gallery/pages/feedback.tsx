/*
 * Shows the downvote feedback form in a box of fixed height, inside the app's store provider. The
 * submit handler returns false and the cancel handler does nothing, so neither changes what this
 * page shows.
 */
import { DownvoteFeedbackForm } from '@zelto/app/screens/feedback/DownvoteFeedbackForm'
import { StoreProvider } from '@zelto/app/store/StoreProvider'
import { noop } from '@zelto/utils/noop'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ screen: { width: '100%', height: 720 } })

export const feedback: Page = {
  title: 'App: feedback',
  largestFont: 1.4,
  samples: {
    'DownvoteFeedbackForm: "Other" asks for a text': () => (
      <StoreProvider>
        <View style={styles.screen}>
          <DownvoteFeedbackForm subject="sample" onSubmit={() => false} onCancel={noop} />
        </View>
      </StoreProvider>
    ),
  },
}
