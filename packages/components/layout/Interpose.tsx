import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'

interface Props {
  /** What stands between each two of the children. */
  with: ReactElement
  children?: ReactNode
}

/** Its children, also texts, with a separator between them. It adds no view: they are laid out by what it stands in. */
export const Interpose = ({ with: separator, children }: Props) =>
  Children.toArray(children).map((child, index) => (
    <Fragment key={isValidElement(child) ? child.key : index}>
      {index > 0 && separator}
      {child}
    </Fragment>
  ))
