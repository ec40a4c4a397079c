import { Boundary } from '@zelto/platform/boundary'
import { GutterView } from '@zelto/theme/GutterView'
import { memo, useEffect, useRef, useState } from 'react'
import { SectionNotLoaded } from '../../components/notices/SectionNotLoaded'
import { type Section } from './sections'
import { type SectionProps } from './useSectionLoad'

interface Props extends Omit<SectionProps, 'doneLoading'> {
  section: Section
  report: (name: string) => void
}

/**
 * One that fails while it is drawn counts as loaded, and takes only itself away. Isn't rendered again when another section
 * has loaded, or when the toast opens.
 */
export const PageSection = memo(
  ({ section: { name, Section, notLoaded }, report, allLoaded, ...props }: Props) => {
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
    const boundary = useRef<Boundary>(null)
    useEffect(() => boundary.current?.drawAnew(), [props.lastRefreshedAt])
    const renderFailure = (drawAnew: () => void) =>
      allLoaded &&
      notLoaded && (
        <GutterView fills={false}>
          <SectionNotLoaded title={notLoaded} tryAgain={drawAnew} />
        </GutterView>
      )
    return (
      <Boundary ref={boundary} onFailure={fail} fallback={renderFailure}>
        <Section {...props} allLoaded={allLoaded && !isOutdated} doneLoading={finish} />
      </Boundary>
    )
  },
)
