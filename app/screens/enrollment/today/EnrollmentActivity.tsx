import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { MyActivityHeader } from '../../today/habits/ViewDailyHistory'
import { SectionCard } from '../../today/SectionCard'
import { type SectionProps } from '../../today/useSectionLoad'
import { type ApplicantPage } from './ApplicantPage'
import { enrollmentActivitySkeleton } from './enrollmentActivitySkeleton'
import { EnrollmentCalloutsContainer } from './EnrollmentCalloutsContainer'

const LOCK_SIZE = 24
/** The width of the line below the section's header. */
const LINE_WIDTH = 1

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  callouts: {
    borderBottomWidth: LINE_WIDTH,
    borderBottomColor: Theme.borderLight,
    // Without callouts, this view is only its border. The border then covers the line below the header, so that people don't see
    // a double line.
    marginTop: -LINE_WIDTH,
  },
  lock: { flexDirection: 'row', alignItems: 'center', gap: Space[3], paddingTop: Space[4] },
  text: { flex: 1 },
})

// Always the same array: the callouts take another one for a new list, and load again.
const NO_ACTIONS: never[] = []

/** Says that the app has more to offer once the enrollment is complete. */
const LockedFeatures = () => (
  <View style={styles.lock}>
    <Icon name="lock-1" width={LOCK_SIZE} height={LOCK_SIZE} stroke="black" />
    <AppText bold size={4} message={messages.unlockMoreFeatures} style={styles.text} />
  </View>
)

/**
 * The section "My Activity" of an applicant's Today, which shows how far the enrollment has come. All sections of the page appear
 * together, when `allLoaded` becomes true. Until then this one shows a placeholder, while its callouts load unseen.
 */
export const EnrollmentActivity = ({
  page: { actions },
  allLoaded,
  doneLoading,
}: SectionProps<ApplicantPage>) => (
  <SectionCard testID={tID('EnrollmentActivity')}>
    {allLoaded ? (
      <MyActivityHeader bottomMargin={false} />
    ) : (
      <SkeletonPlaceholder layout={enrollmentActivitySkeleton} />
    )}
    <View style={allLoaded ? styles.callouts : styles.hidden}>
      <EnrollmentCalloutsContainer
        actions={actions ?? NO_ACTIONS}
        // The page may appear without the cards if they take too long. From then on, the callouts don't wait for them either.
        isRetrievingActions={!actions && !allLoaded}
        doneLoading={doneLoading}
      />
    </View>
    {allLoaded && <LockedFeatures />}
  </SectionCard>
)
