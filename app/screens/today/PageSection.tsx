import { ErrorBoundary } from '@zelto/platform/boundary'
import { GutterView } from '@zelto/theme/GutterView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentType, memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { SectionNotLoaded } from '../../components/notices/SectionNotLoaded'
import { type TodayPage } from './usePage'
import { type SectionProps } from './useSectionLoad'

export interface Section<Page = TodayPage> {
  name: string
  Section: ComponentType<SectionProps<Page>>
  /** Whether the page waits for it. */
  loads?: boolean
  /** What takes its place if it can't be drawn, with a button that has it load anew. Nothing, if it is left out. */
  notLoaded?: MessageDescriptor
  /** Stands so far down that the page may be shown a moment before it. */
  isFarDown?: boolean
}

interface Props<Page> extends Omit<SectionProps<Page>, 'doneLoading'> {
  section: Section<Page>
  report: (name: string) => void
}

/**
 * One that fails while it is drawn counts as loaded, and takes only itself away. Isn't rendered again when another section
 * has loaded, or when the toast opens.
 */
export const PageSection = memo(
  <Page,>({ section: { name, Section, notLoaded }, report, allLoaded, ...props }: Props<Page>) => {
    // What the store has would make it fail again, so it is only drawn once that was loaded anew.
    const [isOutdated, setOutdated] = useState(false)
    const fail = () => {
      setOutdated(true)
      report(name)
    }
    const finish = () => {
      setOutdated(false)
      report(name)
    }
    // A refresh of the page may bring what can be drawn, also for a section without a button of its own.
    const boundary = useRef<ErrorBoundary>(null)
    useEffect(() => boundary.current?.renderAgain(), [props.lastRefreshedAt])
    const renderFailure = (renderAgain: () => void) =>
      allLoaded &&
      notLoaded && (
        <GutterView fills={false}>
          <SectionNotLoaded title={notLoaded} tryAgain={renderAgain} />
        </GutterView>
      )
    return (
      <ErrorBoundary ref={boundary} onFailure={fail} fallback={renderFailure}>
        <Section {...props} allLoaded={allLoaded && !isOutdated} doneLoading={finish} />
      </ErrorBoundary>
    )
  },
) as <Page>(props: Props<Page>) => ReactNode
