import { AppleAppStoreDownloadBadge, GooglePlayStoreDownloadBadge } from '@zelto/icons/handDrawn/storeBadges'
import { externalPage } from '@zelto/platform/configuration/externalServices'
import { StyleSheet, View } from 'react-native'
import { APP_STORE_URL, GOOGLE_PLAY_URL } from '../portalSettings'
import { StoreBadgeLink, type StoreBadgeLinkProps } from './StoreBadgeLink'

const styles = StyleSheet.create({
  // On a narrow window they stand one below the other.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 16, width: '100%' },
})

const STORES = [
  {
    url: externalPage(APP_STORE_URL),
    title: 'Download on the Apple Store',
    Icon: AppleAppStoreDownloadBadge,
  },
  {
    url: externalPage(GOOGLE_PLAY_URL),
    title: 'Download on the Google Play Store',
    Icon: GooglePlayStoreDownloadBadge,
  },
]

export interface StoreBadgesProps {
  /** Called with each click on one of them. */
  logDownloadApp: StoreBadgeLinkProps['onClick']
}

/** Lead to the pages that the app has in the stores. */
export const StoreBadges = ({ logDownloadApp }: StoreBadgesProps) => (
  <View style={styles.row}>
    {STORES.map(store => (
      <StoreBadgeLink key={store.url} {...store} onClick={logDownloadApp} />
    ))}
  </View>
)
