import { type ComponentType, type ReactNode } from 'react'

/** A wrapper that also mounts controllers, before the screen. They live exactly as long as it does. */
export const beside =
  (Wrap: ComponentType<{ children: ReactNode }>, ...controllers: ComponentType[]) =>
  ({ children }: { children: ReactNode }) => (
    <Wrap>
      {controllers.map((Controller, place) => (
        <Controller key={place} />
      ))}
      {children}
    </Wrap>
  )
