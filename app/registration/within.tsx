import { type Screen } from '@zelto/platform/navigation'
import { type ComponentType, type ReactNode } from 'react'

/**
 * A screen among what it needs. Controllers are mounted beside it, before it does anything, and live exactly as long as
 * it does.
 */
export const within = (
  Wrapper: ComponentType<{ children: ReactNode }>,
  Content: Screen,
  ...controllers: ComponentType<any>[]
): Screen => {
  const Within: Screen = props => (
    <Wrapper>
      {controllers.map((Controller, index) => (
        <Controller key={index} {...props} />
      ))}
      <Content {...props} />
    </Wrapper>
  )
  Within.options = Content.options
  return Within
}
