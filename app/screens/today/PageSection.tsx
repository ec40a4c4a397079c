import { ErrorBoundary } from '@zelto/platform/boundary'
import { GutterView } from '@zelto/theme/GutterView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentType, memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { SectionNotLoaded } from '../../components/notices/SectionNotLoaded'
import { type TodayPage } from './usePage'
import { type SectionProps } from './useSectionLoad'

/** A row in the table of a page's sections. */
export interface Section<Page = TodayPage> {
  name: string
  Section: ComponentType<SectionProps<Page>>
  /** Whether the page stays hidden until this section has loaded. */
  isAwaited?: boolean
  /** The title of the error message that replaces the section if it can't be rendered. By default nothing replaces it. */
  errorTitle?: MessageDescriptor
  /** Whether the section is rendered after the others. For sections at the bottom, so that the top of the page appears sooner. */
  isDeferred?: boolean
}

interface Props<Page> extends Omit<SectionProps<Page>, 'doneLoading'> {
  section: Section<Page>
  /** Called with the section's name when it has loaded, and when it can't be rendered. */
  onLoaded: (name: string) => void
}

/**
 * Renders a section of Today in an error boundary, so that an error while it renders removes only this section. "Try Again"
 * and the next refresh of the page mount it again, and it loads its data anew.
 */
const BoundedSection = <Page,>({
  section: { name, Section, errorTitle },
  onLoaded,
  allLoaded,
  ...props
}: Props<Page>) => {
  const boundary = useRef<ErrorBoundary>(null)
  // True after an error. The section would throw it again for the same data in the store. So until it has loaded new data, it gets
  // `allLoaded: false`, with which it doesn't render any.
  const [hasInvalidData, setHasInvalidData] = useState(false)
  const onRenderError = () => {
    setHasInvalidData(true)
    onLoaded(name)
  }
  const onDoneLoading = () => {
    // The load that has brought the invalid data may end just after they have removed the section.
    if (boundary.current?.state.hasFailed) return
    setHasInvalidData(false)
    onLoaded(name)
  }

  useEffect(() => boundary.current?.renderAgain(), [props.lastRefreshedAt])

  const renderError = (renderAgain: () => void) =>
    allLoaded &&
    errorTitle && (
      <GutterView fills={false}>
        <SectionNotLoaded title={errorTitle} tryAgain={renderAgain} />
      </GutterView>
    )
  return (
    <ErrorBoundary ref={boundary} onFailure={onRenderError} fallback={renderError}>
      <Section {...props} allLoaded={allLoaded && !hasInvalidData} doneLoading={onDoneLoading} />
    </ErrorBoundary>
  )
}

/** `BoundedSection`, which only renders again when its own properties change. The cast restores the type parameter that `memo` drops. */
export const PageSection = memo(BoundedSection) as <Page>(props: Props<Page>) => ReactNode
