import { ErrorBoundary } from '@zelto/platform/boundary'
import { useBusyScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type ComponentProps, useDeferredValue, useEffect } from 'react'
import { Animated, RefreshControl, StyleSheet } from 'react-native'
import { endCurrentTransaction, LoginRegExp } from '../../analytics/tracing'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { BannerController } from './BannerController'
import { CircleBackground } from './CircleBackground'
import { PageSection, type Section } from './PageSection'
import { usePageLoaded } from './usePageLoaded'
import { type RefreshTimes } from './useRefresh'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center' },
  // The only distance between sections: they have no margins of their own.
  column: { gap: Space[7], paddingVertical: Space[7] },
})

interface Props<Page> extends Pick<
  ComponentProps<typeof Animated.ScrollView>,
  'ref' | 'onScroll' | 'onContentSizeChange'
> {
  sections: Section<Page>[]
  /** What the sections share. */
  page: Page
  /** Whether all is known that the page waits for beside its sections. */
  isReady: boolean
  refreshedAt: RefreshTimes
  isRefreshing: boolean
  refresh: () => void
}

/** Today, section by section: that of a patient, or that of an applicant. All sections are shown together. */
export const SectionPage = <Page,>({
  sections,
  page,
  isReady,
  refreshedAt,
  isRefreshing,
  refresh,
  ...scrollView
}: Props<Page>) => {
  const awaited = sections.filter(({ loads }) => loads).map(({ name }) => name)
  const { isLoaded, report } = usePageLoaded(awaited, isReady)
  const isAllDrawn = useDeferredValue(isLoaded)
  useBusyScreen(!isAllDrawn)
  useEffect(() => endCurrentTransaction(LoginRegExp), [])
  return (
    <>
      <Animated.ScrollView
        {...scrollView}
        scrollEventThrottle={16}
        // For the note: iOS would otherwise leave it behind the keyboard.
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <ScreenWidth style={styles.column}>
          <CircleBackground />
          {sections.map(section => (
            <PageSection
              key={section.name}
              section={section}
              page={page}
              allLoaded={section.isFarDown ? isAllDrawn : isLoaded}
              lastRefreshedAt={refreshedAt[section.name] ?? refreshedAt.page}
              report={report}
            />
          ))}
        </ScreenWidth>
      </Animated.ScrollView>
      <ErrorBoundary>
        <BannerController />
      </ErrorBoundary>
    </>
  )
}
