import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'

interface Props {
  /** Shown between each two children. */
  with: ReactElement
  children?: ReactNode
}

/** Puts a separator between its children. There is no view around them, so the parent's layout applies to each. */
export const Interpose = ({ with: separator, children }: Props) =>
  Children.toArray(children).map((child, index) => (
    <Fragment key={isValidElement(child) ? child.key : index}>
      {index > 0 && separator}
      {child}
    </Fragment>
  ))
