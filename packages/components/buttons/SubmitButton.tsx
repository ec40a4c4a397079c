import { useContext } from 'react'
import { SubmitContext } from '../forms/Form'
import { Button, type ButtonProps } from './Button'

/** Submits the form around it. */
export const SubmitButton = (props: Omit<ButtonProps, 'onPress'>) => (
  <Button {...props} onPress={useContext(SubmitContext)} />
)
