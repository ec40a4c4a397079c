import { useState } from 'react'
import AppButton, { type AppButtonProps } from './AppButton'

interface Props extends Pick<AppButtonProps, 'labelMessage' | 'style'> {
  load: () => Promise<unknown>
}

/** Loads more of a list. Meanwhile it shows a spinner, and presses do nothing. */
export const LoadMoreButton = ({ load, ...button }: Props) => {
  const [isLoading, setIsLoading] = useState(false)
  const loadMore = async () => {
    setIsLoading(true)
    await load()
    setIsLoading(false)
  }
  return (
    <AppButton
      {...button}
      type="secondary"
      isLoading={isLoading}
      onPress={() => isLoading || void loadMore()}
    />
  )
}
