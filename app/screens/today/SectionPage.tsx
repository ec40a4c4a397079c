import { ErrorBoundary } from '@zelto/platform/boundary'
import { useBusyScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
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
  // The only distance between the sections, which have no margins of their own.
  column: { gap: Space[7], paddingVertical: Space[7] },
  lowColumn: { gap: Space[5], paddingTop: Space[5] },
})

interface Props<Page> extends Pick<
  ComponentProps<typeof Animated.ScrollView>,
  'ref' | 'onScroll' | 'onContentSizeChange'
> {
  sections: Section<Page>[]
  /** Passed to each section. */
  page: Page
  /** The page stays hidden until this is true, for example while its feature flags are loading. */
  isReady: boolean
  refreshedAt: RefreshTimes
  isRefreshing: boolean
  refresh: () => void
}

/**
 * The page that Today consists of, for patients and for applicants: `sections` in a column that can be pulled down to refresh
 * it. The sections load on their own, but appear together (`usePageLoaded`).
 */
export const SectionPage = <Page,>({
  sections,
  page,
  isReady,
  refreshedAt,
  isRefreshing,
  refresh,
  ...scrollViewProps
}: Props<Page>) => {
  const awaitedSections = sections.filter(({ isAwaited }) => isAwaited).map(({ name }) => name)
  const { isLoaded, markSectionAsLoaded } = usePageLoaded({ awaitedSections, isReady })
  // Follows `isLoaded` once React has shown the other sections.
  const areDeferredSectionsShown = useDeferredValue(isLoaded)
  useBusyScreen(!areDeferredSectionsShown)
  const isLow = useIsLowWindow()

  // The measured time of a login lasts until this page is mounted.
  useEffect(() => endCurrentTransaction(LoginRegExp), [])

  return (
    <>
      <Animated.ScrollView
        {...scrollViewProps}
        scrollEventThrottle={16}
        // Without it, the keyboard of an iPhone would cover the text field for a note.
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <ScreenWidth style={[styles.column, isLow && styles.lowColumn]}>
          <CircleBackground />
          {sections.map(section => (
            <PageSection
              key={section.name}
              section={section}
              page={page}
              allLoaded={section.isDeferred ? areDeferredSectionsShown : isLoaded}
              // A refresh of the page removes the times of single sections, so that it reloads these, too.
              lastRefreshedAt={refreshedAt[section.name] ?? refreshedAt.page}
              onLoaded={markSectionAsLoaded}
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
