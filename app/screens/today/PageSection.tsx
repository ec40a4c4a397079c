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

interface MountedSectionProps<Page> extends SectionProps<Page> {
  Section: ComponentType<SectionProps<Page>>
  /** Whether an error has removed the section before, and it is mounted again now. */
  isRemounted: boolean
}

const MountedSection = <Page,>({ Section, isRemounted, ...props }: MountedSectionProps<Page>) => {
  // After an error, the data in the store may cause it again. So the section only renders data once it has loaded them again.
  const [needsNewData, setNeedsNewData] = useState(isRemounted)
  const onDoneLoading = () => {
    setNeedsNewData(false)
    props.doneLoading()
  }
  const canRenderData = props.allLoaded && !needsNewData
  return <Section {...props} allLoaded={canRenderData} doneLoading={onDoneLoading} />
}

interface Props<Page> extends Omit<SectionProps<Page>, 'doneLoading'> {
  section: Section<Page>
  /** Called with the section's name when it has loaded, and when it can't be rendered. */
  onLoaded: (name: string) => void
}

/**
 * Renders a section of Today in an error boundary, so that an error while it renders removes only this section. "Try Again"
 * and the next refresh of the page mount it again.
 */
const BoundedSection = <Page,>({ section, onLoaded, ...props }: Props<Page>) => {
  const { name, Section, errorTitle } = section
  // Stays true after the first error: from then on, each new mount of the section is one after an error.
  const [hasThrown, setHasThrown] = useState(false)
  const onRenderError = () => {
    setHasThrown(true)
    onLoaded(name)
  }

  const boundary = useRef<ErrorBoundary>(null)
  useEffect(() => boundary.current?.renderAgain(), [props.lastRefreshedAt])

  const renderError = (renderAgain: () => void) =>
    props.allLoaded &&
    errorTitle && (
      <GutterView fills={false}>
        <SectionNotLoaded title={errorTitle} tryAgain={renderAgain} />
      </GutterView>
    )
  const sectionProps = { ...props, doneLoading: () => onLoaded(name) }
  return (
    <ErrorBoundary ref={boundary} onFailure={onRenderError} fallback={renderError}>
      <MountedSection {...sectionProps} Section={Section} isRemounted={hasThrown} />
    </ErrorBoundary>
  )
}

/** `BoundedSection`, which only renders again when its own properties change. The cast restores the type parameter that `memo` drops. */
export const PageSection = memo(BoundedSection) as <Page>(props: Props<Page>) => ReactNode
