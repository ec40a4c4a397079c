import { ErrorBoundary } from '../../boundary'
import { Registered } from '../Registered'
import type { BarComponent } from '../types'

/** A component of the app in the top bar: a button, or the title. If it throws an error, only its own place stays empty. */
export const TopBarComponent = ({
  component,
  componentId,
}: {
  component: BarComponent
  componentId: string
}) => (
  <ErrorBoundary>
    <Registered name={component.name} componentId={componentId} passProps={component.passProps} />
  </ErrorBoundary>
)
