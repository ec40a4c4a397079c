import { ErrorBoundary } from '@zelto/platform/boundary'
import { type Screen, ScreenBoundary } from '@zelto/platform/navigation'
import { type ComponentType, type ReactNode } from 'react'

/**
 * A screen among what it needs. Controllers are mounted beside it, before it does anything, and live exactly as long as
 * it does, also if the screen itself or one of them fails.
 */
export const within = <Props extends object>(
  Wrapper: ComponentType<{ children: ReactNode }>,
  Content: Screen<Props>,
  ...controllers: ComponentType<any>[]
): Screen<Props> => {
  const Within: Screen<Props> = props => (
    <Wrapper>
      {controllers.map((Controller, index) => (
        <ErrorBoundary key={index}>
          <Controller {...props} />
        </ErrorBoundary>
      ))}
      <ScreenBoundary>
        <Content {...props} />
      </ScreenBoundary>
    </Wrapper>
  )
  Within.options = Content.options
  return Within
}
