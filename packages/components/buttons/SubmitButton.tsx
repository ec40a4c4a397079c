import { useContext } from 'react'
import { SubmitContext } from '../forms/Form'
import { Button, type ButtonProps } from './Button'

/** A `Button` that submits the `Form` around it. */
export const SubmitButton = (props: Omit<ButtonProps, 'onPress'>) => (
  <Button {...props} onPress={useContext(SubmitContext)} />
)
