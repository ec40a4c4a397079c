import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { AppText } from '@zelto/theme/AppText'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { MyActivityHeader } from '../../today/habits/ViewDailyHistory'
import { type SectionProps } from '../../today/useSectionLoad'
import { type ApplicantPage } from './ApplicantPage'
import { enrollmentActivitySkeleton } from './enrollmentActivitySkeleton'
import { EnrollmentCalloutsContainer } from './EnrollmentCalloutsContainer'

const LOCK_SIZE = 24
const LINE = 1

const styles = StyleSheet.create({
  // Without callouts its line lies on that of the header.
  callouts: { marginTop: -Space[3] - LINE, borderBottomWidth: LINE, borderBottomColor: Theme.borderLight },
  lock: { flexDirection: 'row', alignItems: 'center', gap: Space[3], paddingTop: Space[4] },
  text: { flex: 1 },
})

const NO_ACTIONS: never[] = []

/** How far the enrollment has come, and what it is good for. */
export const EnrollmentActivity = ({
  page: { actions },
  allLoaded,
  doneLoading,
}: SectionProps<ApplicantPage>) => (
  <GutterView fills={false} testID={tID('EnrollmentActivity')}>
    {allLoaded ? <MyActivityHeader /> : <SkeletonPlaceholder layout={enrollmentActivitySkeleton} />}
    <View style={allLoaded && styles.callouts}>
      <EnrollmentCalloutsContainer
        actions={actions ?? NO_ACTIONS}
        isRetrievingActions={!actions && !allLoaded}
        noDisplay={!allLoaded}
        doneLoading={doneLoading}
      />
    </View>
    {allLoaded && (
      <View style={styles.lock}>
        <Icon name="lock-1" width={LOCK_SIZE} height={LOCK_SIZE} stroke="black" />
        <AppText bold size={4} message={messages.unlockMoreFeatures} style={styles.text} />
      </View>
    )}
  </GutterView>
)
